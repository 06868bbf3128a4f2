namespace Brevonet;

public sealed class GameDataItem
{
    public string dataKey = "";
    public string JsonData = "";
    public int versionNumber = -1; // -1: the server sent none
}
