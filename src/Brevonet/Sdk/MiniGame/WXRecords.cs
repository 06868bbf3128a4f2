/*
 * Plain records that carry the parameters of mini-game ads and the account's details. They hold no
 * logic.
 */
namespace VyrSDK;

public sealed class WXCreateBannerAdParam
{
    public string adUnitId = "";

    /// <summary>Seconds until the next ad.</summary>
    public int adIntervals;
    public int FixedHeight;
    public Style style;
}

/// <summary>
/// A struct, so assigning it copies all four numbers, and changing the copy leaves the banner's own
/// style as it was.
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

    /// <summary>Allows several instances at the same time.</summary>
    public bool multiton;
}

/// <summary>
/// Both parts are created with the record, so they can be read before anything is filled in.
/// </summary>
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

/// <summary>
/// The first member is 0, so envVersion reads develop until it is set.
/// </summary>
public enum WXEnvVersion
{
    develop,
    trial,
    release,
}
