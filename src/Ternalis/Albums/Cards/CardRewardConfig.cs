using Brevonet;

namespace Ternalis;

public sealed class CardRewardConfig : BaseConfig
{
    public int Id;
    public int Group;
    public int Type; // 1: one card of the group, drawn by weight; 2: all
    public int SystemID;
    public int ItemID;
    public int ItemNum;
    public int Factor; // weight

    public override object UniqueID => Id;
}
