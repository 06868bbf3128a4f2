namespace Ternalis;

/// <summary>Products that the game treats in a way of their own, and what a row of <see cref="IapConfig"/> may say about any.</summary>
public static class IapConst
{
    public const string RemoveAds = "VEMORA.ads";

    /// <summary>The same at a lower price.</summary>
    public const string RemoveAdsReduced = "VEMORA.ads2";

    public const string DailyBundle = "VEMORA.limitedbundle";

    internal static readonly string[] AdsForADay = ["VEMORA.TemporaryRemoveADFull", "VEMORA.TemporaryRemoveADDiscount"];

    public enum IapProductType
    {
        /// <summary>Is bought once and stays.</summary>
        None,

        /// <summary>Can be bought again and again.</summary>
        comsumer,

        /// <summary>A subscription.</summary>
        nonComsumer,
    }

    public enum IapProductParam
    {
        None,
        removeAD,
    }
}
