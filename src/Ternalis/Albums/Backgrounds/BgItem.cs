namespace Ternalis;

public sealed class BgItem
{
    public int id;
    public string Name = "";
    public BgType type;
    public BgGetType bgGetType;
    public List<int> mapList = []; // an entry for each piece; 1: found
    public int ADCount;
    public bool unlock;
}
