namespace Ternalis;

/// <summary>Products that need special handling, and values in <see cref="IapConfig"/>.</summary>
public static class IapConst
{
    public const string RemoveAds = "VEMORA.ads";

    /// <summary>The same product at a reduced price.</summary>
    public const string RemoveAdsReduced = "VEMORA.ads2";

    public const string DailyBundle = "VEMORA.limitedbundle";

    internal static readonly string[] AdsForADay = ["VEMORA.TemporaryRemoveADFull", "VEMORA.TemporaryRemoveADDiscount"];

    public enum IapProductType
    {
        /// <summary>A one-time purchase.</summary>
        None,

        /// <summary>Can be bought repeatedly.</summary>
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
