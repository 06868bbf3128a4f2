/*
 * Works out from the tracking permission and the saved flags which step of the reward the player
 * has reached. UpdateIDFAState computes the state, RefreshIDFAEnterState also decides whether the
 * entry is shown, and IDFAEntryView calls the internal methods for clicks and repeated checks. The
 * state is kept per session, while GlobalData holds what it is derived from.
 */
using Brevonet;
using Diorama;

namespace VyrSDK.IDFA;

/// <summary>The ad tracking permission and its reward.</summary>
public static class IDFAHelper
{
    private const int Allowed = 1;
    private const int Impossible = 2;
    private const int NotAsked = -1;

    private static readonly PerSession<IDFAEnterState> State = new(() => IDFAEnterState.NoIDFA);
    private static readonly PerSession<bool> IsOpen = new(() => false);

    public static IDFAEnterState state { get => State.Value; private set => State.Value = value; }

    public static bool isEnterOpen { get => IsOpen.Value; private set => IsOpen.Value = value; } // whether to show the entry

    public static bool RefreshIDFAEnterState() => isEnterOpen = Refresh();

    public static void ClickIDFAEnterBtn() => ReportIDFAStep("Show");

    private static bool Refresh()
    {
        var isOffered = AppInfoManager.Instance.GetOnlineConfigParams($"IDFA_Game_{AppSetting.MineGameName}") == "1";
        // Runs before the checks, so the state is current even if the entry stays hidden.
        UpdateIDFAState();
        if (!isOffered)
        {
            CLog.SDKLog("IDFA:在线参数配置错误");
            return false;
        }
        if (!SDKExtension.IsOpen(SDKOpenFunction.DesignMode))
        {
            CLog.SDKLog("IDFA:审核状态，不开启入口");
            return false;
        }
        CLog.SDKLog($"IDFA:iDFAState={state}");
        // Without the permission on this device, or with the reward already taken, there is
        // nothing to offer.
        return state is IDFAEnterState.NoOpenIDFA or IDFAEnterState.NoReceiveAward;
    }

    internal static IDFAEnterState UpdateIDFAState()
    {
        var permission = AppInfoManager.Instance.GetATTrackStateStatic();
        // Returns before the saved flags are read, so even a received reward shows as NoIDFA here.
        if (permission == Impossible)
            return state = IDFAEnterState.NoIDFA;

        if (permission == Allowed)
        {
            ReportIDFAStep("Open");
            GlobalData.IDFAIsOpen = 1;
        }
        else if (GlobalData.IDFAIsOpen == 1)
        {
            ReportIDFAStep("Close");
            GlobalData.IDFAIsOpen = 0;
        }
        // The player keeps the reward after withdrawing the permission.
        return state = GlobalData.IDFAReceiveAward == 1 ? IDFAEnterState.ReceiveAward
            : permission == Allowed ? IDFAEnterState.NoReceiveAward
            : IDFAEnterState.NoOpenIDFA;
    }

    internal static void ClickOpenIDFA()
    {
        if (state != IDFAEnterState.NoOpenIDFA)
            return;
        ReportIDFAStep("Click");
        // The system's question can be shown only while the player hasn't decided; afterwards the
        // choice is changed in the preferences.
        if (AppInfoManager.Instance.GetATTrackStateStatic() == NotAsked)
            AppInfoManager.Instance.ShowAllowedUserATTrackStatic();
        else
            AppInfoManager.Instance.ShowPreferences();
    }

    internal static void MarkIDFAAwardReceived()
    {
        // IDFAEntryView calls this before it raises the reward callback, so the reward is saved as
        // taken before it is given.
        GlobalData.IDFAReceiveAward = 1;
        UserDataPrefs.OnSave();
        state = IDFAEnterState.ReceiveAward;
    }

    internal static void ConfirmIDFAOpened()
    {
        if (state == IDFAEnterState.NoReceiveAward)
            GlobalData.IDFAIsOpen = 1;
    }

    private static void ReportIDFAStep(string step) => ReportManager.Instance.OnEventOnlyOnce("IDFAreward", $"{step}_{AppSetting.MineGameName}");
}
