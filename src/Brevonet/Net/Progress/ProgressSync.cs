namespace Brevonet;

/// <summary>One coming together of this device's progress and the server's.</summary>
internal sealed class ProgressSync(string user, bool isNewDevice, bool isNewPlayer, VersionTable versions)
{
    public string User => user;

    /// <summary>The server's data count, whatever lies here.</summary>
    public bool IsForceDownload => isNewDevice;

    public bool IsNewPlayer => isNewPlayer;

    /// <summary>The progress made without an account goes to this one.</summary>
    public bool IsForceUpload { get; set; }

    /// <summary>What this device knows of the user's data.</summary>
    public VersionTable Versions { get; set; } = versions;

    /// <summary>The server has named its versions, and the data are on their way.</summary>
    public bool IsTransferring { get; set; }

    public List<string> Downloads { get; set; } = [];
    public List<string> Uploads { get; set; } = [];

    /// <summary>Data of another user, kept until all are here: he takes over in one frame.</summary>
    public List<GameDataItem> Received { get; } = [];

    public bool IsDone => Downloads.Count == 0 && Uploads.Count == 0;
}
