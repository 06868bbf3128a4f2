using Diorama;
using VyrSDK;

namespace Brevonet;

/// <summary>One synchronisation between this device and the server.</summary>
/// <param name="versions">The versions of the user's data on this device.</param>
internal sealed class ProgressSync(string user, VersionTable versions)
{
    public string User => user;
    public VersionTable Versions => versions;

    /// <summary>Always uses the server's data.</summary>
    public bool IsForceDownload { get; init; }

    /// <summary>True if this login created the account.</summary>
    public bool IsNewPlayer { get; init; }

    public bool IsSameAccount { get; init; }

    /// <summary>Uploads the local progress to this account.</summary>
    public bool IsForceUpload { get; set; }

    /// <summary>True when the server has sent its versions and the data is being transferred.</summary>
    public bool IsTransferring { get; set; }

    public List<string> Downloads { get; set; } = [];

    /// <summary>Sent when all downloads have been received and can be read, so that an account from a newer version of the game is never overwritten.</summary>
    public List<string> Uploads { get; set; } = [];

    /// <summary>Downloaded only to check that they can be read, because the local data is used.</summary>
    public HashSet<string> Outdone { get; } = [];

    /// <summary>True when the uploads have been sent.</summary>
    public bool IsUploading { get; set; }

    /// <summary>Keys to upload that have no data yet.</summary>
    public List<string> Missing { get; set; } = [];

    /// <summary>Collected until all data is received, and then applied in a single frame.</summary>
    public Dictionary<DataManagerBase, GameDataItem> Received { get; } = [];

    public bool IsDone => IsUploading && Downloads.Count == 0 && Uploads.Count == 0;

    /// <summary>Determines the downloads and uploads.</summary>
    /// <param name="server">The server's versions.</param>
    /// <param name="leader">See <see cref="DataManagerBase.IsLeader"/>. Null if there is none.</param>
    public void Compare(IReadOnlyDictionary<string, int> server, string? leader)
    {
        var local = versions.Versions;
        // Checked first, because a new account has nothing to download, whatever the versions are.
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
            Downloads = [.. server.Keys.Where(key => StateOf(key).IsChangedThere)];
            // If the main progress has changed only here, local changes take precedence over those of other devices.
            if (leader is not null && StateOf(leader) is { IsChangedHere: true, IsChangedThere: false })
                Outdone.UnionWith(Downloads.Where(key => StateOf(key).IsChangedHere));
            Uploads = [.. local.Keys.Where(key => Outdone.Contains(key) || StateOf(key) is { IsChangedThere: false } state && (state.IsChangedHere || IsBehind(key)))];
        }

        ModelState StateOf(string key) => versions.StateOf(key, server.TryGetValue(key, out var version) ? version : null);

        // The server may have lost its copy or have an old one again.
        bool IsBehind(string key) => !server.TryGetValue(key, out var version) || version < local[key];
    }

    /// <summary>
    /// The models whose local data is kept instead of the received data. If the player has played on both devices, all models changed on both
    /// come from the same device.
    /// </summary>
    public List<DataManagerBase> FindNewer()
    {
        if (IsForceDownload)
            return [];
        var leader = Received.Keys.FirstOrDefault(static model => model.IsLeader);
        bool? isAhead = leader is null ? null : IsNewer(leader);
        return [.. Received.Keys.Where(model => IsNewer(model, isAhead))];
    }

    /// <param name="isAhead">Whether the main progress is newer here. Null if this model is the main progress, or if it wasn't received.</param>
    private bool IsNewer(DataManagerBase model, bool? isAhead = null)
    {
        var (key, arrived) = (model.DataKey, Received[model]);
        // Determined again, because the player may have gone on during the download.
        var state = versions.StateOf(key, model.lastMD5, arrived.JsonData);
        if (!state.IsChangedThere)
            return state.IsChangedHere;
        if (arrived.versionNumber == -1)
            return false;
        var lead = model.CompareProgress(arrived.JsonData);
        return lead == 0 ? state.IsChangedHere && (isAhead ?? !versions.IsOutdone(key, arrived.versionNumber)) : lead > 0;
    }
}
