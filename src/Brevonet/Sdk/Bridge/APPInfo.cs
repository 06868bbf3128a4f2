using Brevonet;

namespace VyrSDK;

public static class APPInfo
{
    public static EReleasePlatform releasePlatform => EReleasePlatform.RPGoogle;

    /// <summary>Must be called first.</summary>
    public static void InitializeApp()
    {
        CLog.Log("InitAppInfo");
        ApplyReleaseSettings();
        VyrSDKManager.InitSDK();
        BrevonetHost.Init();
    }

    public static void ApplyReleaseSettings()
    {
        AppSetting.EPlatformType = releasePlatform;
        // Installed files are not encrypted.
        AppSetting.IsReleaseAB = false;
        CLog.Log("IsReleaseAB");
    }
}
