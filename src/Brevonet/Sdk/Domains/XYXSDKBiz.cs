namespace VyrSDK;

/// <summary>Services shared by all games, named as in the list of domains.</summary>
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
