namespace Ternalis;

public static class IapConst
{
    public const string RemoveAds = "VEMORA.ads";
    public const string RemoveAdsReduced = "VEMORA.ads2"; // the same product at a reduced price
    public const string DailyBundle = "VEMORA.limitedbundle";

    internal static readonly string[] AdsForADay = ["VEMORA.TemporaryRemoveADFull", "VEMORA.TemporaryRemoveADDiscount"];

    public enum IapProductType
    {
        None, // a one-time purchase
        comsumer, // can be bought repeatedly
        nonComsumer, // a subscription
    }

    public enum IapProductParam
    {
        None,
        removeAD,
    }
}
