using Brevonet;

namespace Ternalis;

public sealed class EffectConfig : BaseConfig
{
    public int id;
    public int type;
    public string res = "";

    /// <summary>Seconds.</summary>
    public double duration;

    public override object UniqueID => id;
}
