namespace VyrSDK.Iap;

/// <summary>A product that can be bought, as "ProductConfigs.xml" names it.</summary>
public sealed record ProductData
{
    /// <summary>The game's own key.</summary>
    public string GameKey = "";

    /// <summary>The store's id.</summary>
    public string productID = "";

    /// <inheritdoc cref="IapDefine"/>
    public string productType = "";

    /// <summary>The game that sells it, where an app holds several.</summary>
    public string GameName = "";
}
