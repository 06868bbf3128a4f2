namespace Ternalis;

public sealed class VideoLimitData
{
    public int id;
    public int day; // watched today
    public int level; // watched in this level

    public VideoLimitData() { }

    public VideoLimitData(int id, int day, int level) => (this.id, this.day, this.level) = (id, day, level);
}
