using Brevonet;
using Brevonet.Console;
using Diorama.Scenes;
using VyrSDK;

namespace Ternalis;

/// <summary>What the shop has given and may give, the subscription, and the offers beside it.</summary>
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

    /// <summary>Its window has been shown in this run.</summary>
    public bool HasOpenDailyGiftUI { get; set; }
    public bool HasOpenNormalGiftUI { get; set; }

    /// <summary>Subscribers get more for their money.</summary>
    public bool VIP_Buy_Coin_Mult { get => data.mult; set => Save(ref data.mult, value); }
    public bool UnLockAllProp { get => data.unLockAllProp; set => Save(ref data.unLockAllProp, value); }
    public string LastDYGiftTime { get => data.lastDYGiftTime; set => Save(ref data.lastDYGiftTime, value); }

    public ADS_GiftType ADSstate { get => data.ADS_State; set => Save(ref data.ADS_State, value); }
    public int ADS_EnterState_Time { get => data.ADS_enterState_time; set => Save(ref data.ADS_enterState_time, value); }

    /// <summary>After being set to false it reads false once, then true again. So does <see cref="IsWinShowInterest"/>.</summary>
    public bool SpecialAD { get => ReadOnce(ref _specialAD); set => _specialAD = value; }
    public bool IsWinShowInterest { get => ReadOnce(ref _winShowInterest); set => _winShowInterest = value; }

    /// <summary>For tests; the game asks <see cref="GetDesignMode"/>.</summary>
    public bool DesignMode { get; set; } = true;

    public bool IsIOS => MineGameConst.Instance.IsIOS;

    /// <summary>No videos are offered anywhere.</summary>
    public bool HideVideoBtn => !SDKExtension.IsOpen(SDKOpenFunction.AdsVideo);

    public int adGiftType => Settings.ADGiftType;
    public int PigcionmaxInit => FullPigBank;

    /// <summary>Setting it changes nothing: the piggy bank always holds as much.</summary>
    public int PigMaxCoin { get => FullPigBank; set { } }

    public int LittlePigLockVideoCount { get; set; }

    /// <summary>What the next video pays; 0: not drawn yet.</summary>
    public int LookVideoGetCoinNum { get; set; }

    /// <summary>Written with the next save. A login is no news for the server.</summary>
    public bool IsRegester { get => data.IsRigester; set => data.IsRigester = value; }

    /// <summary>Objects that a gift window shows; they die with <see cref="Remove_MoveGiftItem"/>.</summary>
    public List<Node> objs { get; } = [];

    /// <summary>The daily bundles that the shop offers now.</summary>
    public IReadOnlyList<EveryDayGift> GetEveryDayGifts() => _offers.DailyBundles;

    public void initShopConfig() => _offers.FollowTable();

    /// <returns>Whether the bundle can be had today.</returns>
    /// <param name="take">And it is.</param>
    public bool TryBuyEvelyDayGift(int id, bool take) => take ? _offers.TakeBundle(id) : _offers.HasBundle(id);

    /// <returns>Whether free coins can be had now.</returns>
    /// <param name="take">And they are.</param>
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

    /// <summary>The bundles that count as today's. Each stays until it has been bought, or the day is over.</summary>
    public void ChooseGiftsOfDay()
    {
        var shop = Models.Get<PurchaseModel>();
        if (ActivityDailyGiftProductID.Length == 0 && !HasBuyActivityDailyGift)
            ActivityDailyGiftProductID = shop.GetDailyGiftProductID();
        if (ActivityNormalGiftProductID.Length == 0 && !HasBuyActivityNormalGift)
            ActivityNormalGiftProductID = shop.GetNormalGiftProductID();
    }

    /// <summary>A new day.</summary>
    public void ResetDailyGiftActivityData()
    {
        data.CurDayOverLevels = 0;
        data.ActivityDailyGiftProductID = data.ActivityNormalGiftProductID = "";
        data.HasBuyActivityDailyGift = data.HasBuyActivityNormalGift = false;
        HasOpenDailyGiftUI = HasOpenNormalGiftUI = false;
        SaveSoon();
    }

    /// <param name="state">1: a subscription runs. Else the last one has ended.</param>
    public void RefreshVipUI(int state)
    {
        var isSubscriber = state == 1;
        NLogger.Log(isSubscriber ? "我冲VIP了" : "我过期了");
        data.hp_VIP_Speed = data.mult = data.unLockAllProp = isSubscriber;
        if (!isSubscriber)
            data.DY_data.DY_type = DYType.None;
        SaveSoon();
    }

    /// <summary>The player has paid for it.</summary>
    public void SetSubscription(DYType subscription)
    {
        data.DY_data.DY_type = subscription;
        SaveSoon();
    }

    /// <summary>Asks the store about the player's passes.</summary>
    public void RequestCheckNonComsumerBuyStatus()
    {
        foreach (var product in Models.Get<PurchaseModel>().KnownPasses.ToArray())
        {
            NLogger.Log($"{product.productType}");
            IapControl.Instance.CheckSubscriptionResult(product.productID);
        }
    }

    /// <summary>The goods of this order are in the record.</summary>
    public bool HasOrder(string order) => data.PaidOrders.Contains(order);

    /// <inheritdoc cref="PaidOrders.Add"/>
    public bool TakeOrder(string order)
    {
        SaveSoon();
        return PaidOrders.Add(data.PaidOrders, order);
    }

    /// <summary>Gives the goods again that a newer copy of the record lacks.</summary>
    public void DeliverLostOrders()
    {
        if (data.LostOrders.Count == 0 || IapManager.Instance.IapProcedure is not { } store)
            return;
        // These are no newer than the record: what was played elsewhere since outlasts them.
        var tradedAt = data.TradedAt;
        data.LostOrders.ForEach(store.DeliverAgain);
        data.LostOrders.Clear();
        data.TradedAt = tradedAt;
        SaveNow();
    }

    public DYClass TryBuyDY() => data.DY_data;

    /// <summary>The same; what is asked for makes no difference.</summary>
    public DYClass TryBuyDY(DYType subscription, bool buy) => TryBuyDY();

    /// <summary>Whether the player comes back after days away. Asking counts as being here: <see cref="Offers.IsReturnGiftDue"/> only looks.</summary>
    public bool IsShowReturnGift() => _offers.TakeReturnGift();

    public void SetLastRestartGameTime() => data.LastRestartGameTime = TimeUtil.GameNow;

    public bool GetDesignMode() => !IsIOS || ConfigMgr.Instance.GetDesignMode();

    public bool GetNeiGouModel() => false;

    /// <summary>A video opens the piggy bank; else it is bought.</summary>
    public bool GetADSorPayModel() => Settings.Pig_AD_Or_Pay == 0;

    /// <param name="range">Tens of coins: the least, and the first number that is too many.</param>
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
