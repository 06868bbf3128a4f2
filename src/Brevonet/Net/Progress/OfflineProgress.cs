namespace Brevonet;

/// <summary>Decides whether a new account takes over the progress on this device: only the first account does, once.</summary>
internal static class OfflineProgress
{
    public static bool BelongsTo(ProgressSync sync, IReadOnlyDictionary<string, int> server)
    {
        var isMine = GlobalData.LoginUserID.Length == 0 ? GlobalData.IsSynLocalData == 0 : sync.IsSameAccount && sync.User != GlobalData.LoginUserID;
        if (!isMine)
            return false;

        var copies = UserDataPrefs.GetString(UserDataKey.BindingUserID) == sync.User ? UserDataPrefs.GetInt(UserDataKey.BindingUserID) : 0;
        // An account is new until progress has been made with it. The server may hold copies from uploads whose answers were lost.
        if (!sync.IsNewPlayer && server.Values.Any(version => version > copies))
            return false;

        UserDataPrefs.SetString(UserDataKey.BindingUserID, sync.User);
        UserDataPrefs.SetInt(UserDataKey.BindingUserID, copies);
        return true;
    }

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
