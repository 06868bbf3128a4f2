/*
 * Keeps the player's variables in a dictionary that OnInit fills from the file. Before that,
 * getters return the fallback and setters do nothing. Each change is noted with SoonSaved, which
 * later calls OnSave to write the whole dictionary at once. If the file could not be read but
 * still exists, saving is locked and changes last only for the session.
 */
using Diorama;
using Diorama.Storage;
using VyrSDK;

namespace Brevonet;

/// <summary>The player's settings and flags by key. They are kept in memory and written to one plain JSON file soon after a change.</summary>
public static class UserDataPrefs
{
    private const int ClientError = 1001;

    private static readonly PerSession<Store?> Now = new(() => null);

    private static string FilePath => GamePath.Instance.UserDataPath + GameConst.UserDataFileName;

    internal static bool IsLocked => Now.Value is { IsLocked: true }; // the file can't be read, but may be intact

    /// <summary>Nothing can be stored before this.</summary>
    public static void OnInit()
    {
        if (Now.Value is not null)
        {
            CLog.DefaultLog("UserDataPrefs已经初始化");
            return;
        }

        var store = Now.Value = new Store();
        // Checked before reading, because reading moves a damaged file aside and it would then be
        // reported as missing.
        var isThere = Files.Exists(FilePath);
        if (StoredRecord<UserData>.Read(FilePath, FileManager.Decode) is not { } data)
        {
            // A damaged file has been moved aside, so a file that still exists may be intact.
            store.IsLocked = Files.Exists(FilePath);
            ReportManager.Instance.Reportclient_error(ClientError, isThere ? "数据解析失败" : "文件不存在");
            return;
        }

        // Entries without a key are dropped, and of two with the same key the later one wins.
        foreach (var variable in data.UserDataList ?? [])
            if (!string.IsNullOrEmpty(variable.Key))
                store.Variables[variable.Key] = variable;
        store.LastUser = GlobalData.LoginUserID;
    }

    public static void OnSave()
    {
        if (Now.Value is not { IsLocked: false } store)
            return;

        var text = Json.Instance.ToJson(new UserData { UserDataList = [.. store.Variables.Values] });
        // SoonSaved also runs after a setter stored an equal value, so the digest prevents a
        // needless write. It starts empty, so the first save of a session is written.
        var digest = MD5Utils.MD5(text);
        if (digest == store.LastSaveMD5)
        {
            CLog.Log("UserData数据没有发生变化，不存储");
            return;
        }

        if (!FileManager.Instance.SaveFile(FilePath, text, true))
            return;
        // Set only after a successful write, so that the next save tries the same text again after
        // a failure.
        store.LastSaveMD5 = digest;
        if (store.LastUser != GlobalData.LoginUserID)
        {
            // The old backup could restore another player's progress.
            Files.RenewBackup(FilePath);
            store.LastUser = GlobalData.LoginUserID;
        }
        ReportManager.Instance.ReportSaveUserData(DescribeUser(store));
    }

    /// <summary>
    /// The fallback applies only if the key is absent. After SetString("Day", "x") alone,
    /// GetInt("Day", 5) returns 0, as the entry exists with its integer unset. GetString differs:
    /// it also falls back when the entry has no text.
    /// </summary>
    public static int GetInt(string key, int other = 0) => Find(key)?.IntVar ?? other;

    public static float GetFloat(string key, float other = 0) => Find(key)?.FloatVar ?? other;

    public static string GetString(string key, string other = "") => Find(key)?.StrVar ?? other;

    public static void SetInt(string key, int value)
    {
        if (FindOrAdd(key) is { } variable)
            variable.IntVar = value;
    }

    public static void SetFloat(string key, float value)
    {
        // JSON has no number for NaN or infinity. The check comes before FindOrAdd, so a rejected
        // value creates no entry and triggers no save.
        if (!float.IsFinite(value))
            CLog.Warning($"'{key}' stays as it is: {value} can't be stored.");
        else if (FindOrAdd(key) is { } variable)
            variable.FloatVar = value;
    }

    /// <summary>
    /// Null is ignored and doesn't clear the text; DeleteKey removes an entry, together with its
    /// integer and float.
    /// </summary>
    public static void SetString(string key, string? value)
    {
        if (value is not null && FindOrAdd(key) is { } variable)
            variable.StrVar = value;
    }

    public static bool HasKey(string key) => Find(key) is not null;

    public static void DeleteKey(string key)
    {
        if (Now.Value is { } store && store.Variables.Remove(key))
            store.Changes.Note();
    }

    public static void DeleteAll()
    {
        Now.Value?.Variables.Clear();
        Now.Value?.Changes.Note();
    }

    private static UserVariable? Find(string key) => Now.Value?.Variables.GetValueOrDefault(key);

    private static UserVariable? FindOrAdd(string key)
    {
        if (Now.Value is not { } store || string.IsNullOrEmpty(key))
            return null;
        if (!store.Variables.TryGetValue(key, out var variable))
            store.Variables.Add(key, variable = new UserVariable { Key = key });
        // Noted before the caller assigns the value, which works because SoonSaved saves in a
        // later frame.
        store.Changes.Note();
        return variable;
    }

    private static string DescribeUser(Store store) =>
        !store.Variables.TryGetValue(UserDataKey.LoginUserID, out var user) ? "空"
        : string.IsNullOrEmpty(user.StrVar) ? "userId空"
        : user.StrVar;

    private sealed class Store
    {
        public Dictionary<string, UserVariable> Variables { get; } = [];

        public bool IsLocked { get; set; }

        /// <summary>
        /// Five saves in quick succession go out without delay and move the busy time about 5
        /// seconds ahead; the sixth then waits about 5 - 4 = 1 second.
        /// </summary>
        public SoonSaved Changes { get; } = new(OnSave, interval: 1);

        public string LastSaveMD5 { get; set; } = ""; // of the last text written in this session
        public string LastUser { get; set; } = ""; // the user at the last save
    }
}
