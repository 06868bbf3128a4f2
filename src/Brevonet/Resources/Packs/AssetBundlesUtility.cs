using Brevonet;

// A separate namespace, beside Brevonet's own utilities.
namespace AssetBundles;

public static class Utility
{
    public static int AssetUnloadinterval { get; set; } = 60; // seconds of game time between a pack's last use and its unloading

    public static string GetPlatformName() => AppSetting.PlatformName;
}
