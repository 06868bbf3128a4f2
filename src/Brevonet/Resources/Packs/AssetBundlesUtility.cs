using Brevonet;

// A separate namespace, beside Brevonet's own utilities.
namespace AssetBundles;

public static class Utility
{
    /// <summary>Seconds of game time between the last use of a pack and its unloading.</summary>
    public static int AssetUnloadinterval { get; set; } = 60;

    public static string GetPlatformName() => AppSetting.PlatformName;
}
