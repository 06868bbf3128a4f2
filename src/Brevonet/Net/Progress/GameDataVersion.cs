namespace Brevonet;

public sealed record GameDataVersion
{
    public string dataKey = "";

    /// <summary>-1 until the data change for the first time.</summary>
    public int versionNumber = -1;

    /// <summary>The version that the server and this device last had in common. -1: none.</summary>
    public int sharedNumber = -1;

    /// <summary>Digest of the data that were last sent to the server. Empty: none.</summary>
    public string sentMD5 = "";
}
