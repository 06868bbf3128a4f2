namespace VyrSDK;

/// <summary>Services that all games share, by their names in the list of domains.</summary>
public enum XYXSDKBiz
{
    adscfg,
    Event,
    remotecfg,
    pay,
    rn,
    feedback,
    codeman,
    bestword,
    bvcfg,
    datatrack,
    announcement,
    utils,
    utils4,
    adsreport,
}
