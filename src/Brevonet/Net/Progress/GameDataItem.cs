namespace Brevonet;

/// <summary>The data of one model as the server sent them.</summary>
public sealed class GameDataItem
{
    public string dataKey = "";
    public string JsonData = "";

    /// <summary>-1: the server named none.</summary>
    public int versionNumber = -1;
}
