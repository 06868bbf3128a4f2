using Brevonet;

namespace Ternalis;

public sealed class StarBoxConfig : BaseConfig
{
    public int ID;
    public int Star;

    /// <summary>Entries are [prop, count]; for lives, the count is minutes without limit.</summary>
    public List<ListArrayInt> Gift = [];

    public override object UniqueID => ID;
}
