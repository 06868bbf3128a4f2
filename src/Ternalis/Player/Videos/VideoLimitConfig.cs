using Brevonet;

namespace Ternalis;

public sealed class VideoLimitConfig : BaseConfig
{
    public int id; // a VideoLimitType
    public string Describe = "";
    public int DayLimit; // below 0: unlimited
    public int LevelLimit; // below 0: unlimited

    public override object UniqueID => id;
}
