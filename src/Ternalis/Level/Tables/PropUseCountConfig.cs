using Brevonet;

namespace Ternalis;

/// <summary>A number of used props that triggers a report.</summary>
public sealed class PropUseCountConfig : BaseConfig
{
    public int id;
    public string name = "";
    public int count;

    public override object UniqueID => id;
}
