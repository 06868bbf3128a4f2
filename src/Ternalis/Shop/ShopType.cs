namespace Ternalis;

/// <summary>What a row of <see cref="ShopMessageConfig"/> is.</summary>
public enum ShopType
{
    None,
    DailyBundle,
    FreeCoins,
    Bundle,
    Coins,
    NoAds,
    VideoCoins,

    /// <summary>Sold by a window of its own; no shop lists it.</summary>
    Offer,
    NoAdsForADay,
}
