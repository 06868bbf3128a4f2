namespace VyrSDK.Iap;

/// <summary>The product types in the product table.</summary>
public static class IapDefine
{
    /// <summary>Can be bought repeatedly.</summary>
    public const string Consumable = "1";

    /// <summary>Can be bought once and is kept.</summary>
    public const string NoConsumable = "0";

#pragma warning disable IDE1006 // The name is fixed.
    public const string subscription = "2";
#pragma warning restore IDE1006
}
