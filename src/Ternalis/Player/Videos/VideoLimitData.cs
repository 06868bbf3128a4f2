namespace Ternalis;

/// <summary>Videos of one kind that were watched today and in this level.</summary>
public sealed class VideoLimitData
{
    public int id;
    public int day;
    public int level;
}
