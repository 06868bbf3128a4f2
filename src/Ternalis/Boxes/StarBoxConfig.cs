using Brevonet;

namespace Ternalis;

public sealed class StarBoxConfig : BaseConfig
{
    public int ID;
    public int Star;

    /// <summary>Each [prop, count]; lives are minutes.</summary>
    public List<ListArrayInt> Gift = [];

    public override object UniqueID => ID;
}
