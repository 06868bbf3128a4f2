/*
 * Decides when to ask for the tracking permission and asks for it. The constructor settles whether
 * a request is needed and reads its limits; PermissionMgr then checks the condition and calls
 * RequestPermission.
 */
using Brevonet;

namespace VyrSDK.Permission;

public sealed class IdfaPermissionRequest : PermissionRequestBase
{
    private const int NotAsked = -1;

    public IdfaPermissionRequest()
    {
        // Outside design mode the request is needed with the inherited limits of 2 visits and 60
        // seconds, and no online value is read.
        if (!IsDesignMode)
        {
            isNeedRequestPermission = true;
            return;
        }
        var times = AppInfoManager.Instance.GetOnlineConfigParams("IDFA_touchtime");
        // A missing or malformed online value means no request at all.
        isNeedRequestPermission = times.Length > 0 && ParsingParams(times);
        if (isNeedRequestPermission)
            GlobalData.IDFATouchtime = Times;
    }

    public override int Priority => PermissionPriority.IDFAPriority;

    private static bool IsDesignMode => SDKExtension.IsOpen(SDKOpenFunction.DesignMode);

    public override bool CheckRequestCondition(int openUICount, float gameTimes)
    {
        CLog.SDKLog($"IDFA:触发检查权限OpenHomeUITimes=[{openUICount}] GameTimes=[{gameTimes}] isNeedRequestPermission=[{isNeedRequestPermission}]");
        if (!isNeedRequestPermission)
            return false;
        // Outside design mode the device's state isn't read. It counts as not asked, so the limits
        // alone decide.
        var state = IsDesignMode ? AppInfoManager.Instance.GetATTrackStateStatic() : NotAsked;
        CLog.SDKLog($"IDFA:当前IDFA的状态{state}");
        CLog.SDKLog($"IDFA:needOpenUICount={needOpenUICount} OpenUICount={openUICount} needGameTimes={needGameTimes} GameTimes={gameTimes} ");
        return state == NotAsked && IsTime(openUICount, gameTimes);
    }

    public override void RequestPermission()
    {
        CLog.SDKLog("IDFA:申请IDFA权限");
        AppInfoManager.Instance.ShowAllowedUserATTrackStatic();
    }
}
