namespace Ternalis;

public sealed class RankData
{
    public int lastSynchronizeStart;

    /// <summary>Used if the device has no id of its own.</summary>
    public string EditorDeviceId = "";
}
