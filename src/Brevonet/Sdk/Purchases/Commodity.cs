namespace VyrSDK.Iap;

/// <summary>A product that the player owns.</summary>
public sealed class Commodity
{
    public string GameKey = "";

    /// <inheritdoc cref="IapDefine"/>
    public string productType = "";

    /// <summary>2 for a one-time purchase, 1 for an active subscription.</summary>
    public int state;

    /// <summary>The end of a subscription, in the store's format.</summary>
    public string dataTime = "";
}
