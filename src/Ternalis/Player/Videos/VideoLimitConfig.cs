using Brevonet;

namespace Ternalis;

public sealed class VideoLimitConfig : BaseConfig
{
    /// <summary>A <see cref="VideoLimitType"/>.</summary>
    public int id;

    public string Describe = "";

    /// <summary>Below 0: unlimited.</summary>
    public int DayLimit;

    /// <summary>Below 0: unlimited.</summary>
    public int LevelLimit;

    public override object UniqueID => id;
}
