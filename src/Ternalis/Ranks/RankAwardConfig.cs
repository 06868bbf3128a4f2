/*
 * A table row with three sets of rewards, as texts, for one place in the rank list.
 */
using Brevonet;

namespace Ternalis;

public sealed class RankAwardConfig : BaseConfig
{
    public int id; // the place in the list
    public string name = "";
    public string[] reward_1 = [];
    public string[] reward_2 = [];
    public string[] reward_3 = [];

    public override object UniqueID => id;
}
