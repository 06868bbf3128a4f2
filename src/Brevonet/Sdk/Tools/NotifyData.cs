namespace VyrSDK;

/// <summary>A notification that the device shows at a later time, even if the game isn't running.</summary>
public sealed class NotifyData
{
    public string? notifyId;
    public string? content;
    public string? startTimeStr; // "2026-05-31 18:00"
    public int repeatType;
    public string? endTimeStr;
    public string? title;
    public string? imgUrl;
    public string? mParams;
}
