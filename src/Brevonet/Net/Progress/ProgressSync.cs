using Diorama;
using VyrSDK;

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

    /// <summary>To be uploaded, but there are no data yet.</summary>
    public List<string> Missing { get; set; } = [];

    /// <summary>Kept until all are here: they replace the present ones in a single frame.</summary>
    public List<GameDataItem> Received { get; } = [];

    public bool IsDone => Downloads.Count == 0 && Uploads.Count == 0;

    /// <summary>Decides what has to be downloaded and what uploaded.</summary>
    /// <param name="server">The server's versions.</param>
    public void Compare(IReadOnlyDictionary<string, int> server)
    {
        var local = versions.Versions;
        // Checked first: for a new account there is nothing to download, whatever the versions say.
        if (OfflineProgress.BelongsTo(this, server))
        {
            IsForceUpload = true;
            LoginSyncReport.ReportLoginFocusUpload();
            Log.Info("GameData:强制上传数据");
            CLog.Warning("GameData:触发老用户数据绑定,强制上传本地数据");
            Uploads = [.. local.Keys];
        }
        else if (IsForceDownload)
        {
            Downloads = [.. server.Keys];
        }
        else
        {
            // What has changed on both sides is decided when the server's copy is here.
            Downloads = [.. server.Keys.Where(key => versions.IsChangedElsewhere(key, server[key]))];
            Uploads = [.. local.Keys.Except(Downloads).Where(key => !server.TryGetValue(key, out var version) || version < local[key])];
        }
    }
}
