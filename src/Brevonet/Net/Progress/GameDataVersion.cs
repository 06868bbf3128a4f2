namespace Brevonet;

public sealed record GameDataVersion
{
    public string dataKey = "";

    /// <summary>-1 until the data changes for the first time.</summary>
    public int versionNumber = -1;

    /// <summary>The last version that was the same on the server and this device; -1 if there is none.</summary>
    public int sharedNumber = -1;

    /// <summary>MD5 of the data last sent to the server; empty if none was sent.</summary>
    public string sentMD5 = "";
}
