using Brevonet;
using Brevonet.Console;
using VyrSDK.Permission;

namespace Ternalis;

/// <summary>Calls the player back while the game is closed. The game itself never uses it.</summary>
public static class UserNotificationCreator
{
    private const int SecondsAhead = 10;

    public static void Init() => PermissionMgr.DefineRequestPermission(PermissionType.Push);

    /// <returns>When the notification would come, as the device's services write it.</returns>
    public static string CreateUserNotification()
    {
        NLogger.Log("LocalNotification CreateUserNotification");
        return TimeHelper.ToSDKNotificationData(0, 0, 0, SecondsAhead);
    }
}
