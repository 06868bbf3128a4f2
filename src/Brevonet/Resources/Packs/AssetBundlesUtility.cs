using Brevonet;

// The name stands beside Brevonet's own utilities.
namespace AssetBundles;

public static class Utility
{
    /// <summary>Seconds of game time from the last user of a pack to its unloading.</summary>
    public static int AssetUnloadinterval { get; set; } = 60;

    public static string GetPlatformName() => AppSetting.PlatformName;
}
