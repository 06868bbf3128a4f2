using System.Text.Json;
using Diorama;
using VyrSDK;

namespace Brevonet;

/// <summary>Synchronises progress with the server. Another user's progress replaces the current one at once, after all of it has arrived.</summary>
public sealed partial class GameDataVersionMgr : IGameDataServer
{
    private static readonly PerSession<GameDataVersionMgr> Now = new(() => new GameDataVersionMgr());

    private readonly LocalVersions _local = new(static () =>
        VersionTable.Read(GamePath.Instance.MineGameDataPath, Keys, static key => Models.Any(model => model.DataKey == key && model.IsLost)));

    // Keys passed on for upload during a call.
    private readonly HashSet<string> _handedOver = [];

    // Keys requested by the models themselves. Any other data that arrives outside a login is ignored, because it may belong to another user.
    private readonly HashSet<string> _requested = [];

    private ProgressSync? _sync;
    private bool _isClosed;

    private GameDataVersionMgr() { }

    public static GameDataVersionMgr Instance => Now.Value;

    public static bool IsUseOldDataUpload { get; set; } = true; // uploads the models' data; false: that in their files

    public Func<bool> MayReplace { get; set; } = static () => true; // false during a level

    public bool IsWaiting => _sync is { IsTransferring: true, IsDone: true }; // everything has arrived, and waits for MayReplace

    public bool IsTooNew { get; private set; } // the account's progress comes from a newer version of the game; nothing is transferred

    private static IEnumerable<DataManagerBase> Models => DataManagerPool.Instance.Models.Values.Where(model => model.isAutoSyn);

    private static IEnumerable<string> Keys => Models.Select(model => model.DataKey);

    // The versions of the current user.
    private VersionTable Versions => _local.Table;

    /// <summary>Starts the synchronisation. The message "GF_LoginSynDataOver" reports the end; call <see cref="CloseSynData"/> after a timeout.</summary>
    public void UserLogin(long userId, bool isNewDevice, bool isNewPlayer, bool isSameAccount = false)
    {
        Cancel();
        _isClosed = IsTooNew = false;
        DataManagerPool.Instance.SaveData();
        Announce(userId, isNewDevice, isNewPlayer);
        var user = $"{userId}";
        var folder = GamePath.Instance.FolderOf(user);
        var versions = folder == Versions.Folder ? Versions : ReadVersions(folder);
        if (versions.IsUnused)
            CLog.Warning($"Login:用户[{Secrets.Mask}] 本地为拥有版本文件");
        _sync = new ProgressSync(user, versions)
        {
            IsForceDownload = isNewDevice,
            IsNewPlayer = isNewPlayer,
            IsSameAccount = isSameAccount,
        };
        HttpManager.Instance.RequestDataVersion();
    }

    public void Cancel()
    {
        HttpManager.Instance.LoginTransmitter?.DropProgress();
        _requested.Clear();
        _sync = null;
    }

    public void CloseSynData()
    {
        Cancel();
        _isClosed = true;
    }

    /// <summary>Must be called every frame while <see cref="IsWaiting"/> is true.</summary>
    public void Update()
    {
        if (_sync is { IsTransferring: true } sync)
            Finish(sync);
    }

    /// <summary>Uploads changes made during a login, when uploads are disabled.</summary>
    public void UploadChanges() => DataManagerPool.Instance.UploadDataForKeys([.. Keys.Where(_local.IsUnsent)]);

    /// <summary>Marks the local data with this key as changed.</summary>
    public void AddGameVer(string key)
    {
        if (string.IsNullOrEmpty(key))
        {
            CLog.Error("GameData:AddGameVer时，DataKey为空");
            return;
        }
        _local.Raise(key);
    }

    public void RequestData(string[] keys)
    {
        _requested.UnionWith(keys);
        HttpManager.Instance.RequestPlayerData(keys);
    }

    void IGameDataServer.RaiseVersion(string dataKey) => AddGameVer(dataKey);

    // Only written together with the data. Beside older data, the table would make it count as the server's copy.
    void IGameDataServer.SaveVersions() => Versions.Save();

    void IGameDataServer.Upload(string dataKey, string text)
    {
        _local.Settle(dataKey);
        Versions.Send(dataKey, text);
        DataManagerPool.Instance.SaveSoon();
        _handedOver.Add(dataKey);
        HttpManager.Instance.SendGameDataItem(dataKey, text);
    }

    void IGameDataServer.Request(string dataKey) => RequestData([dataKey]);

    public void ReceiveServerVersions(IReadOnlyDictionary<string, int> versions)
    {
        if (IsClosed() || _sync is not { IsTransferring: false } sync)
            return;

        sync.Compare(versions, Models.FirstOrDefault(static model => model.IsLeader)?.DataKey);
        sync.IsTransferring = true;
        Download(sync);
        Finish(sync);
    }

    public void ReceiveGameData(IReadOnlyList<GameDataItem> items)
    {
        if (IsClosed())
            return;

        foreach (var item in items.Where(item => _requested.Remove(item.dataKey)))
        {
            if (_sync is { } sync)
                Receive(sync, item);
            else
                DataManagerPool.Instance.ApplyServerData(item.dataKey, item.JsonData);
        }
        Update();
    }

    public void OnUploading()
    {
        if (_sync is { IsForceUpload: true })
            OfflineProgress.CountCopy(); // repeated uploads count as well
    }

    public void OnDataUploaded(IReadOnlyDictionary<string, int> versions)
    {
        if (IsClosed())
            return;

        var sync = _sync is { IsTransferring: true } ? _sync : null;
        var table = sync?.Versions ?? Versions;
        var isOfPresent = table == Versions || sync is { IsForceUpload: true };
        foreach (var (key, version) in versions)
        {
            CLog.GameModelLog($"GameData:数据上传成功{key}");
            if (sync?.Uploads.Remove(key) == true)
                CLog.GameModelLog($"GameData:剩余同步数据个数{sync.Uploads.Count}");
            // Data changed in the meantime is newer than the server's copy again.
            table.Share(key, version);
            if (isOfPresent && (_local.IsUnsent(key) || HttpManager.Instance.LoginTransmitter?.IsUploading(key) == true))
                table.Raise(key);
        }
        if (sync is null)
            DataManagerPool.Instance.SaveSoon();
        else
            Finish(sync);
    }

    private static void Announce(long userId, bool isNewDevice, bool isNewPlayer)
    {
        LoginSyncReport.ReportLoginStartSynData(userId, isNewDevice, isNewPlayer);
        Log.Info($"GameData:开始数据同步：Uid={Secrets.Mask} IsNewPlayer={isNewPlayer} IsFocusUpdate={isNewDevice}");
        if ($"{userId}" == GlobalData.LoginUserID)
        {
            Log.Info("GameData:和上次登陆ID一样 不用刷新内存数据");
        }
        else
        {
            LoginSyncReport.ReportLoginSynDataChangeUser(GlobalData.LoginUserID);
            Log.Info($"GameData:上次登陆的UserID:{Secrets.Mask}");
        }
        if (isNewDevice)
        {
            LoginSyncReport.ReportLoginFocusUpdate();
            Log.Warn("GameData:强制下载数据");
        }
        Log.Info($"GameData:IsSynLocalData：{GlobalData.IsSynLocalData}");
    }

    private bool IsClosed()
    {
        if (_isClosed)
            CLog.GameModelLog("数据同步模块被关闭");
        return _isClosed;
    }

    private void Download(ProgressSync sync)
    {
        if (sync.Downloads.Count == 0)
            return;
        foreach (var key in sync.Downloads)
            CLog.Log($"需要下载的数据：{key}");
        LoginSyncReport.ReportLoginSynDataNeedUpdateData(sync.Downloads);
        RequestData([.. sync.Downloads]);
    }

    private void Upload(ProgressSync sync)
    {
        sync.IsUploading = true;
        if (sync.Uploads.Count == 0)
            return;

        LoginSyncReport.ReportLoginSynDataNeedUploadData(sync.Uploads);
        _handedOver.Clear();
        if (IsUseOldDataUpload && (sync.IsForceUpload || sync.User == GlobalData.LoginUserID))
            DataManagerPool.Instance.UploadDataForKeys(sync.Uploads);
        else
            UploadFiles(sync);
        // These were not sent, so there will be no answer.
        sync.Missing = [.. sync.Uploads.Except(_handedOver)];
        sync.Uploads = [.. sync.Uploads.Except(sync.Missing)];
    }

    private void UploadFiles(ProgressSync sync)
    {
        var folder = sync.IsForceUpload ? GamePath.Instance.MineGameDataPath : sync.Versions.Folder;
        foreach (var key in sync.Uploads)
        {
            CLog.GameModelLog($"Login:需要上传数据[{key}]");
            if (LocalFileCrypt.ReadGameData($"{folder}{key}.txt") is not { Length: > 0 } text)
                continue;
            _handedOver.Add(key);
            HttpManager.Instance.SendGameDataItem(key, text);
        }
    }

    private void Receive(ProgressSync sync, GameDataItem item)
    {
        sync.Downloads.Remove(item.dataKey);
        if (IsRecord(item.JsonData) && Models.FirstOrDefault(model => model.DataKey == item.dataKey) is { } model)
        {
            IsTooNew |= !model.Fits(item.JsonData);
            if (!sync.Outdone.Contains(item.dataKey))
                sync.Received[model] = item;
        }
        CLog.Log($"收到游戏数据：,还剩{sync.Downloads.Count}");
    }

    // Keeps the local data, which is newer than the given copy, and uploads it.
    private void Keep(DataManagerBase model, GameDataItem older)
    {
        model.Outlast(older.JsonData);
        Versions.Share(model.DataKey, older.versionNumber);
        _local.Raise(model.DataKey);
    }

    private void Take(DataManagerBase model, GameDataItem newer)
    {
        var text = model.TakeOver(newer.JsonData);
        model.Reload(text);
        model.WriteLocalFile(text);
        _local.Settle(model.DataKey);
        if (newer.versionNumber == -1)
            CLog.Warning($"GameData:数据[{model.DataKey}]版本号异常[{newer.versionNumber}]");
        else
            Versions.Share(model.DataKey, newer.versionNumber);
    }

    private static bool IsRecord(string text)
    {
        try
        {
            return JsonElement.Parse(text).ValueKind == JsonValueKind.Object;
        }
        catch (JsonException)
        {
            return false;
        }
    }

    private void Finish(ProgressSync sync)
    {
        if (IsTooNew)
        {
            Cancel();
            return;
        }
        if (sync is { IsUploading: false, Downloads.Count: 0 })
            Upload(sync);
        var isOther = sync.User != GlobalData.LoginUserID;
        var replaces = sync.Received.Count > 0 || isOther && !sync.IsForceUpload;
        if (!sync.IsDone || replaces && !MayReplace())
            return;

        _sync = null;
        if (isOther)
            ChangeUser(sync);
        // Compares all copies first, because replacing one changes the versions.
        var newer = sync.FindNewer();
        FileManager.Instance.WriteTogether(() =>
        {
            foreach (var (model, arrived) in sync.Received)
                if (newer.Contains(model))
                    Keep(model, arrived);
                else
                    Take(model, arrived);
            // Before the upload, because saving the last changes marks their models as unsent.
            DataManagerPool.Instance.SaveData();
        });
        UploadChanges();
        UserDataPrefs.OnSave();
        LoginSyncReport.ReportLoginSynDataActionSucess();
        Log.Info("Login:同步数据完成");
        MsgDispatcher.SendMessage(GlobalEventType.LoginSynDataOver);
    }
}
