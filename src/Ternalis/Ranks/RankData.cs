namespace Ternalis;

public sealed class RankData
{
    public int lastSynchronizeStart;

    /// <summary>Stands in for the device's own id where it has none.</summary>
    public string EditorDeviceId = "";
}
