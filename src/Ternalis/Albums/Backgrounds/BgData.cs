namespace Ternalis;

public sealed class BgData
{
    /// <summary>Id of the background in use.</summary>
    public int id;

    /// <summary>Version of the table when the list was created.</summary>
    public int Version;
    public List<BgItem> bgList = [];
}
