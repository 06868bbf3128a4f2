namespace Ternalis.Desktop.Machine;

/// <summary>What the desktop remembers between two starts. Times are in milliseconds since 1970, UTC.</summary>
internal sealed class InstallationRecord
{
    /// <summary>Drawn at the first start. It names the player's account, and says nothing about him or his machine.</summary>
    public string DeviceId = "";
    public string InstallId = "";

    public string FirstVersion = "";
    public string PreviousVersion = "";
    public string Version = "";

    public int Starts;
    public long FirstStart;
    public long PreviousStart;
    public long LastStart;

    /// <summary>Days since the first start, as they were told last.</summary>
    public int Day;

    public int Channel;

    /// <summary>The player wants nothing to be noted about him.</summary>
    public bool IsDiaryOff;

    /// <summary>A note to the makers that isn't finished.</summary>
    public string Note = "";

    /// <summary>1 once the player has bought himself free of ads.</summary>
    public int AdsRemoved;
}
