using Diorama;
using Diorama.Storage;

namespace Brevonet;

public sealed partial class GameDataVersionMgr
{
    /// <summary>Moves the progress, together with the server's copy, to another user id.</summary>
    public void TakeAlong(long userId)
    {
        var user = $"{userId}";
        if (user == GlobalData.LoginUserID)
            return;
        var versions = Versions.CopyTo(GamePath.Instance.FolderOf(user));
        ChangeUser(new ProgressSync(user, versions) { IsForceUpload = true });
        UserDataPrefs.OnSave();
    }

    /// <summary>Logs in without the server's copy. The first account on this device takes over its offline progress, later ones don't.</summary>
    public bool Enter(long userId)
    {
        var user = $"{userId}";
        if (user == GlobalData.LoginUserID)
            return true;

        var folder = GamePath.Instance.FolderOf(user);
        if (GlobalData.LoginUserID.Length == 0 && GlobalData.IsSynLocalData == 0 && !Keys.Any(key => Files.Exists($"{folder}{key}.txt")))
        {
            TakeAlong(userId);
            return true;
        }
        if (!MayReplace())
            return false;
        ChangeUser(new ProgressSync(user, ReadVersions(folder)));
        UserDataPrefs.OnSave();
        return true;
    }

    /// <summary>Called when the player has deleted his account. He starts again, or with the progress from before his first login.</summary>
    public void ForgetUser()
    {
        Cancel();
        if (GlobalData.LoginUserID.Length > 0)
            FileManager.Instance.SetFolderAside(GamePath.Instance.MineGameDataPath.TrimEnd('/'));
        GlobalData.LoginUserID = "";
        GamePath.Instance.ReshMineGameDataPath();
        if (GlobalData.IsSynLocalData != 0)
            foreach (var key in Keys)
                LocalFileCrypt.DeleteDataFile(key, perUser: true);
        GlobalData.IsSynLocalData = 0;
        _local.Reset();
        Reload(Models);
    }

    // Writes the settings last, so that the previous user is restored if the program ends before that.
    private void ChangeUser(ProgressSync sync)
    {
        // Noted first, because saving the last changes marks their models as unsent.
        var settled = Keys.Where(key => !_local.IsUnsent(key)).ToList();
        DataManagerPool.Instance.SaveData();

        GlobalData.LoginUserID = sync.User;
        GamePath.Instance.ReshMineGameDataPath();
        if (sync.IsForceUpload)
            TakeAlong(sync, settled);
        else
            Replace(sync);
    }

    private void TakeAlong(ProgressSync sync, List<string> settled)
    {
        Log.Info("Login:账号数据同步 强制上传数据完成，把本地数据标识成无法再次绑定");
        _local.Table = sync.Versions;
        foreach (var key in settled.Where(_local.IsUnsent))
            Versions.Raise(key);
        _local.IsPaused = true;
        DataManagerPool.Instance.SaveData();
        _local.IsPaused = false;
        OfflineProgress.Bind();
    }

    private void Replace(ProgressSync sync)
    {
        Log.Info("GameData:刷新一下内存数据");
        _local.Reset();
        _local.Table = sync.Versions;
        Reload(Models);
        sync.Missing.ForEach(_local.Raise);
    }

    private static void Reload(IEnumerable<DataManagerBase> models)
    {
        foreach (var model in models.ToArray())
            model.Reload();
    }

    private static VersionTable ReadVersions(string folder) => VersionTable.Read(folder, Keys, key => IsLost($"{folder}{key}.txt"));

    private static bool IsLost(string file)
    {
        try
        {
            return LocalFileCrypt.ReadGameData(file).Length == 0 || !File.Exists(file);
        }
        catch (IOException)
        {
            return false;
        }
    }
}
