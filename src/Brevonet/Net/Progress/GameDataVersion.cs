namespace Brevonet;

public sealed record GameDataVersion
{
    public string dataKey = "";
    public int versionNumber = -1; // -1 until the data changes for the first time
    public int sharedNumber = -1; // the last version that was the same on the server and this device; -1: there is none
    public string sentMD5 = ""; // of the data last sent to the server
}
