/*
 * Plain data exchanged with the mini-game SDK: the ad parameters go into the Create methods of
 * WXSdkHandler, and WXAccountInfo comes back from GetAccountInfoSync. Nothing here checks its
 * values.
 */
namespace VyrSDK;

public sealed class WXCreateBannerAdParam
{
    public string adUnitId = "";
    public int adIntervals; // seconds until the next ad
    public int FixedHeight;
    public Style style;
}

/// <summary>
/// A struct, so a banner starts with zeros and holds its own copy; changing the source later has no
/// effect on it.
/// </summary>
public struct Style
{
    public int left;
    public int top;
    public int width;
    public int height;
}

public sealed class WXCreateInterstitialAdParam
{
    public string adUnitId = "";
}

public sealed class WXCreateRewardedVideoAdParam
{
    public string adUnitId = "";
    public bool multiton; // allows several instances at the same time
}

public sealed class WXAccountInfo
{
    public MiniProgram miniProgram = new();
    public Plugin plugin = new();
}

public sealed class MiniProgram
{
    public string appId = "";
    public WXEnvVersion envVersion;
    public string version = "";
}

public sealed class Plugin
{
    public string appId = "";
    public string version = "";
}

public enum WXEnvVersion
{
    develop,
    trial,
    release,
}
