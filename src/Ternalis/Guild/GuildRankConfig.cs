using Brevonet;

namespace Ternalis;

public sealed class GuildRankConfig : BaseConfig
{
    public int id;

    /// <summary>The first is not included, the second is.</summary>
    public int[] places = [];

    public int reward_item;
    public int reward_coin;

    public override object UniqueID => id;
}
