/*
 * Decides when to ask for notifications and asks for them. The constructor picks the limits from
 * the online value, the last stored value or a fixed fallback, in that order. A request comes
 * either from PermissionMgr when it is due or from the player's own wish.
 */
using Brevonet;

namespace VyrSDK.Permission;

public sealed class NotificationPermissionRequest : PermissionRequestBase
{
    public NotificationPermissionRequest()
    {
        // Leaves isNeedRequestPermission false, so the request never comes due by itself.
        if (!IsDesignMode || SDKToolManager.Instance.IsAllowedUserNotificationStatic() != 0 || GlobalData.NoticeCount != 0)
            return;

        isNeedRequestPermission = true;
        var times = AppInfoManager.Instance.GetOnlineConfigParams("Notice_touchtime");
        if (times.Length > 0 && ParsingParams(times))
        {
            // Keeps the valid value for a later start at which the online one can't be parsed.
            GlobalData.NoticeTouchtime = Times;
            return;
        }
        // With "3" online and "3_90" stored, the stored 3 visits and 90 seconds apply.
        if (times.Length > 0 && GlobalData.NoticeTouchtime.Length > 0)
        {
            if (ParsingParams(GlobalData.NoticeTouchtime))
                return;
            // A stored value that can't be parsed is dropped, and the fallback below makes the
            // request due at the first visit.
            GlobalData.NoticeTouchtime = "";
        }
        (needOpenUICount, needGameTimes) = (1, 0);
    }

    public override int Priority => PermissionPriority.PushPriority;

    private static bool IsDesignMode => SDKExtension.IsOpen(SDKOpenFunction.DesignMode);

    public override bool CheckRequestCondition(int openUICount, float gameTimes) => isNeedRequestPermission && IsTime(openUICount, gameTimes);

    public override void RequestPermission()
    {
        // Marks the question as used. From now on ActivelyRequestPermission opens the app's
        // settings instead.
        GlobalData.NoticeCount = 1;
        SDKToolManager.Instance.ShowAllowedUserNotificationStatic();
    }

    public override void ActivelyRequestPermission()
    {
        if (!IsDesignMode)
        {
            CLog.SDKLog("审核开，不进行推送权限申请！！！！");
        }
        else if (GlobalData.NoticeCount != 0)
        {
            // The device asks only once. Later only its settings can change the answer.
            AppInfoManager.Instance.JumpToAppSetting();
        }
        else
        {
            CLog.SDKLog("系统申请还没有弹出，调用系统申请");
            RequestPermission();
        }
    }
}
