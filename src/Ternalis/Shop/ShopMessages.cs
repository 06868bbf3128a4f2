using Brevonet;

namespace Ternalis;

public readonly record struct Delivery(string Product, IapConst.IapProductType Kind); // Product is the game's own key

public static class ShopMessages
{
    public static readonly Message<Delivery> Delivered = new(GameEvent.SENPRODUCT);
    public static readonly Message Ended = new(GameEvent.RemoveShopEffect); // a purchase has failed or been cancelled
    public static readonly Message CheckSubscription = new(GameEvent.CHECKSUB_RESULT); // asks the store whether the pass is active
    public static readonly Message SubscriptionChanged = new(GameEvent.REFRESHVIP);
    public static readonly Message NoAdsChanged = new(GameEvent.CHECK_ADSGIFT_STATE);
    public static readonly Message Refresh = new(GameEvent.BUY_GIFT_REFRESH_SHOPUI); // rebuilds the shop's list
    public static readonly Message ShowNoAds = new(GameEvent.SHOPUI_SHOWSOMEONEGIFT); // scrolls the shop to the ad removals
    public static readonly Message DailyBundleSold = new(GameEvent.CLOSESHOPFESTGIFT);
    public static readonly Message VideosUsedUp = new(GameEvent.CloseVideoCoin); // after the last video for coins today

    // For the program that hosts the game.
    public static readonly Message<bool> ShowBanner = new(GameEvent.GlobalEventType.MainFunUI_ShowBannerAD);
    public static readonly Message AdsRemoved = new(GameEvent.GlobalEventType.MainFunUI_RemoveADSucceed);
}
