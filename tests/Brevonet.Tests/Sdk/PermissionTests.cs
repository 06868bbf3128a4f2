/*
 * Checks which permission is requested on entering the home screen, and how the IDFA state follows
 * from the permission and the saved reward flag. UseHost selects another platform and installs
 * Host, which reads its settings from Parameters, reports a fixed tracking state and notes each
 * request in _asked. Parameters is filled before InitSDK is called.
 */
using Diorama;
using VyrSDK;
using VyrSDK.IDFA;
using VyrSDK.Permission;

namespace Brevonet.Tests.Sdk;

public sealed class PermissionTests
{
    private readonly List<string> _asked = [];

    // The game's condition consists of visits to the home screen and seconds.
    [Theory]
    [InlineData("3_90", 3, 90, "tracking")]
    [InlineData("3_90", 2, 90, "notices")]
    [InlineData("a_90", 9, 900, "notices")]
    public void One_permission_is_asked_for_when_its_time_has_come(string times, int visits, float seconds, string asked)
    {
        using var game = new TestGame();
        UseHost(-1);
        AndroidClass.Answer("getDesignModeStatic", () => 0);
        // "3_90" needs the third visit and 90 seconds, so two visits still lead to the notices.
        // "a_90" has no readable count, and even 9 visits and 900 seconds don't bring up tracking.
        Parameters["IDFA_touchtime"] = times;
        PermissionMgr.DefineRequestPermission(PermissionType.Push);
        PermissionMgr.DefineRequestPermission(PermissionType.IDFA);
        VyrSDKManager.InitSDK();
        // Makes all visits but the last, which follows once the time has passed: for 3 visits the
        // loop runs twice.
        for (var i = 1; i < visits; i++)
            GameFrameEntry.EnterHomeUI();
        // Drops requests made by the earlier visits, so that the assertion sees those from here
        // on.
        _asked.Clear();
        App.Advance(seconds, frame: 1);
        GameFrameEntry.EnterHomeUI();
        Assert.Equal([asked], _asked);
    }

    // A permission is refused (0), allowed (1) or impossible (2).
    [Theory]
    [InlineData(2, true, IDFAEnterState.NoIDFA)]
    [InlineData(1, false, IDFAEnterState.NoReceiveAward)]
    [InlineData(0, false, IDFAEnterState.NoOpenIDFA)]
    [InlineData(0, true, IDFAEnterState.ReceiveAward)]
    public void A_reward_once_taken_stays_taken(int permission, bool isTaken, IDFAEnterState state)
    {
        using var game = new TestGame();
        UseHost(permission);
        // The flag must be set before the refresh that reads it. It tells the two cases of
        // permission 0 apart, while permission 2 gives NoIDFA even with the reward taken.
        GlobalData.IDFAReceiveAward = isTaken ? 1 : 0;
        IDFAHelper.RefreshIDFAEnterState();
        Assert.Equal(state, IDFAHelper.state);
    }

    private Dictionary<string, string> Parameters { get; } = [];

    private void UseHost(int tracking)
    {
        AppSetting.EPlatformType = EReleasePlatform.RPWebGL_DY;
        VyrSDKManager.Instance.OtherPlatformSdk = new Host(this, tracking);
    }

    private sealed class Host(PermissionTests test, int tracking) : ISDK
    {
        public override string GetOnlineConfigParams(string param) => test.Parameters.GetValueOrDefault(param, "");
        public override int GetATTrackStateStatic() => tracking;
        public override void ShowAllowedUserATTrackStatic() => test._asked.Add("tracking");
        public override void ShowAllowedUserNotificationStatic() => test._asked.Add("notices");
    }
}
