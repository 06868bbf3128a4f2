using Diorama;
using VyrSDK;

namespace Brevonet;

internal sealed class ProgressSync(string user, VersionTable versions)
{
    public string User => user;
    public VersionTable Versions => versions;

    public bool IsForceDownload { get; init; } // always uses the server's data
    public bool IsNewPlayer { get; init; } // this login created the account
    public bool IsSameAccount { get; init; } // even if the server has given it a new id
    public bool IsForceUpload { get; set; } // uploads the local progress to this account
    public bool IsTransferring { get; set; } // the server has sent its versions

    public List<string> Downloads { get; set; } = [];

    // Sent after all downloads have been read, so that an account from a newer version of the game is never overwritten.
    public List<string> Uploads { get; set; } = [];

    public HashSet<string> Outdone { get; } = []; // only downloaded to check that they can be read
    public bool IsUploading { get; set; } // the uploads have been sent
    public List<string> Missing { get; set; } = []; // to upload, but without data yet
    public Dictionary<DataManagerBase, GameDataItem> Received { get; } = []; // applied in a single frame, when everything is there

    public bool IsDone => IsUploading && Downloads.Count == 0 && Uploads.Count == 0;

    public void Compare(IReadOnlyDictionary<string, int> server, string? leader)
    {
        var local = versions.Versions;
        // Checked first, because a new account has nothing to download, whatever the versions are.
        if (OfflineProgress.BelongsTo(this, server))
        {
            IsForceUpload = true;
            LoginSyncReport.ReportLoginFocusUpload();
            Log.Warn("GameData:强制上传数据");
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
            Uploads = [.. local.Keys.Where(key => Outdone.Contains(key) || StateOf(key) is { IsChangedThere: false } state && (state.IsChangedHere || !server.ContainsKey(key)))];
        }

        ModelState StateOf(string key) => versions.StateOf(key, server.TryGetValue(key, out var version) ? version : null);
    }

    /// <summary>The models whose local data is kept. Whatever has changed on both devices comes from the same one.</summary>
    public List<DataManagerBase> FindNewer()
    {
        if (IsForceDownload)
            return [];
        var leader = Received.Keys.FirstOrDefault(static model => model.IsLeader);
        bool? isAhead = leader is null ? null : IsNewer(leader);
        return [.. Received.Keys.Where(model => IsNewer(model, isAhead))];
    }

    private bool IsNewer(DataManagerBase model, bool? isAhead = null) // isAhead: whether the main progress is newer here
    {
        var (key, arrived) = (model.DataKey, Received[model]);
        // Determined again, because the player may have gone on during the download.
        var state = versions.StateOf(key, model.lastMD5, arrived);
        if (!state.IsChangedThere)
            return state.IsChangedHere;
        if (arrived.versionNumber == -1)
            return false;
        var lead = model.CompareProgress(arrived.JsonData);
        return lead == 0 ? state.IsChangedHere && (isAhead ?? !versions.IsOutdone(key, arrived.versionNumber)) : lead > 0;
    }
}
