using Brevonet;

namespace Ternalis;

public sealed class GuildRankConfig : BaseConfig
{
    public int id;
    public int[] places = []; // for places after the first number, up to and including the second
    public int reward_item;
    public int reward_coin;

    public override object UniqueID => id;
}
