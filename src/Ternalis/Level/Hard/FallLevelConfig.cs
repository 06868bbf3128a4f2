using Brevonet;

namespace Ternalis;

public sealed class FallLevelConfig : BaseConfig
{
    public int id;

    /// <summary>Seconds between two falling objects.</summary>
    public int fallTime;

    public override object UniqueID => id;
}
