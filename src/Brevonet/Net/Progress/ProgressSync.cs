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

    /// <summary>They leave when all downloads are here and can be read: nothing goes over an account that belongs to a newer version of the game.</summary>
    public List<string> Uploads { get; set; } = [];

    /// <summary>Downloaded only to see whether they can be read, since the data here count.</summary>
    public HashSet<string> Outdone { get; } = [];

    /// <summary>The uploads have left.</summary>
    public bool IsUploading { get; set; }

    /// <summary>To be uploaded, but there are no data yet.</summary>
    public List<string> Missing { get; set; } = [];

    /// <summary>Kept until all are here: they replace the present ones in a single frame.</summary>
    public Dictionary<DataManagerBase, GameDataItem> Received { get; } = [];

    public bool IsDone => IsUploading && Downloads.Count == 0 && Uploads.Count == 0;

    /// <summary>Decides what has to be downloaded and what uploaded.</summary>
    /// <param name="server">The server's versions.</param>
    /// <param name="leader">See <see cref="DataManagerBase.IsLeader"/>. Null: there is none.</param>
    public void Compare(IReadOnlyDictionary<string, int> server, string? leader)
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
            Downloads = [.. server.Keys.Where(key => versions.IsChangedElsewhere(key, server[key]))];
            // Where the player has only looked around elsewhere, nothing there outdoes what has changed here.
            if (leader is not null && versions.IsChanged(leader) && !Downloads.Contains(leader))
                Outdone.UnionWith(Downloads.Where(versions.IsChanged));
            Uploads = [.. local.Keys.Where(key => !Downloads.Contains(key) || Outdone.Contains(key)).Where(key => versions.IsChanged(key) || !server.TryGetValue(key, out var version) || version < local[key])];
        }
    }

    /// <summary>
    /// The models whose data here count, and not the arrived ones. Who has played on both devices keeps the play of one of them, in whatever both have
    /// changed.
    /// </summary>
    public List<DataManagerBase> FindNewer()
    {
        if (IsForceDownload)
            return [];
        var leader = Received.Keys.FirstOrDefault(static model => model.IsLeader);
        bool? isAhead = leader is null ? null : IsNewer(leader);
        return [.. Received.Keys.Where(model => IsNewer(model, isAhead))];
    }

    /// <param name="isAhead">Whether the leader's data here are newer. Null: the leader is the model in question, or hasn't arrived.</param>
    private bool IsNewer(DataManagerBase model, bool? isAhead = null)
    {
        var (key, arrived) = (model.DataKey, Received[model]);
        // The server also counts uploads whose answers get lost, and each repetition. Its copy is no newer for that than what was played here since.
        if (versions.IsSent(key, arrived.JsonData))
            return model.lastMD5 != MD5Utils.MD5(arrived.JsonData);
        if (arrived.versionNumber == -1)
            return false;
        var lead = model.CompareProgress(arrived.JsonData);
        return lead == 0 ? versions.IsChanged(key) && (isAhead ?? !versions.IsOutdone(key, arrived.versionNumber)) : lead > 0;
    }
}
