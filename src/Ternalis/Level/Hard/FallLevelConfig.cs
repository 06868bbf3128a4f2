using Brevonet;

namespace Ternalis;

public sealed class FallLevelConfig : BaseConfig
{
    public int id;
    public int fallTime; // seconds between two falling toys

    public override object UniqueID => id;
}
