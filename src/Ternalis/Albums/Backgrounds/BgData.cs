namespace Ternalis;

/// <summary>The player's backgrounds, as they are stored.</summary>
public sealed class BgData
{
    /// <summary>The one in use.</summary>
    public int id;

    /// <summary>That of the table when the list was made.</summary>
    public int Version;
    public List<BgItem> bgList = [];
}
