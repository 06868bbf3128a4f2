using Brevonet;

namespace Ternalis;

public sealed class CardRewardConfig : BaseConfig
{
    public int Id;
    public int Group;

    /// <summary>1: one card of the group, drawn by weight; 2: all.</summary>
    public int Type;

    public int SystemID;
    public int ItemID;
    public int ItemNum;

    /// <summary>Weight.</summary>
    public int Factor;

    public override object UniqueID => Id;
}
