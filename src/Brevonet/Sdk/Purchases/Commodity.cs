namespace VyrSDK.Iap;

/// <summary>A product that the player owns.</summary>
public sealed class Commodity
{
    public string GameKey = "";
    public string productType = ""; // see IapDefine
    public int state; // 2: bought once; 1: an active subscription
    public string dataTime = ""; // the end of a subscription, in the store's format
}
