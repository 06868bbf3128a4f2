using Brevonet;

namespace Ternalis;

public sealed class FallLevelConfig : BaseConfig
{
    public int id;

    /// <summary>Seconds between two falling toys.</summary>
    public int fallTime;

    public override object UniqueID => id;
}
