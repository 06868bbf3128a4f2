namespace Ternalis;

public sealed class BgData
{
    public int id; // of the background in use
    public int Version; // of the table when the list was created
    public List<BgItem> bgList = [];
}
