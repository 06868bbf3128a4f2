namespace Ternalis;

public sealed class VideoLimitData
{
    public int id;
    public int day; // watched today
    public int level; // watched in this level
}
