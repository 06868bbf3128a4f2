using Brevonet;

namespace Ternalis;

public sealed class RankAwardConfig : BaseConfig
{
    /// <summary>The place in the list.</summary>
    public int id;

    public string name = "";
    public string[] reward_1 = [];
    public string[] reward_2 = [];
    public string[] reward_3 = [];

    public override object UniqueID => id;
}
