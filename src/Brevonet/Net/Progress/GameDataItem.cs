namespace Brevonet;

/// <summary>The data of one model as received from the server.</summary>
public sealed class GameDataItem
{
    public string dataKey = "";
    public string JsonData = "";

    /// <summary>-1 if the server sent none.</summary>
    public int versionNumber = -1;
}
