namespace VyrSDK.Iap;

/// <summary>The product types in the product table.</summary>
public static class IapDefine
{
    public const string Consumable = "1"; // can be bought repeatedly
    public const string NoConsumable = "0"; // can be bought once and is kept

#pragma warning disable IDE1006 // The name is fixed.
    public const string subscription = "2";
#pragma warning restore IDE1006
}
