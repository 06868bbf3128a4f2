using Brevonet;

namespace Ternalis;

/// <param name="Product">The game's own product key.</param>
public readonly record struct Delivery(string Product, IapConst.IapProductType Kind);

public static class ShopMessages
{
    /// <summary>Sent when a paid product is delivered.</summary>
    public static readonly Message<Delivery> Delivered = new(GameEvent.SENPRODUCT);

    /// <summary>Sent when a purchase has failed or been cancelled.</summary>
    public static readonly Message Ended = new(GameEvent.RemoveShopEffect);

    /// <summary>Requests the state of the subscription from the store.</summary>
    public static readonly Message CheckSubscription = new(GameEvent.CHECKSUB_RESULT);

    /// <summary>Sent when a subscription has started or ended.</summary>
    public static readonly Message SubscriptionChanged = new(GameEvent.REFRESHVIP);

    /// <summary>Sent when ads have been removed or restored.</summary>
    public static readonly Message NoAdsChanged = new(GameEvent.CHECK_ADSGIFT_STATE);

    /// <summary>Rebuilds the shop's list.</summary>
    public static readonly Message Refresh = new(GameEvent.BUY_GIFT_REFRESH_SHOPUI);

    /// <summary>Scrolls the shop to the ad removals.</summary>
    public static readonly Message ShowNoAds = new(GameEvent.SHOPUI_SHOWSOMEONEGIFT);

    public static readonly Message DailyBundleSold = new(GameEvent.CLOSESHOPFESTGIFT);

    /// <summary>Sent after the last video for coins today.</summary>
    public static readonly Message VideosUsedUp = new(GameEvent.CloseVideoCoin);

    /// <summary>For the program that hosts the game.</summary>
    public static readonly Message<bool> ShowBanner = new(GameEvent.GlobalEventType.MainFunUI_ShowBannerAD);
    public static readonly Message AdsRemoved = new(GameEvent.GlobalEventType.MainFunUI_RemoveADSucceed);
}
