using Brevonet;

namespace Ternalis;

public sealed class TurntableAwardConfig : BaseConfig
{
    public int tableID;
    public int coinAward;

    /// <summary>0: coins.</summary>
    public int propID;

    /// <summary>Range of lots from 1 to 1000, both ends included.</summary>
    public int[] awardProbaly = [];

    public override object UniqueID => tableID;
}
