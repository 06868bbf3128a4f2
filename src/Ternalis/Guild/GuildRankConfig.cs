using Brevonet;

namespace Ternalis;

public sealed class GuildRankConfig : BaseConfig
{
    public int id;

    /// <summary>The reward applies above the first place and up to the second, inclusive.</summary>
    public int[] places = [];

    public int reward_item;
    public int reward_coin;

    public override object UniqueID => id;
}
