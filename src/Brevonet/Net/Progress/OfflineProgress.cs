namespace Brevonet;

/// <summary>Decides whether a new account gets the progress on this device: that made before anybody logged in goes to the first one, once.</summary>
internal static class OfflineProgress
{
    /// <summary>
    /// An account counts as new as long as nobody has played there. Earlier attempts may have left copies of the progress on the server, although
    /// their answers got lost.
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

    /// <summary>A copy leaves for the server.</summary>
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
