namespace Ternalis;

public enum ShopType
{
    None,
    DailyBundle,
    FreeCoins,
    Bundle,
    Coins,
    NoAds,
    VideoCoins,
    Offer, // sold in a window of its own, not in the shop
    NoAdsForADay,
}
