using Brevonet;

namespace VyrSDK;

/// <summary>What the build is made for.</summary>
public static class APPInfo
{
    public static EReleasePlatform releasePlatform => EReleasePlatform.RPGoogle;

    /// <summary>Call it first of all.</summary>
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
        // What lies beside the program is plain.
        AppSetting.IsReleaseAB = false;
        CLog.Log("IsReleaseAB");
    }
}
