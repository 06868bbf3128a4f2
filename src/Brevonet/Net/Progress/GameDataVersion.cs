namespace Brevonet;

public sealed class GameDataVersion
{
    public string dataKey = "";

    /// <summary>-1 until the data change for the first time.</summary>
    public int versionNumber = -1;
}
