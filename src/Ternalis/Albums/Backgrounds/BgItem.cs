namespace Ternalis;

public sealed class BgItem
{
    public int id;
    public string Name = "";
    public BgType type;
    public BgGetType bgGetType;

    /// <summary>One entry per piece; 1 if found.</summary>
    public List<int> mapList = [];

    public int ADCount;
    public bool unlock;
}
