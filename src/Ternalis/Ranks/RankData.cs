namespace Ternalis;

public sealed class RankData
{
    public int lastSynchronizeStart;
    public string EditorDeviceId = ""; // for devices without an id of their own
}
