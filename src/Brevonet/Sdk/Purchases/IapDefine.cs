namespace VyrSDK.Iap;

/// <summary>The types of a product, as the table writes them.</summary>
public static class IapDefine
{
    /// <summary>Can be bought again and again.</summary>
    public const string Consumable = "1";

    /// <summary>Is bought once and stays.</summary>
    public const string NoConsumable = "0";

#pragma warning disable IDE1006 // The name is fixed.
    public const string subscription = "2";
#pragma warning restore IDE1006
}
