namespace Ternalis.Desktop.Machine;

/// <summary>The desktop's data about this installation. Times are in milliseconds since 1970, UTC.</summary>
internal sealed class InstallationRecord
{
    /// <summary>
    /// A random id, created at the first start. It identifies the player's account and contains no information about the player or the computer.
    /// </summary>
    public string DeviceId = "";
    public string InstallId = "";

    public string FirstVersion = "";
    public string PreviousVersion = "";
    public string Version = "";

    public int Starts;
    public long FirstStart;
    public long PreviousStart;
    public long LastStart;

    /// <summary>Days since the first start, as last reported.</summary>
    public int Day;

    public int Channel;

    /// <summary>True if the player has turned off analytics.</summary>
    public bool IsDiaryOff;

    /// <summary>The draft of the player's feedback.</summary>
    public string Note = "";

    /// <summary>1 if the player has removed ads permanently.</summary>
    public int AdsRemoved;
}
