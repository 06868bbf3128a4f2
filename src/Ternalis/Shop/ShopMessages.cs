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
}
