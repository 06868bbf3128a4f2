using Brevonet;

namespace Ternalis;

public sealed class GuildRankConfig : BaseConfig
{
    public int id;
    public int[] places = []; // the reward applies above the first and up to the second, inclusive
    public int reward_item;
    public int reward_coin;

    public override object UniqueID => id;
}
