namespace Brevonet;

/// <summary>
/// One part of the player's progress. It is converted to a text and stored in its own encrypted file; synchronised models are
/// uploaded as well. Unchanged text is not written again.
/// </summary>
public abstract class DataManagerBase
{
    private string _savedFile = "";

    /// <summary>If false, the file isn't written and <see cref="SaveLocalData"/> only uploads.</summary>
    public bool isSaveLocal { get; set; } = true;

    /// <summary>See <see cref="ModelRegister.AutoSyn"/>.</summary>
    public bool isAutoSyn { get; set; } = true;

    /// <summary>MD5 of the file's text.</summary>
    public string lastMD5 { get; private set; } = "";

    /// <summary>False if the data could not be loaded. It is not saved then, because the stored data is better.</summary>
    internal bool IsLoaded { get; set; } = true;

    /// <summary>True if there was no valid file: the player is new, or only an older backup could be read.</summary>
    internal bool IsLost { get; private set; }

    /// <summary>The name of the file and of the server's entry.</summary>
    public virtual string DataKey => GetType().Name;

    /// <summary>
    /// Whether the player has changed anything since the last save. Automatic changes, like the time played, are saved but not uploaded:
    /// they must not make this copy look newer than a level won on another device.
    /// </summary>
    protected virtual bool HasNews => true;

    // Changes with the user, because each has a separate folder.
    internal string FilePath => LocalFileCrypt.DataFile(DataKey, isAutoSyn);

    private bool UsesServer => isAutoSyn && ILoginProcedure.IsUseServer;

    /// <summary>Loads the data, usually with <see cref="ReadLocalData"/>.</summary>
    public abstract void OnInit();

    /// <summary>Passes the data as text to <see cref="SaveLocalData"/>.</summary>
    public abstract void OnSave();

    public abstract void OnRelease();

    /// <summary>Loads the data from the file or requests it from the server, which answers through <see cref="UpdateDataCallBack"/>.</summary>
    public virtual void UpdataData(bool fromServer)
    {
        if (fromServer && UsesServer && DataManagerPool.Instance.Server is { } server)
            server.Request(DataKey);
        else
            UpdateDataCallBack(ReadLocalData());
    }

    /// <summary>Writes the file. If that fails, the next save tries again.</summary>
    public bool WriteLocalFile(string text)
    {
        if (!LocalFileCrypt.SaveDataFile(DataKey, text, isAutoSyn))
            return false;

        lastMD5 = MD5Utils.MD5(text);
        _savedFile = FilePath;
        return true;
    }

    /// <param name="serverTime">Milliseconds since 1970, UTC.</param>
    public void ApplyServerTime(long serverTime) => SynServerTime(serverTime);

    /// <summary>Makes the next save write the text even if it hasn't changed. Called when the last save has failed.</summary>
    internal void ForgetSave()
    {
        (lastMD5, _savedFile) = ("", "");
        IsLost |= !File.Exists(FilePath);
    }

    /// <summary>Loads another user's data in place of the current data.</summary>
    internal void Reload()
    {
        IsLoaded = true;
        UpdataData(false);
    }

    internal void ApplyServerData(string text)
    {
        UpdateDataCallBack(text);
        IsLoaded = true;
        WriteLocalFile(text);
    }

    /// <summary>Whether the server's copy can be read without losing data. It may come from a newer version of the game.</summary>
    protected internal virtual bool Fits(string arrived) => true;

    /// <summary>Called before a newer copy replaces this data.</summary>
    /// <returns>The newer copy, merged with local data that must not be lost.</returns>
    protected internal virtual string TakeOver(string arrived) => arrived;

    /// <summary>Called before an older copy from the server is discarded. Override it to keep data from it that must not be lost.</summary>
    protected internal virtual void Outlast(string arrived) { }

    /// <summary>
    /// True for the main progress, which changes whenever the player plays. If two devices have conflicting data, the other models come from the same device as this one.
    /// </summary>
    protected internal virtual bool IsLeader => false;

    /// <summary>
    /// Compares this progress with a copy from another device. Above 0: the player is further here; below 0: further there. 0: undecided, and the
    /// number of changes decides.
    /// </summary>
    protected internal virtual int CompareProgress(string arrived) => 0;

    /// <summary>Writes the file and notifies the server. An empty text is ignored, so that it can't replace stored progress.</summary>
    protected virtual void SaveLocalData(string text)
    {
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

    /// <summary>Empty if nothing has been saved.</summary>
    protected virtual string ReadLocalData()
    {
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

    /// <summary>Replaces the model's data with the data in the text.</summary>
    protected virtual void UpdateDataCallBack(string text) { }

    protected virtual void SynServerTime(long serverTime) { }

    // The path is compared as well, because each user has a separate folder.
    protected bool IsSaved(string text) =>
        lastMD5 == MD5Utils.MD5(text) && _savedFile == FilePath;
}
