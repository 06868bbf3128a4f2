/*
 * Connects the framework's core to the SDK managers, so that the core can call HostServices
 * without knowing them. Most members pass straight on to a manager, which is looked up at each
 * call and created on first use. Kept text is the exception: it goes to the other platform's SDK
 * if there is one, and otherwise to the base class.
 */
using Brevonet;
using VyrSDK.Permission;

namespace VyrSDK;

/// <summary>Gives the framework's core what it asks of the device.</summary>
internal sealed class SDKHostServices : HostServices
{
    private const int SimplifiedChinese = 1;

    public override int DaysSinceFirstLaunch => Tools.GetDaysByFirstLaunch();

    public override bool IsDebugVersion => Tools.IsDebugVer;

    public override bool IsLogAllowed => Tools.IsSupportLogStatic();

    /// <summary>
    /// Judged by the system language, not by the device's location.
    /// </summary>
    public override bool IsChineseRegion => AppInfoManager.Instance.GetSystemLanguage() == SimplifiedChinese;

    public override bool IsVideoOpen => SDKExtension.IsOpen(SDKOpenFunction.AdsVideo);

    private static SDKToolManager Tools => SDKToolManager.Instance;
    private static ReportManager Reports => ReportManager.Instance;

    public override void InitSDK() => VyrSDKManager.InitSDK();

    public override void SetAdsGameName(string name) => AdsManager.Instance.GameName = name;

    /// <summary>
    /// Runs on entering the home screen; the permission request comes before the update dialog.
    /// </summary>
    public override void EnterHome(int visits, float seconds)
    {
        PermissionMgr.TryRequestPermission(visits, seconds);
        AppUserManager.Instance.ShowUpdateDalogStatic();
    }

    public override void ForgetRequests() => PermissionMgr.ClearRequests();

    public override void ShowSaveError() => Tools.ShowToast(BrevonetLang.Get(GFLangKey.SaveDataError));

    /// <summary>
    /// Must choose the store by the same test as KeepText, or text would be read from a place it
    /// was never written to. An unknown key gives an empty string on another platform.
    /// </summary>
    public override string ReadKeptText(string key) =>
        VyrSDKManager.Instance.OtherPlatformSdk is { } other ? other.WebGlGetStringSync(key, "") : base.ReadKeptText(key);

    public override void KeepText(string key, string text)
    {
        // ISDK's own WebGlSetStringSync discards the text, so a platform has to override it and
        // WebGlGetStringSync for anything to be kept.
        if (VyrSDKManager.Instance.OtherPlatformSdk is { } other)
            other.WebGlSetStringSync(key, text);
        else
            base.KeepText(key, text);
    }

    public override void ReportClientError(int id, string message) => Reports.Reportclient_error(id, message);

    public override void ReportSaveUserData(string info) => Reports.ReportSaveUserData(info);

    public override void ReportLoginUserIDChange(string previous, string next) => Reports.ReportLoginUserIDChange(previous, next);

    public override void ReportLogOpen() => Reports.ReportGMLogOpen();
}
