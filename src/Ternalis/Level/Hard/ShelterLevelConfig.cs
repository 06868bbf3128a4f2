using Brevonet;

namespace Ternalis;

public sealed class ShelterLevelConfig : BaseConfig
{
    public int id;
    public string[] timeRange = []; // seconds, such as "10-20", for each cloud
    public int[] duration = []; // seconds

    public override object UniqueID => id;
}
