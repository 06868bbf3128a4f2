namespace Brevonet;

/// <summary>One coming together of this device's progress and the server's.</summary>
/// <param name="versions">What this device knows of the user's data.</param>
internal sealed class ProgressSync(string user, VersionTable versions)
{
    public string User => user;
    public VersionTable Versions => versions;

    /// <summary>The server's data count, whatever lies here.</summary>
    public bool IsForceDownload { get; init; }

    /// <summary>This login has made the account.</summary>
    public bool IsNewPlayer { get; init; }

    public bool IsSameAccount { get; init; }

    /// <summary>The progress here goes to this account.</summary>
    public bool IsForceUpload { get; set; }

    /// <summary>The server has named its versions, and the data are on their way.</summary>
    public bool IsTransferring { get; set; }

    public List<string> Downloads { get; set; } = [];
    public List<string> Uploads { get; set; } = [];

    /// <summary>Kept until all are here: they replace the present ones in a single frame.</summary>
    public List<GameDataItem> Received { get; } = [];

    public bool IsDone => Downloads.Count == 0 && Uploads.Count == 0;
}
