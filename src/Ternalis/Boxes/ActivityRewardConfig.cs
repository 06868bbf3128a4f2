using Brevonet;

namespace Ternalis;

public sealed class ActivityRewardConfig : BaseConfig
{
    public int Id;
    public List<ListArrayInt> ActivityReward = []; // [prop, count]; for lives, the count is minutes without limit

    public override object UniqueID => Id;
}
