using System.Globalization;
using Brevonet;
using Brevonet.Console;
using VyrSDK;
using static Ternalis.IapConst;

namespace Ternalis;

/// <summary>Starts purchases for real money and gives the contents of delivered products.</summary>
/// <remarks>
/// A purchase starts with <see cref="RequestBuyProduct"/> and goes through <see cref="IapControl"/> and <see cref="IapManager"/> to the store.
/// The answer returns through both, and <see cref="ShopMessages.Delivered"/> brings it back here, where the player gets the contents.
/// </remarks>
[ModelRegister("Ternalis")]
public sealed partial class PurchaseModel : SavedModel<PurchaseData>
{
    private const int DailyGift = 1;
    private const int NormalGift = 3;
    private const int VipBonusPercent = 30;

    private bool _isInitialized;

    public static string DeliveringOrder => IapManager.Instance.IapProcedure?.DeliveringOrder ?? "";

    private static IapControl Store => IapControl.Instance;

    private static Dictionary<int, IapConfig>.ValueCollection Products => ConfigMgr.Instance.dicIap.Values;

    public override void OnInit()
    {
        base.OnInit();
        Store.InitIap(useCommonLoadingUI: false, reservedFlag: true);
        IapManager.Instance.BuyByKey = key => RequestBuyProduct(key, "", first: false, second: false);
        // This method runs again when another user logs in.
        if (!_isInitialized)
            ShopMessages.Delivered.Listen(OnSendProduct);
        _isInitialized = true;
    }

    /// <param name="note">Saved with the order. Windows pass the row's id.</param>
    /// <param name="first">Ignored, like <paramref name="second"/>.</param>
    public void RequestBuyProduct(string gameKey, string note, bool first, bool second)
    {
        if (Player.GetNeiGouModel())
            return;
        var key = GameHelper.ConvertGameKeyToCouponGameKey(gameKey);
        NLogger.Log($"RequestBuyProduct  {key}");
        var productId = GetCurrProductId(key);
        NLogger.Log($"RequestBuyProduct {productId}");
        if (productId.Length == 0)
            CLog.Error($"商品GameKey错误 gamekey: {key}");
        else
            Store.RequestBuyProduct(productId, isSubscription: false, note, first, second);
    }

    public string GetCurrProductId(string gameKey)
    {
        TimeUtil.RequestServerTime(static _ => { });
        return Store.GetCurProductId(gameKey);
    }

    public void RequestRestore()
    {
        NLogger.Log("[PurchaseModel 251] RequestRestore");
        if (!_isInitialized && !IapManager.Instance.IsNeedResotreStatic())
            return;
        var isPlain = !SDKExtension.IsOpen(SDKOpenFunction.DesignMode);
        if (isPlain)
            NLogger.Log("[PurchaseModel 257] RequestRestore");
        if (isPlain || LacksSubscription() || PruductCanBuy(RemoveAdsReduced))
            Store.RequestRestore();
    }

    public bool PruductCanBuy(string gameKey)
    {
        if (NoADSPruductCanBuy(gameKey))
            return true;
        var days = (TimeUtil.severTime - BoughtAt(gameKey)) / TimeUtil.SecondsPerDay + 1;
        return IapConfig.Find(gameKey) is { } product && product.ActiveDay < days;
    }

    public bool HasRemovedAds => !NoADSPruductCanBuy(RemoveAds) || !NoADSPruductCanBuy(RemoveAdsReduced);

    /// <summary>True if the player has never bought the product.</summary>
    public bool NoADSPruductCanBuy(string gameKey) => !data.IAppShopDatas.ContainsKey(gameKey);

    public Dictionary<string, string> GetIappShopDatas() => data.IAppShopDatas;

    public void SetIAppShopDatas(string gameKey, long time)
    {
        // If the product can be bought again after some days, this is the last time, otherwise the first.
        if (NoADSPruductCanBuy(gameKey) || IapConfig.Find(gameKey) is { ActiveDay: > 0 })
            data.IAppShopDatas[gameKey] = time.ToString(CultureInfo.InvariantCulture); // Unix seconds
    }

    public void Forget(string gameKey) // for tests
    {
        if (data.IAppShopDatas.Remove(gameKey))
            SaveNow();
    }

    public void CheckSubscriptionResult(string gameKey)
    {
        if (Player.GetNeiGouModel())
            return;
        CLog.IAPLog($"IAP:发起订阅商品查询：GameKey=[{gameKey}]");
        if (Store.FindProduct(gameKey) is not { } product)
            CLog.IAPLog($"IAP:未找到对应商品配置：GameKey=[{gameKey}]");
        else if (product.productType != VyrSDK.Iap.IapDefine.subscription)
            CLog.IAPLog($"IAP:该商品不是订阅类型：GameKey=[{gameKey}]");
        else
            Player.RequestCheckNonComsumerBuyStatus(); // asks for all subscriptions; the answers arrive later
    }

    public string GetDailyGiftProductID() => OffersOf(DailyGift).FirstOrDefault("");

    public string GetNormalGiftProductID() => OffersOf(NormalGift) is { Length: > 0 } offers ? RandomHelper.Random(offers) : "";

    private long BoughtAt(string gameKey) => SecondsOf(data.IAppShopDatas.GetValueOrDefault(gameKey));

    private static long SecondsOf(string? text) => long.TryParse(text, CultureInfo.InvariantCulture, out var time) ? Math.Clamp(time, 0, uint.MaxValue) : 0;

    private bool LacksSubscription()
    {
        foreach (var product in Products.Where(static product => product.IsPass))
        {
            NLogger.Log($"[PurchaseModel 269] RequestRestore item.Value.productType {product.productType}");
            if (!PruductCanBuy(product.productID))
                continue;
            NLogger.Log("[PurchaseModel 272] RequestRestore PruductCanBuy true  ");
            return true;
        }
        return false;
    }

    private static string[] OffersOf(int type) =>
        [.. ConfigMgr.Instance.dicShopMessage.Values.Where(row => row.Type == type).OrderBy(row => row.id).Select(row => row.productID)];

    private void OnSendProduct(Delivery delivery)
    {
        var (key, kind) = delivery;
        var row = ShopConfigManager.Instance.GetShopMessageConfigByProductID(key);
        var isNew = Player.TakeOrder(DeliveringOrder);
        if (kind != IapProductType.comsumer)
            Keep(key, row, isNew);
        else if (row is not null && isNew)
            Grant(row);
        if (row is null)
            return;

        // Restored products aren't new purchases, and a pass has already been reported when it was paid for.
        if (isNew && DeliveringOrder.Length > 0)
            CustomReportManager.Instance.ReprotPaySuccess(row.productID);
        if (AdsForADay.Contains(row.productID))
            RemoveAdsForADay();
        TakeActivityGifts(key);
    }

    public static int BonusOf(ShopMessageConfig row) => Player.VIP_Buy_Coin_Mult ? row.coinCount * VipBonusPercent / 100 : 0;

    private static void Grant(ShopMessageConfig row)
    {
        NLogger.Log($"原价{row.coinCount}");
        var bonus = BonusOf(row);
        if (bonus > 0)
            NLogger.Log($"VIP赠送{bonus}");
        foreach (var thing in row.Goods(bonus))
            thing.Give();
        if (row.productID != DailyBundle)
            return;
        Player.TryBuyEvelyDayGift(row.id, Player.GetDesignMode());
        ShopMessages.DailyBundleSold.Send();
    }

    // Saves a permanent purchase. Restoring it later gives its benefits again, but not its coins.
    private void Keep(string key, ShopMessageConfig? row, bool isNewOrder)
    {
        var isFirst = NoADSPruductCanBuy(key);
        if (PruductCanBuy(key))
            SetIAppShopDatas(key, TimeUtil.severTime);
        // Only ask the first time. The answer ends up here again, which would cause an endless loop.
        if (isFirst)
            CheckSubscriptionResult(key);
        SaveSoon();
        if (key is not (RemoveAds or RemoveAdsReduced))
            return;

        var hasPaid = DeliveringOrder.Length > 0;
        if (row?.NoAdsCoins > 0 && (hasPaid ? isNewOrder : isFirst))
            new Reward(PropType.Coin, row.NoAdsCoins).Give();
        Player.ADSstate = ADS_GiftType.LostEfficacy;
        Models.Get<TimeModel>().SetBuyInfiniteRemoveAD();
        ShopMessages.NoAdsChanged.Send();
    }

    private static void RemoveAdsForADay()
    {
        AdsManager.Instance.SetRemoveAds_M();
        Models.Get<TimeModel>().SetBuyTemporaryADTime(DeliveringOrder);
        ShopMessages.NoAdsChanged.Send();
    }

    private static void TakeActivityGifts(string key)
    {
        if (!Player.GetDesignMode())
            return;
        if (key == Player.ActivityNormalGiftProductID && !Player.HasBuyActivityNormalGift)
            Player.SetNormalGiftPurchasedStatus();
        if (key == Player.ActivityDailyGiftProductID && !Player.HasBuyActivityDailyGift)
            Player.SetDailyGiftPurchasedStatus();
    }
}
