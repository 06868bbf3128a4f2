namespace Ternalis;

/// <summary>Number of videos of one kind watched today and in this level.</summary>
public sealed class VideoLimitData
{
    public int id;
    public int day;
    public int level;
}
