namespace Brevonet;

/// <summary>Decides whether a new account takes over the progress on this device: only the first account does, once.</summary>
internal static class OfflineProgress
{
    /// <summary>
    /// An account counts as new until progress has been made with it. The server may hold copies from earlier uploads whose answers
    /// were lost.
    /// </summary>
    public static bool BelongsTo(ProgressSync sync, IReadOnlyDictionary<string, int> server)
    {
        var isMine = GlobalData.LoginUserID.Length == 0 ? GlobalData.IsSynLocalData == 0 : sync.IsSameAccount && sync.User != GlobalData.LoginUserID;
        if (!isMine)
            return false;

        var copies = UserDataPrefs.GetString(UserDataKey.BindingUserID) == sync.User ? UserDataPrefs.GetInt(UserDataKey.BindingUserID) : 0;
        if (!sync.IsNewPlayer && server.Values.Any(version => version > copies))
            return false;

        UserDataPrefs.SetString(UserDataKey.BindingUserID, sync.User);
        UserDataPrefs.SetInt(UserDataKey.BindingUserID, copies);
        return true;
    }

    /// <summary>Counts an upload of the offline progress.</summary>
    public static void CountCopy()
    {
        UserDataPrefs.SetInt(UserDataKey.BindingUserID, UserDataPrefs.GetInt(UserDataKey.BindingUserID) + 1);
        UserDataPrefs.OnSave();
    }

    public static void Bind()
    {
        GlobalData.IsSynLocalData = 1;
        UserDataPrefs.DeleteKey(UserDataKey.BindingUserID);
    }
}
