using Brevonet;

namespace Ternalis;

public sealed class StarBoxConfig : BaseConfig
{
    public int ID;
    public int Star;
    public List<ListArrayInt> Gift = []; // [prop, count]; for lives, the count is minutes without limit

    public override object UniqueID => ID;
}
