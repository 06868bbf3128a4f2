using Brevonet;

namespace Ternalis;

public sealed class TurntableAwardConfig : BaseConfig
{
    public int tableID;
    public int coinAward;
    public int propID; // 0: coins
    public int[] awardProbaly = []; // range of lots from 1 to 1000, both ends included

    public override object UniqueID => tableID;
}
