namespace VyrSDK.Iap;

/// <summary>A product that the player owns.</summary>
public sealed class Commodity
{
    public string GameKey = "";

    /// <inheritdoc cref="IapDefine"/>
    public string productType = "";

    /// <summary>2 for what was bought once, 1 for a running subscription.</summary>
    public int state;

    /// <summary>When a subscription ends, as the store writes it.</summary>
    public string dataTime = "";
}
