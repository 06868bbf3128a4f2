using Brevonet;

namespace Ternalis;

/// <summary>How often a kind of video is offered.</summary>
public sealed class VideoLimitConfig : BaseConfig
{
    /// <summary>A <see cref="VideoLimitType"/>.</summary>
    public int id;

    public string Describe = "";

    /// <summary>Below 0: none.</summary>
    public int DayLimit;

    /// <summary>Below 0: none.</summary>
    public int LevelLimit;

    public override object UniqueID => id;
}
