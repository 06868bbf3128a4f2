namespace Brevonet;

/// <summary>Decides whether a new account gets the progress on this device: that made before anybody logged in goes to the first one, once.</summary>
internal static class OfflineProgress
{
    /// <summary>
    /// An account counts as new as long as nobody has played there. Earlier attempts may have left copies of the progress on the server, although
    /// their answers got lost: one copy each.
    /// </summary>
    public static bool BelongsTo(ProgressSync sync, IReadOnlyDictionary<string, int> server)
    {
        var isMine = GlobalData.LoginUserID.Length == 0 ? GlobalData.IsSynLocalData == 0 : sync.IsSameAccount && sync.User != GlobalData.LoginUserID;
        if (!isMine)
            return false;

        var attempts = UserDataPrefs.GetString(UserDataKey.BindingUserID) == sync.User ? UserDataPrefs.GetInt(UserDataKey.BindingUserID) : 0;
        if (!sync.IsNewPlayer && server.Values.Any(version => version > attempts))
            return false;

        UserDataPrefs.SetString(UserDataKey.BindingUserID, sync.User);
        UserDataPrefs.SetInt(UserDataKey.BindingUserID, attempts + 1);
        UserDataPrefs.OnSave();
        return true;
    }

    public static void Bind()
    {
        GlobalData.IsSynLocalData = 1;
        UserDataPrefs.DeleteKey(UserDataKey.BindingUserID);
    }
}
