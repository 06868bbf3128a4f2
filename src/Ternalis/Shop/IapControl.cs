/*
 * Carries the store's callbacks into the game. Sales, restored, repaired and failed orders arrive
 * in separate overrides but end in SendProduct, which maps the store id to a game key, finds its
 * IapConfig row and acts by product type. One-time and repeatable products are announced there. A
 * subscription is only noted, and SubscriptionResult announces it once the store confirms it; the
 * set _newSubscriptions links these two steps. InitOver delivers lost orders and, after a delay,
 * compares the product tables.
 */
using System.Globalization;
using Brevonet;
using Brevonet.Console;
using Ternalis.UI.MineGameMain;
using VyrSDK;
using VyrSDK.Iap;
using static Ternalis.IapConst;

namespace Ternalis;

/// <summary>Translates purchases from the store into the game's own products and announces them with <see cref="ShopMessages.Delivered"/>.</summary>
public sealed class IapControl : IapProcedureBase
{
    private const int Runs = 1;
    private const int HasEnded = 2;

    // Seconds to wait until the start is complete.
    private const float CheckDelay = 5;

    // A store id. This product was sold for a limited time, with the same contents as the first one.
    private const string RemoveAdsLimited = "VEMORA.adslimited";

    private static readonly PerGame<IapControl> Current = new(() => new IapControl());

    // Subscriptions that have been paid for but not confirmed yet.
    private readonly HashSet<string> _newSubscriptions = [];

    public static IapControl Instance => Current.Value;

    private static PurchaseModel Shop => Models.Get<PurchaseModel>();

    /// <summary>The store's product id; empty if it doesn't sell the product.</summary>
    public string GetCurProductId(string gameKey) => GetCurrProductId(gameKey);

    public ProductData? FindProduct(string gameKey) => FindProductByGameKey(gameKey);

    /// <summary>
    /// Empty for an id that the store's list doesn't contain. The key may include a coupon, which
    /// SendProduct splits off before it looks up the row.
    /// </summary>
    public string GetGameKeyOfStoreProduct(string productId) => FindProductByProductId(productId)?.GameKey ?? "";

    /// <summary>
    /// An unknown key gives (0, 0), the same answer as a one-time purchase without a special
    /// effect.
    /// </summary>
    public (int productType, int productParam) GetProductKind(string gameKey) => IapConfig.Find(gameKey) is { } row ? (row.productType, row.productParam) : default;

    public void SendNonComsumer(int param)
    {
        NLogger.Log("[IapControl 183]====>   SendNonComsumer ");
        if (param != (int)IapProductParam.removeAD)
            return;
        NLogger.Log("[IapControl 189]====>   SendNonComsumer ");
        ShopMessages.ShowBanner.Send(false);
        // Has to precede the messages below: the shops rebuild their rows on NoAdsChanged, and
        // NoAdsRules.Now then asks AdsManager whether ads are gone.
        AdsManager.Instance.SetRemoveAds_M();
        ShopMessages.AdsRemoved.Send();
        ShopMessages.NoAdsChanged.Send();
    }

    protected override void InitOver()
    {
        base.InitOver();
        // The game may have been closed before they were delivered.
        Player.DeliverLostOrders();
        TimeUtil.SequenceCallBack(CheckDelay, CheckProducts);
    }

    /// <summary>
    /// Returns true once the product is handled. False leaves the order open, for example if the id
    /// has no row, or if a repeatable product has none in the shop's table.
    /// </summary>
    protected override bool SendProduct(string productId)
    {
        NLogger.Log($"[IapControl 122]========>SendProduct {productId}");
        var (key, coupon) = GameHelper.SplitCouponKey(GetGameKeyOfStoreProduct(productId));
        if (IapConfig.Find(key) is not { } row || (row.productType == (int)IapProductType.comsumer && ShopConfigManager.Instance.GetShopMessageConfigByProductID(key) is null))
        {
            CLog.Error($"The store has sold '{productId}', which the game doesn't know. The order stays open.");
            return false;
        }

        // Comes after the check above, so that an order refused there doesn't use up its coupon.
        GameHelper.UseUp(coupon);
        NLogger.Log($"[IapControl 128]========>SendProduct {productId}");
        var kind = (IapProductType)row.productType;
        switch (kind)
        {
            case IapProductType.nonComsumer:
                // The contents are given when the store confirms the subscription. If that fails now, the home screen asks again.
                _newSubscriptions.Add(key);
                Shop.NotePass(row);
                if (DeliveringOrder.Length > 0 && Player.TakeOrder(DeliveringOrder))
                    CustomReportManager.Instance.ReprotPaySuccess(key);
                Player.RequestCheckNonComsumerBuyStatus();
                return true;
            case IapProductType.comsumer:
                ShopMessages.Delivered.Send(new(key, kind));
                return true;
            case IapProductType.None:
                // Comes before Delivered: the change of ads rebuilds the shop's rows, which keep
                // their pending mark, and Delivered then reaches the new rows.
                SendNonComsumer(row.productParam);
                ShopMessages.Delivered.Send(new(key, kind));
                return true;
            default:
                return false;
        }
    }

    protected override void SubscriptionResult(string productId, int state, string expiresDate)
    {
        NLogger.Log($"[IapControl 40] SubscriptionResult ==>productId: {productId}");
        var key = GetGameKeyOfStoreProduct(productId);
        if (IapConfig.Find(key) is { } row)
        {
            // Converts the end to UTC: 12:00 with the offset +02:00 becomes 10:00. Text that can't
            // be parsed gives null, and the pass methods receive that null as the end.
            DateTime? end = DateTimeOffset.TryParse(expiresDate, CultureInfo.InvariantCulture, out var date) ? date.UtcDateTime : null;
            if (state == Runs)
                BeginSubscription(row, end);
            else if (state == HasEnded)
                EndSubscription(row, end);
            Shop.FollowPass();
        }
        NLogger.Log($"[IapControl 58] SubscriptionResult  gameKey:{key}{state}{expiresDate}");
    }

    protected override void SendRestoreOrdersProduct(IReadOnlyList<string> productIds)
    {
        NLogger.Log($"[IapControl 89]========>SendRestoreOrdersProduct {productIds.FirstOrDefault()}");
        foreach (var productId in productIds)
        {
            NLogger.Log($"[IapControl 95]SendRestoreOrdersProduct:ProductID[{productId}]");
            SendProduct(productId == RemoveAdsLimited ? RemoveAds : productId);
        }
    }

    protected override bool SendFixOrdersProduct(IReadOnlyList<string> productIds)
    {
        NLogger.Log($"[IapControl 89]========>SendFixOrdersProduct {productIds.FirstOrDefault()}");
        NLogger.Log("复送道具+SendFixOrdersProduct");
        return SendAll(productIds.SelectMany(productId => productId == RemoveAdsLimited ? [RemoveAds, RemoveAdsReduced] : (string[])[productId]));
    }

    protected override bool SendFailedOrdersProduct(IReadOnlyList<string> productIds)
    {
        NLogger.Log("失败未完成订单道具+SendFailedOrdersProduct");
        return SendAll(productIds);
    }

    /// <summary>
    /// A success sends nothing here, because the rows need their pending mark until Delivered
    /// arrives. A failure sends Ended, which clears the mark.
    /// </summary>
    protected override void ProductBuyOver(bool success)
    {
        if (!success)
            ShopMessages.Ended.Send();
    }

    // Empty, because the desktop store never calls it.
    protected override void ShowUnFinishOrderTips(Action<int> callback) { }

    protected override void ShowWaitLodingUI() => LodingUI.OpenForPurchase();

    protected override void CloseWaitLodingUI() => Windows.Close<LodingUI>();

    // Checks that the game's table of products matches the store's.
    private void CheckProducts()
    {
        // The game may have been closed while this was waiting.
        if (Instance != this)
            return;
        // A product missing from the store gives null, which also differs from the row's type, so
        // it's reported like a wrong type. The store keeps the type as text: 2 is compared with
        // "2".
        foreach (var row in ConfigMgr.Instance.dicIap.Values)
            if (FindProduct(row.productID)?.productType != $"{row.productType}")
                CLog.Error($"The store doesn't sell '{row.productID}' as the game expects it.");
    }

    /// <summary>
    /// The &amp;= still calls SendProduct after a failure. If the second of three ids is unknown,
    /// the first and third are sent and the result is false. An empty list gives true.
    /// </summary>
    private bool SendAll(IEnumerable<string> productIds)
    {
        var areSent = true;
        foreach (var productId in productIds)
            areSent &= SendProduct(productId);
        return areSent;
    }

    // Announces a subscription only when it starts, not each time the store confirms it.
    private void BeginSubscription(IapConfig row, DateTime? end)
    {
        NLogger.Log($"[IapControl 60] SubscriptionResult  gameKey:{row.productID}");
        SendNonComsumer(row.productParam);
        // Asked before ExtendPass, to judge by the state before this confirmation. A key left by
        // SendProduct counts as new once, since Remove takes it out; otherwise the pass is new if
        // it could still be bought.
        var isNew = _newSubscriptions.Remove(row.productID) || Shop.PruductCanBuy(row.productID);
        Shop.ExtendPass(row, end);
        Shop.FollowPass();
        if (isNew)
            ShopMessages.Delivered.Send(new(row.productID, (IapProductType)row.productType));
    }

    private static void EndSubscription(IapConfig row, DateTime? end)
    {
        NLogger.Log($"[IapControl 46] SubscriptionResult  gameKey:{row.productID}");
        Shop.EndPass(row, end);
    }
}
