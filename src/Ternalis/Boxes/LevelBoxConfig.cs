using Brevonet;

namespace Ternalis;

public sealed class LevelBoxConfig : BaseConfig
{
    public int ID;

    /// <summary>Number of levels to win.</summary>
    public int Lv;

    /// <summary>Entries are [prop, count]; for lives, the count is minutes without limit.</summary>
    public List<ListArrayInt> Gift = [];

    public override object UniqueID => ID;
}
