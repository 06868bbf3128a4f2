namespace VyrSDK.Iap;

/// <summary>A product from "ProductConfigs.xml".</summary>
public sealed record ProductData
{
    /// <summary>The game's own key.</summary>
    public string GameKey = "";

    /// <summary>The store's id.</summary>
    public string productID = "";

    /// <inheritdoc cref="IapDefine"/>
    public string productType = "";

    /// <summary>The game that sells the product, if the app has several.</summary>
    public string GameName = "";
}
