using Brevonet;
using Brevonet.Console;
using VyrSDK.Permission;

namespace Ternalis;

/// <summary>Schedules a notification that invites the player back while the game is closed. Not used by the game itself.</summary>
public static class UserNotificationCreator
{
    private const int SecondsAhead = 10;

    public static void Init() => PermissionMgr.DefineRequestPermission(PermissionType.Push);

    public static string CreateUserNotification() // returns its time, in the format of the device's services
    {
        NLogger.Log("LocalNotification CreateUserNotification");
        return TimeHelper.ToSDKNotificationData(0, 0, 0, SecondsAhead);
    }
}
