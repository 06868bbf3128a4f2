/*
 * Creates and cancels notifications and reads the data of the one that opened the app.
 * CreateNotify and ClearNotify wrap the calls through Native, which take JSON and an id. The
 * methods ending in Static go through Elsewhere; their _Override versions first ask for the
 * permission and create nothing without it. Only CheckAllowedUserNotification makes the request
 * for that permission.
 */
using Brevonet;

namespace VyrSDK;

// Notifications for players while the game is closed. The last methods are only available in the SDK of another platform.
public sealed partial class SDKToolManager
{
    public void GameShowDelayNotify(string jsonStr) => Native.Tell("gameShowDelayNotify", jsonStr);
    public void GameClearLocalNotify(string notifyId) => Native.Tell("gameClearLocalNotify", notifyId);
    public bool GameGetNotificationOpenState() => Native.Ask<bool>("gameGetNotificationOpenState");

    /// <summary>
    /// ClearNotify needs an id, so a caller that may cancel the notification later should set
    /// notifyId and keep it.
    /// </summary>
    public void CreateNotify(NotifyData notifyData) => GameShowDelayNotify(Json.Instance.ToJson(notifyData));

    public void ClearNotify(string NotifyId) => GameClearLocalNotify(NotifyId);

    public NotifyParams GetNotifyParams()
    {
        // The three values are fields of the intent's text, read anew on each call.
        var payload = Util.DataParse(GetGlobeIntent());
        return new(payload["CM_TYPE"], payload["CM_ACTION"], payload["CM_DATAFIELD"]);
    }

    public int IsAllowedUserNotificationStatic() => Elsewhere.Ask<int>("isAllowedUserNotificationStatic"); // 0: not allowed
    public void ShowAllowedUserNotificationStatic() => Elsewhere.Tell("showAllowedUserNotificationStatic");
    public void CancelUserNotificationInfoStatic() => Elsewhere.Tell("cancelUserNotificationInfoStatic");
    public void CreateUserNotificationInfoStatic(string title, string content, string dateStr, int type) =>
        Elsewhere.Tell("createUserNotificationInfoStatic", title, content, dateStr, type);
    public void CreateBadgeNumberNotificationInfoStatic(string dateStr) => Elsewhere.Tell("createBadgeNumberNotificationInfoStatic", dateStr);

    public void CreateUserNotificationInfoStatic_Override(string title, string content, string dateStr, int type)
    {
        // Without permission this ends silently, and the caller isn't told that nothing was
        // created.
        if (IsAllowedUserNotificationStatic() != 0)
            CreateUserNotificationInfoStatic(title, content, dateStr, type);
    }

    public void CreateBadgeNumberNotificationInfoStatic_Override(string dateStr)
    {
        if (IsAllowedUserNotificationStatic() != 0)
            CreateBadgeNumberNotificationInfoStatic(dateStr);
    }

    public void CheckAllowedUserNotification()
    {
        var state = IsAllowedUserNotificationStatic();
        CLog.SDKLog($"检查APP是否拥有消息权限结果={state}");
        // Players who already gave permission aren't asked again. The request below isn't awaited,
        // so its outcome has to be read later with IsAllowedUserNotificationStatic.
        if (state != 0)
            return;
        CLog.SDKLog("请求开启通知权限");
        ShowAllowedUserNotificationStatic();
    }
}
