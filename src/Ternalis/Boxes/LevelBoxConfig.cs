using Brevonet;

namespace Ternalis;

public sealed class LevelBoxConfig : BaseConfig
{
    public int ID;

    /// <summary>Levels to win.</summary>
    public int Lv;

    /// <summary>Each [prop, count]; lives are minutes.</summary>
    public List<ListArrayInt> Gift = [];

    public override object UniqueID => ID;
}
