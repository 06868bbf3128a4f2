using Brevonet;

namespace Ternalis;

/// <param name="Product">The game's own key.</param>
public readonly record struct Delivery(string Product, IapConst.IapProductType Kind);

/// <summary>What becomes of purchases.</summary>
public static class ShopMessages
{
    /// <summary>Goods that were paid for arrive.</summary>
    public static readonly Message<Delivery> Delivered = new(GameEvent.SENPRODUCT);

    /// <summary>A purchase came to nothing.</summary>
    public static readonly Message Ended = new(GameEvent.RemoveShopEffect);

    /// <summary>Asks the store whether the player's subscription still runs.</summary>
    public static readonly Message CheckSubscription = new(GameEvent.CHECKSUB_RESULT);

    /// <summary>A subscription has begun or ended.</summary>
    public static readonly Message SubscriptionChanged = new(GameEvent.REFRESHVIP);

    /// <summary>Ads have been removed, or come back: everything that offers to remove them looks again.</summary>
    public static readonly Message NoAdsChanged = new(GameEvent.CHECK_ADSGIFT_STATE);

    /// <summary>Shows all goods of the shop anew.</summary>
    public static readonly Message Refresh = new(GameEvent.BUY_GIFT_REFRESH_SHOPUI);

    /// <summary>Scrolls the shop to the offer without ads.</summary>
    public static readonly Message ShowNoAds = new(GameEvent.SHOPUI_SHOWSOMEONEGIFT);

    public static readonly Message DailyBundleSold = new(GameEvent.CLOSESHOPFESTGIFT);

    /// <summary>The day's last video for coins has been watched.</summary>
    public static readonly Message VideosUsedUp = new(GameEvent.CloseVideoCoin);

    /// <summary>For the program around the game.</summary>
    public static readonly Message<bool> ShowBanner = new(GameEvent.GlobalEventType.MainFunUI_ShowBannerAD);
    public static readonly Message AdsRemoved = new(GameEvent.GlobalEventType.MainFunUI_RemoveADSucceed);
}
