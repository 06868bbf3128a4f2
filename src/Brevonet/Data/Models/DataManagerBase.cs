namespace Brevonet;

/// <summary>
/// One kind of the player's progress. It turns itself into one text, which lies in an enciphered file of its own and, for synchronised models,
/// on the server too. Text that hasn't changed since the last save is not written again.
/// </summary>
public abstract class DataManagerBase
{
    private string _savedFile = "";

    /// <summary>Cleared: the file stays as it is, and <see cref="SaveLocalData"/> only uploads.</summary>
    public bool isSaveLocal { get; set; } = true;

    /// <summary>See <see cref="ModelRegister.AutoSyn"/>.</summary>
    public bool isAutoSyn { get; set; } = true;

    /// <summary>Digest of what the file holds.</summary>
    public string lastMD5 { get; private set; } = "";

    /// <summary>Cleared when the data could not be loaded. What is stored, here and on the server, is better than what the model holds now.</summary>
    internal bool IsLoaded { get; set; } = true;

    /// <summary>Set when no sound file was found: the player is new, or at best an older backup could be read.</summary>
    internal bool IsLost { get; private set; }

    /// <summary>Names the file and the server's entry.</summary>
    public virtual string DataKey => GetType().Name;

    /// <summary>
    /// Whether the player has changed something since the last save. What the game counts by itself, like the time played, is saved but not sent to the
    /// server: it must not make this copy newer than a level won on another device.
    /// </summary>
    protected virtual bool HasNews => true;

    private bool UsesServer => isAutoSyn && ILoginProcedure.IsUseServer;

    /// <summary>Loads the data, as a rule from <see cref="ReadLocalData"/>.</summary>
    public abstract void OnInit();

    /// <summary>Hands the data as text to <see cref="SaveLocalData"/>.</summary>
    public abstract void OnSave();

    public abstract void OnRelease();

    /// <summary>Takes the data from the file, or asks the server for them; then they come through <see cref="UpdateDataCallBack"/>.</summary>
    public virtual void UpdataData(bool fromServer)
    {
        if (fromServer && UsesServer && DataManagerPool.Instance.Server is { } server)
            server.Request(DataKey);
        else
            UpdateDataCallBack(ReadLocalData());
    }

    /// <summary>Writes the file. A text that could not be written is tried again at the next save.</summary>
    public bool WriteLocalFile(string text)
    {
        if (!LocalFileCrypt.SaveDataFile(DataKey, text, isAutoSyn))
            return false;

        lastMD5 = MD5Utils.MD5(text);
        _savedFile = LocalFileCrypt.DataFile(DataKey, isAutoSyn);
        return true;
    }

    /// <param name="serverTime">Milliseconds since 1970, UTC.</param>
    public void ApplyServerTime(long serverTime) => SynServerTime(serverTime);

    /// <summary>The last save has failed. The next one writes the text again, even if it hasn't changed.</summary>
    internal void ForgetSave()
    {
        (lastMD5, _savedFile) = ("", "");
        IsLost |= !File.Exists(LocalFileCrypt.DataFile(DataKey, isAutoSyn));
    }

    /// <summary>Another user's data take the place of the present ones.</summary>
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

    /// <summary>Whether a copy from the server can be taken without losing any of it. A newer version of the game may have written it in a way that this one can't read.</summary>
    protected internal virtual bool Fits(string arrived) => true;

    /// <summary>A newer copy is about to take the place of these data.</summary>
    /// <returns>The newer copy, with what mustn't get lost.</returns>
    protected internal virtual string TakeOver(string arrived) => arrived;

    /// <summary>A copy from the server is about to go, since these data are newer. What mustn't get lost with it is taken from it.</summary>
    protected internal virtual void Outlast(string arrived) { }

    /// <summary>
    /// The player's main progress, which changes whenever he plays. Other models that have changed on two devices come from the same one as this.
    /// </summary>
    protected internal virtual bool IsLeader => false;

    /// <summary>
    /// Above 0: the player has come further here than in a copy from another device, below 0: less far. 0: that can't be told from these data, so the
    /// number of changes decides.
    /// </summary>
    protected internal virtual int CompareProgress(string arrived) => 0;

    /// <summary>Writes the file and informs the server. No text is no progress: it doesn't replace what is stored.</summary>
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

        // Progress made without a login also counts as newer than the server's copy. What begins anew has to be known for that at the next start, too.
        if (isWritten && (HasNews || IsLost))
        {
            server.RaiseVersion(DataKey);
            IsLost = false;
        }
        if (UsesServer && (isUploadOnly || HasNews && !isLoginRunning))
            server.Upload(DataKey, text);
    }

    /// <summary>Empty when nothing has been saved.</summary>
    protected virtual string ReadLocalData()
    {
        try
        {
            var file = LocalFileCrypt.DataFile(DataKey, isAutoSyn);
            var text = LocalFileCrypt.ReadGameData(file);
            // A text that only lies in the backup still has to be written.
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

    /// <summary>Replaces the model's data by those of the text.</summary>
    protected virtual void UpdateDataCallBack(string text) { }

    protected virtual void SynServerTime(long serverTime) { }

    /// <summary>Compares the path, too, since each user has a folder of his own.</summary>
    protected bool IsSaved(string text) =>
        lastMD5 == MD5Utils.MD5(text) && _savedFile == LocalFileCrypt.DataFile(DataKey, isAutoSyn);
}
