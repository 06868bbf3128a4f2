using Brevonet;

namespace Ternalis;

public sealed class ActivityRewardConfig : BaseConfig
{
    public int Id;

    /// <summary>Each [prop, count]; lives are minutes.</summary>
    public List<ListArrayInt> ActivityReward = [];

    public override object UniqueID => Id;
}
