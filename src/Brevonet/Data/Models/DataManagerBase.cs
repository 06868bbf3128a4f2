using Diorama;

namespace Brevonet;

/// <summary>One part of the player's progress, in its own encrypted file. Synchronised models are uploaded as well.</summary>
public abstract class DataManagerBase
{
    private string _savedFile = "";
    private string? _arrived; // the server's text while the model loads it

    public bool isSaveLocal { get; set; } = true; // false: SaveLocalData only uploads
    public bool isAutoSyn { get; set; } = true; // see ModelRegister
    public string lastMD5 { get; private set; } = ""; // of the file's text

    internal bool IsLoaded { get; set; } = true; // false: the data could not be loaded, and is not saved, because the stored data is better
    internal bool IsLost { get; private set; } // there was no valid file: the player is new, or only an older backup could be read

    public virtual string DataKey => GetType().Name; // names the file and the server's entry

    /// <summary>False after automatic changes, like the time played: they must not make this copy look newer than a level won elsewhere.</summary>
    protected virtual bool HasNews => true;

    // Changes with the user, because each has a separate folder.
    internal string FilePath => LocalFileCrypt.DataFile(DataKey, isAutoSyn);

    private bool UsesServer => isAutoSyn && ILoginProcedure.IsUseServer;

    public abstract void OnInit(); // loads the data, usually with ReadLocalData
    public abstract void OnSave(); // passes the data as text to SaveLocalData
    public abstract void OnRelease();

    public virtual void UpdataData(bool fromServer)
    {
        if (fromServer && UsesServer && DataManagerPool.Instance.Server is { } server)
            server.Request(DataKey); // UpdateDataCallBack receives the answer
        else
            UpdateDataCallBack(ReadLocalData());
    }

    public bool WriteLocalFile(string text)
    {
        if (!LocalFileCrypt.SaveDataFile(DataKey, text, isAutoSyn))
            return false;

        lastMD5 = MD5Utils.MD5(text);
        _savedFile = FilePath;
        return true;
    }

    public void ApplyServerTime(long serverTime) => SynServerTime(serverTime); // milliseconds since 1970, UTC

    internal void ForgetSave() => (lastMD5, _savedFile) = ("", ""); // the next save writes the text in any case

    internal void Reload(string? arrived = null) // instead of the file's text, because the disk may have no room for it
    {
        (IsLoaded, IsLost, _arrived) = (true, false, arrived);
        IsLoaded = Guard.Run(() => UpdataData(false), DataKey) && IsLoaded;
        _arrived = null;
    }

    internal void ApplyServerData(string text)
    {
        UpdateDataCallBack(text);
        IsLoaded = true;
        WriteLocalFile(text);
    }

    protected internal virtual bool Fits(string arrived) => true; // false: it comes from a newer version of the game

    /// <summary>Called before a newer copy replaces this data. Returns the copy, merged with local data that must not be lost.</summary>
    protected internal virtual string TakeOver(string arrived) => arrived;

    protected internal virtual void Outlast(string arrived) { } // keeps what must not be lost from an older copy

    /// <summary>The main progress. If two devices have conflicting data, the other models come from the same device as this one.</summary>
    protected internal virtual bool IsLeader => false;

    /// <summary>Above 0: the player is further here; below 0: further on the other device. 0: the number of changes decides.</summary>
    protected internal virtual int CompareProgress(string arrived) => 0;

    protected virtual void SaveLocalData(string text)
    {
        // An empty text must not replace stored progress.
        if (!IsLoaded || text.Length == 0 || FileManager.Instance.IsSavingStopped)
            return;

        var isUploadOnly = !isSaveLocal;
        var isLoginRunning = DataManagerPool.isStorageDisabled;
        if (IsSaved(text) && !(isUploadOnly && isLoginRunning))
        {
            CLog.Log($"[{DataKey}]数据没有发生变化，不存储");
            return;
        }

        var isWritten = isSaveLocal && WriteLocalFile(text);
        if (!isAutoSyn || DataManagerPool.Instance.Server is not { } server)
            return;

        // Progress made without a login also counts as newer than the server's copy. Lost data must be marked as well, so that the next start knows about it.
        if (isWritten && (HasNews || IsLost))
        {
            server.RaiseVersion(DataKey);
            IsLost = false;
        }
        if (UsesServer && (isUploadOnly || HasNews && !isLoginRunning))
            server.Upload(DataKey, text);
    }

    protected virtual string ReadLocalData()
    {
        if (_arrived is not null)
            return _arrived;
        try
        {
            var file = FilePath;
            var text = LocalFileCrypt.ReadGameData(file);
            // If only the backup exists, the file still has to be written.
            (lastMD5, _savedFile) = text.Length > 0 && File.Exists(file) ? (MD5Utils.MD5(text), file) : ("", "");
            IsLost = lastMD5.Length == 0;
            return text;
        }
        catch (IOException error)
        {
            CLog.Error($"读取[{DataKey}]本地文件发生异常:{error.Message}");
            IsLoaded = false;
            return "";
        }
    }

    protected virtual void UpdateDataCallBack(string text) { } // the text replaces the model's data

    protected virtual void SynServerTime(long serverTime) { }

    // The path is compared as well, because each user has a separate folder.
    protected bool IsSaved(string text) =>
        lastMD5 == MD5Utils.MD5(text) && _savedFile == FilePath;
}
