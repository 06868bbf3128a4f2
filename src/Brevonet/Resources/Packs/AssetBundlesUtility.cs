using Brevonet;

// The name stands beside Brevonet's own utilities.
namespace AssetBundles;

public static class Utility
{
    /// <summary>Seconds of game time that a pack stays after the last one who used it.</summary>
    public static int AssetUnloadinterval { get; set; } = 60;

    public static string GetPlatformName() => AppSetting.PlatformName;
}
