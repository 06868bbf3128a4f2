using Brevonet;

namespace Ternalis;

public sealed class ShelterLevelConfig : BaseConfig
{
    public int id;
    public string[] timeRange = [];
    public int[] duration = [];

    public override object UniqueID => id;
}
