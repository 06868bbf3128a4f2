using Brevonet;
using Brevonet.Console;
using Diorama.Scenes;
using VyrSDK;

namespace Ternalis;

public sealed partial class GameModel
{
    private const int FullPigBank = 600;
    private const int RegisterLevel = 6;
    private const string RemoveAdsTitle = "Remove ADS";

    private Offers _offers = null!;
    private bool _specialAD = true;
    private bool _winShowInterest = true;

    public int LastGetGetFreeCoinTime { get => _offers.FreeCoinsTakenAt; set => _offers.FreeCoinsTakenAt = value; }
    public bool IsCanGetFreeCoin { get => _offers.HasFreeCoins; set => _offers.HasFreeCoins = value; }
    public bool IsFirstLookVideoGift { get => data.isFirstLookVideoGift; set => Save(ref data.isFirstLookVideoGift, value); }

    public string ActivityDailyGiftProductID { get => data.ActivityDailyGiftProductID; set => Save(ref data.ActivityDailyGiftProductID, value); }
    public string ActivityNormalGiftProductID { get => data.ActivityNormalGiftProductID; set => Save(ref data.ActivityNormalGiftProductID, value); }
    public bool HasBuyActivityDailyGift => data.HasBuyActivityDailyGift;
    public bool HasBuyActivityNormalGift => data.HasBuyActivityNormalGift;

    public bool HasOpenDailyGiftUI { get; set; }
    public bool HasOpenNormalGiftUI { get; set; }

    /// <summary>Subscribers get additional coins.</summary>
    public bool VIP_Buy_Coin_Mult { get => data.mult; set => Save(ref data.mult, value); }
    public bool UnLockAllProp { get => data.unLockAllProp; set => Save(ref data.unLockAllProp, value); }
    public string LastDYGiftTime { get => data.lastDYGiftTime; set => Save(ref data.lastDYGiftTime, value); }

    public ADS_GiftType ADSstate { get => data.ADS_State; set => Save(ref data.ADS_State, value); }
    public int ADS_EnterState_Time { get => data.ADS_enterState_time; set => Save(ref data.ADS_enterState_time, value); }

    /// <summary>After being set to false, it returns false once and then true again. Same for <see cref="IsWinShowInterest"/>.</summary>
    public bool SpecialAD { get => ReadOnce(ref _specialAD); set => _specialAD = value; }
    public bool IsWinShowInterest { get => ReadOnce(ref _winShowInterest); set => _winShowInterest = value; }

    /// <summary>For tests. The game uses <see cref="GetDesignMode"/>.</summary>
    public bool DesignMode { get; set; } = true;

    public bool IsIOS => MineGameConst.Instance.IsIOS;

    /// <summary>True if no videos are offered at all.</summary>
    public bool HideVideoBtn => !SDKExtension.IsOpen(SDKOpenFunction.AdsVideo);

    public int adGiftType => Settings.ADGiftType;
    public int PigcionmaxInit => FullPigBank;

    /// <summary>Setting it has no effect, because the piggy bank's size is fixed.</summary>
    public int PigMaxCoin { get => FullPigBank; set { } }

    public int LittlePigLockVideoCount { get; set; }

    /// <summary>Coins for the next video; 0: not drawn yet.</summary>
    public int LookVideoGetCoinNum { get; set; }

    /// <summary>Saved later; does not trigger an upload.</summary>
    public bool IsRegester { get => data.IsRigester; set => data.IsRigester = value; }

    /// <summary>Objects shown by a gift window. <see cref="Remove_MoveGiftItem"/> destroys them.</summary>
    public List<Node> objs { get; } = [];

    public IReadOnlyList<EveryDayGift> GetEveryDayGifts() => _offers.DailyBundles;

    public void initShopConfig() => _offers.FollowTable();

    /// <returns>True if the bundle is available today.</returns>
    /// <param name="take">True also takes it.</param>
    public bool TryBuyEvelyDayGift(int id, bool take) => take ? _offers.TakeBundle(id) : _offers.HasBundle(id);

    /// <returns>True if free coins are available now.</returns>
    /// <param name="take">True also takes them.</param>
    public bool ShowFreeGift(int id, bool take) => take ? _offers.TakeFreeCoinsOf(id) : _offers.HasFreeCoinsOf(id);

    public ShopMessageConfig? GetRemoveADSGiftConfig() =>
        ConfigMgr.Instance.dicShopMessage.Values.FirstOrDefault(row => row.Title == RemoveAdsTitle) is { } row
            ? ShopConfigManager.Instance.UpdateRealTimeShopMessageConfig(row, true)
            : null;

    public void SetDailyGiftPurchasedStatus()
    {
        data.HasBuyActivityDailyGift = true;
        data.ActivityDailyGiftProductID = "";
        SaveSoon();
    }

    public void SetNormalGiftPurchasedStatus()
    {
        data.HasBuyActivityNormalGift = true;
        data.ActivityNormalGiftProductID = "";
        SaveSoon();
    }

    /// <summary>Chooses today's bundles. Each stays until it has been bought or the day ends.</summary>
    public void ChooseGiftsOfDay()
    {
        var shop = Models.Get<PurchaseModel>();
        if (ActivityDailyGiftProductID.Length == 0 && !HasBuyActivityDailyGift)
            ActivityDailyGiftProductID = shop.GetDailyGiftProductID();
        if (ActivityNormalGiftProductID.Length == 0 && !HasBuyActivityNormalGift)
            ActivityNormalGiftProductID = shop.GetNormalGiftProductID();
    }

    /// <summary>Called on a new day.</summary>
    public void ResetDailyGiftActivityData()
    {
        data.CurDayOverLevels = 0;
        data.ActivityDailyGiftProductID = data.ActivityNormalGiftProductID = "";
        data.HasBuyActivityDailyGift = data.HasBuyActivityNormalGift = false;
        HasOpenDailyGiftUI = HasOpenNormalGiftUI = false;
        SaveSoon();
    }

    /// <param name="state">1: the subscription is active. Any other value: it has ended.</param>
    public void RefreshVipUI(int state)
    {
        var isSubscriber = state == 1;
        NLogger.Log(isSubscriber ? "我冲VIP了" : "我过期了");
        data.hp_VIP_Speed = data.mult = data.unLockAllProp = isSubscriber;
        if (!isSubscriber)
            data.DY_data.DY_type = DYType.None;
        SaveSoon();
    }

    public void SetSubscription(DYType subscription)
    {
        data.DY_data.DY_type = subscription;
        SaveSoon();
    }

    /// <summary>Asks the store for the state of the player's passes.</summary>
    public void RequestCheckNonComsumerBuyStatus()
    {
        foreach (var product in Models.Get<PurchaseModel>().KnownPasses.ToArray())
        {
            NLogger.Log($"{product.productType}");
            IapControl.Instance.CheckSubscriptionResult(product.productID);
        }
    }

    /// <summary>True if the contents of this purchase have been given.</summary>
    public bool HasOrder(string order) => data.PaidOrders.Contains(order);

    /// <inheritdoc cref="PaidOrders.Add"/>
    public bool TakeOrder(string order)
    {
        SaveSoon();
        return PaidOrders.Add(data.PaidOrders, order);
    }

    /// <summary>Gives the contents of purchases that are missing in newer data from another device.</summary>
    public void DeliverLostOrders()
    {
        if (data.LostOrders.Count == 0 || IapManager.Instance.IapProcedure is not { } store)
            return;
        // Keep the date of the last trade: progress made elsewhere in the meantime must stay the newer one.
        var tradedAt = data.TradedAt;
        data.LostOrders.ForEach(store.DeliverAgain);
        data.LostOrders.Clear();
        data.TradedAt = tradedAt;
        SaveNow();
    }

    public DYClass TryBuyDY() => data.DY_data;

    /// <summary>Same; the arguments are ignored.</summary>
    public DYClass TryBuyDY(DYType subscription, bool buy) => TryBuyDY();

    /// <summary>
    /// Returns whether the gift for returning players is due, and notes that the player is here. <see cref="Offers.IsReturnGiftDue"/> only checks.
    /// </summary>
    public bool IsShowReturnGift() => _offers.TakeReturnGift();

    public void SetLastRestartGameTime() => data.LastRestartGameTime = TimeUtil.GameNow;

    public bool GetDesignMode() => !IsIOS || ConfigMgr.Instance.GetDesignMode();

    public bool GetNeiGouModel() => false;

    /// <summary>True if a video opens the piggy bank, false if it has to be bought.</summary>
    public bool GetADSorPayModel() => Settings.Pig_AD_Or_Pay == 0;

    /// <param name="range">Minimum and exclusive maximum, in tens of coins.</param>
    public void RandomLookVideoGetCoinNum(int[] range)
    {
        if (LookVideoGetCoinNum == 0)
            LookVideoGetCoinNum = 10 * RandomHelper.Random(range[0], range[1] - 1);
    }

    public bool ISShowRegisterTime() => CurLevel == RegisterLevel;

    public void Remove_MoveGiftItem()
    {
        foreach (var item in objs)
            item.Destroy();
        objs.Clear();
    }

    private static bool ReadOnce(ref bool flag)
    {
        var value = flag;
        flag = true;
        return value;
    }
}
