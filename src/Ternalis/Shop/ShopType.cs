namespace Ternalis;

/// <summary>Kinds of rows in <see cref="ShopMessageConfig"/>.</summary>
public enum ShopType
{
    None,
    DailyBundle,
    FreeCoins,
    Bundle,
    Coins,
    NoAds,
    VideoCoins,

    /// <summary>Sold in a window of its own, not in the shop.</summary>
    Offer,
    NoAdsForADay,
}
