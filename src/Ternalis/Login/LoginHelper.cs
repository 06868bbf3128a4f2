/*
 * Supplies the facts about the device and the app that a login uses, most of them asked from
 * AppInfoManager anew at each call. The app version is the exception: it is kept here and can be
 * replaced by SetAppVersion. LoginExt copies these values into its fields once, when it is
 * created.
 */
using Brevonet;
using Diorama;
using VyrSDK;

namespace CommonGameModule.Login;

public static class LoginHelper
{
    private static readonly PerSession<string> AppVersion = new(() => "1.15.0");

    private static AppInfoManager Info => AppInfoManager.Instance;

    public static string GetVersionName() => Info.GetVersionName() ?? "";
    public static string GetDeviceModel() => "";
    public static string GetCountry() => Info.GetOsCountryCode();

    public static OSType GetOSType() => OSType.Android; // the servers know no other system

    public static string GetAppChannel() => Info.GetAppChannel();
    public static string GetPackageName() => Info.GetPackageName() ?? "";
    public static string GetPlatform() => "";

    /// <summary>
    /// Null or empty text changes nothing, so the earlier version stays, at first 1.15.0.
    /// </summary>
    public static void SetAppVersion(string version)
    {
        if (!string.IsNullOrEmpty(version))
            AppVersion.Value = version;
    }

    public static string GetAppVersion() => AppVersion.Value;
    public static string GetOperatingSystem() => Device.OsText;
    public static string GetDeviceID() => Info.GetDeviceId() ?? "";
    public static string GetNetType() => SDKToolManager.Instance.GetNetworkTypeStatic() ?? "";

    public static LoginUserData Tourist() => new() { type = LoginProcedureBase.TouristType, userId = Info.GetDeviceId() }; // a guest
}

/// <summary>
/// Later changes of the network don't reach an existing object. The fields appver and nickName stay
/// null until its creator sets them.
/// </summary>
public sealed class LoginExt
{
    public string? os = LoginHelper.GetOperatingSystem();
    public string? network = LoginHelper.GetNetType();
    public string? device = LoginHelper.GetDeviceID();
    public string? appver;
    public string? deviceModel = LoginHelper.GetDeviceModel();
    public string? nickName;
    public string? platform = LoginHelper.GetPlatform();
    public string? channel = LoginHelper.GetAppChannel();
    public string? country = LoginHelper.GetCountry();
}
