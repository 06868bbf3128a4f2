/*
 * Maps functions of the SDK to a pair: a test of whether the function is on, and an action for a
 * tap. IsOpen runs the test and ClickOf hands out the action without running it. The lambdas reach
 * the managers through the properties below the table, so building the table creates no manager;
 * that happens when a test or action runs.
 */
using static VyrSDK.SDKOpenFunction;

namespace VyrSDK;

internal static class OpenFunctions
{
    /// <summary>
    /// The action is null where a function has a state but nothing to run. The indexer form lets a
    /// repeated key silently replace the earlier row.
    /// </summary>
    private static readonly Dictionary<SDKOpenFunction, (Func<bool> IsOpen, Action? Click)> Rows = new()
    {
        [InstallVersion] = (() => App.IsInstallVersion(), null),
        [FirstStartVer] = (() => App.IsFirstStartVer(), null),
        [IsWifi] = (() => App.IsWifi(), null),
        [ShowMoreGameStatic] = (() => App.ShowMoreGameStatic(), null),
        [AdsVideo] = (() => Ads.IsCanShowVideo(), VyrSDKManager.ShowNoVideo),
        [DesignMode] = (() => App.GetDesignModeStatic() == 0, null),
        [ShowShare] = (() => User.IsShowShare_Override(), null),
        [ShowLogin] = (() => User.ShowLogin_Override(), () => User.LoginComStatic(AppUserManager.LogIn)),
        [ShowFeedback] = (() => User.IsShowFeedback(), () => User.ShowFeedback()),
        [GDPRUser] = (() => User.IsRequestLocationInEeaOrUnknownStatic(), () => User.ShowGDPRDialogStatic()),
        [ShowPolicy] = (() => Tools.IsShowPolicy(), () => Tools.GotoPrivacyPolicyStatic()),
        [ShowUserProtocol] = (() => Tools.IsShowPolicy(), () => Tools.GotoTermsServiceStatic()),
        [ShowRealName] = (() => Tools.IsShowRealNameRegistration(), null),
        [ShowContactInfo] = (() => Tools.IsShowContactInformation(), null),
        [VideoIsReady] = (() => Ads.isVideoReady(), null),
        [ShowEvaluate] = (() => User.IsShowEvaluate(), null),
        [ShowGameBanHao] = (() => Tools.GetGameBanHaoType() == 0, () => Tools.ShowGameBanHao()),
        [isSupportIap] = (() => Iap.IsSupportPayStatic(), null),
        [isNeedResotre] = (() => Iap.IsNeedResotreStatic(), () => Iap.StartRestoreStatic()),
        [ShowOppoGameCenter] = (() => Tools.CanShowOppoGameCenterStatic(), () => Tools.OpenOppoGameCenterStatic()),
        [DrawVideo] = (() => Ads.GetDrawVideoButtonStatusStatic() == 1, () => Ads.ShowDrawVideoStatic()),
        [PrivacyRecall] = (() => App.ShowPrivacyRecallStatic(), () => App.OpenPrivacyRecallActStatic()),
    };

    private static AdsManager Ads => AdsManager.Instance;
    private static AppInfoManager App => AppInfoManager.Instance;
    private static IapManager Iap => IapManager.Instance;
    private static AppUserManager User => AppUserManager.Instance;
    private static SDKToolManager Tools => SDKToolManager.Instance;

    /// <summary>
    /// A function without a row counts as closed, because &amp;&amp; then skips the call on the
    /// default row.
    /// </summary>
    public static bool IsOpen(SDKOpenFunction function) => Rows.TryGetValue(function, out var row) && row.IsOpen();

    /// <summary>
    /// Null means either no row or a row without an action, since the default tuple has a null
    /// Click.
    /// </summary>
    public static Action? ClickOf(SDKOpenFunction function) => Rows.GetValueOrDefault(function).Click;
}
