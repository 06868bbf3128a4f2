namespace Ternalis.Desktop.Machine;

/// <summary>The desktop's data about this installation. Times are in milliseconds since 1970, UTC.</summary>
internal sealed class InstallationRecord
{
    public string DeviceId = ""; // random; identifies the player's account and says nothing about the player or the computer
    public string InstallId = "";

    public string FirstVersion = "";
    public string PreviousVersion = "";
    public string Version = "";

    public int Starts;
    public long FirstStart;
    public long PreviousStart;
    public long LastStart;

    public int Day; // days since the first start, as last reported
    public int Channel;
    public bool IsDiaryOff; // the player has turned off analytics
    public string Note = ""; // the draft of the player's feedback
    public int AdsRemoved; // 1: permanently
}
