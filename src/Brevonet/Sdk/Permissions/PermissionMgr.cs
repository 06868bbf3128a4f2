/*
 * Holds at most one request object for each permission type. DefineRequestPermission creates them,
 * and TryRequestPermission later finds those that are due and starts one. The player's own wish
 * goes through ActivelyRequestPermission, which skips the conditions on visits and time.
 */
using Brevonet;
using Diorama;

namespace VyrSDK.Permission;

/// <summary>Requests permissions one at a time, when the player returns to the home screen.</summary>
public static class PermissionMgr
{
    private const int Allowed = 1;

    private static readonly PerSession<OrderedDictionary<PermissionType, PermissionRequestBase>> Requests = new(() => []);

    /// <summary>
    /// Asks the device at each read, so a change in its settings is seen.
    /// </summary>
    public static bool IDFAPermission => AppInfoManager.Instance.GetATTrackStateStatic() == Allowed;

    public static bool UserNotificationPermission => SDKToolManager.Instance.IsAllowedUserNotificationStatic() == Allowed;

    /// <summary>
    /// The request's constructor reads its online values right here, so they must be available
    /// before this call. Later changes to them aren't seen.
    /// </summary>
    public static void DefineRequestPermission(PermissionType type)
    {
        // The first definition stays, with the limits it has read.
        if (Requests.Value.ContainsKey(type))
        {
            CLog.SDKLog($"权限申请错误---重复的权限申请=[{type}]");
            return;
        }
        PermissionRequestBase? request = type switch
        {
            PermissionType.Push => new NotificationPermissionRequest(),
            PermissionType.IDFA => new IdfaPermissionRequest(),
            _ => null,
        };
        // A type without a request class is ignored silently.
        if (request is not null)
            Requests.Value.Add(type, request);
    }

    public static void ActivelyRequestPermission(PermissionType type)
    {
        if (Requests.Value.TryGetValue(type, out var request))
            request.ActivelyRequestPermission();
        else
            CLog.SDKLog($"没有定义[{type}]权限");
    }

    internal static void TryRequestPermission(int openHomeUITimes, float gameTimes)
    {
        if (CLog.IsWritten(LogTAG.SDK))
            CLog.SDKLog($"IDFA:触发申请权限OpenHomeUITimes=[{openHomeUITimes}] GameTimes=[{gameTimes}]");
        if (Requests.Value.Count == 0)
            return;
        CLog.SDKLog("IDFA:寻找定义的权限");
        PermissionRequestBase[] due = [.. Requests.Value.Values.Where(request => request.CheckRequestCondition(openHomeUITimes, gameTimes))];
        // If both are due, tracking with 20 wins over notifications with 10, which must wait for a
        // later call. If none is due, MaxBy gives null and nothing happens.
        due.MaxBy(request => request.Priority)?.RequestPermission();
    }

    /// <summary>
    /// Afterwards each type can be defined again and reads its online values anew.
    /// </summary>
    internal static void ClearRequests() => Requests.Value.Clear();
}
