/*
 * Fixes the build number in code; ShowAppBuildVersion copies it into AppSetting and logs it.
 */
using Brevonet;
using Diorama;

namespace CommonGameModule;

public static class AppBuildVersion
{
    public static string m_AppBuildTestApkVer => "2310091921";

    public static void ShowAppBuildVersion()
    {
        AppSetting.appBuildTestApkVer = m_AppBuildTestApkVer;
        Log.Info($"App打包版本：{m_AppBuildTestApkVer}");
    }
}
