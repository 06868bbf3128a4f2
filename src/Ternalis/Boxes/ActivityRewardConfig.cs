using Brevonet;

namespace Ternalis;

public sealed class ActivityRewardConfig : BaseConfig
{
    public int Id;

    /// <summary>Entries are [prop, count]; for lives, the count is minutes without limit.</summary>
    public List<ListArrayInt> ActivityReward = [];

    public override object UniqueID => Id;
}
