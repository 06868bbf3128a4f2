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

    public string ActivityDailyGiftProductID { get => data.ActivityDailyGiftProductID; set => Save(ref data.ActivityDailyGiftProductID, value); }
    public string ActivityNormalGiftProductID { get => data.ActivityNormalGiftProductID; set => Save(ref data.ActivityNormalGiftProductID, value); }
    public bool HasBuyActivityDailyGift => data.HasBuyActivityDailyGift;
    public bool HasBuyActivityNormalGift => data.HasBuyActivityNormalGift;

    public bool HasOpenDailyGiftUI { get; set; }
    public bool HasOpenNormalGiftUI { get; set; }

    public bool VIP_Buy_Coin_Mult { get => data.mult; set => Save(ref data.mult, value); } // subscribers get additional coins
    public bool UnLockAllProp { get => data.unLockAllProp; set => Save(ref data.unLockAllProp, value); }

    public ADS_GiftType ADSstate { get => data.ADS_State; set => Save(ref data.ADS_State, value); }
    public int ADS_EnterState_Time { get => data.ADS_enterState_time; set => Save(ref data.ADS_enterState_time, value); }

    /// <summary>After being set to false, it returns false once and then true again. Same for <see cref="IsWinShowInterest"/>.</summary>
    public bool SpecialAD { get => ReadOnce(ref _specialAD); set => _specialAD = value; }
    public bool IsWinShowInterest { get => ReadOnce(ref _winShowInterest); set => _winShowInterest = value; }

    public bool DesignMode { get; set; } = true; // for tests; the game uses GetDesignMode()

    public bool IsIOS => MineGameConst.Instance.IsIOS;

    public bool HideVideoBtn => !SDKExtension.IsOpen(SDKOpenFunction.AdsVideo);

    public int adGiftType => Settings.ADGiftType;

    public int LittlePigLockVideoCount { get; set; }

    public int LookVideoGetCoinNum { get; set; } // coins for the next video; 0: not drawn yet

    public bool IsRegester { get => data.IsRigester; set => data.IsRigester = value; } // saved later, without an upload

    public List<Node> objs { get; } = []; // shown by a gift window

    public IReadOnlyList<EveryDayGift> GetEveryDayGifts() => _offers.DailyBundles;

    public void initShopConfig() => _offers.FollowTable();

    public bool TryBuyEvelyDayGift(int id, bool take) => take ? _offers.TakeBundle(id) : _offers.HasBundle(id);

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

    public void ChooseGiftsOfDay()
    {
        var shop = Models.Get<PurchaseModel>();
        if (ActivityDailyGiftProductID.Length == 0 && !HasBuyActivityDailyGift)
            ActivityDailyGiftProductID = shop.GetDailyGiftProductID();
        if (ActivityNormalGiftProductID.Length == 0 && !HasBuyActivityNormalGift)
            ActivityNormalGiftProductID = shop.GetNormalGiftProductID();
    }

    public void ResetDailyGiftActivityData()
    {
        data.CurDayOverLevels = 0;
        data.ActivityDailyGiftProductID = data.ActivityNormalGiftProductID = "";
        data.HasBuyActivityDailyGift = data.HasBuyActivityNormalGift = false;
        HasOpenDailyGiftUI = HasOpenNormalGiftUI = false;
        SaveSoon();
    }

    public void RefreshVipUI(int state)
    {
        var isSubscriber = state == 1; // otherwise the pass has ended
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

    public void RequestCheckNonComsumerBuyStatus()
    {
        foreach (var product in Models.Get<PurchaseModel>().KnownPasses.ToArray())
        {
            NLogger.Log($"{product.productType}");
            IapControl.Instance.CheckSubscriptionResult(product.productID);
        }
    }

    public bool HasOrder(string order) => data.PaidOrders.Contains(order);

    public bool TakeOrder(string order)
    {
        SaveSoon();
        return PaidOrders.Add(data.PaidOrders, order);
    }

    public void DeliverLostOrders()
    {
        if (data.LostOrders.Count == 0 || IapManager.Instance.IapProcedure is not { } store)
            return;
        // Keep the date of the last trade: progress made elsewhere in the meantime must stay the newer one.
        var tradedAt = data.TradedAt;
        // These purchases are missing in newer data from another device.
        data.LostOrders.ForEach(store.DeliverAgain);
        data.LostOrders.Clear();
        data.TradedAt = tradedAt;
        SaveNow();
    }

    public DYClass TryBuyDY() => data.DY_data;

    public DYClass TryBuyDY(DYType subscription, bool buy) => TryBuyDY();

    /// <summary>Returns whether the gift is due, and notes that the player is here. <see cref="Offers.IsReturnGiftDue"/> only checks.</summary>
    public bool IsShowReturnGift() => _offers.TakeReturnGift();

    public bool GetDesignMode() => !IsIOS || ConfigMgr.Instance.GetDesignMode();

    public bool GetNeiGouModel() => false; // true would close the shop

    public bool GetADSorPayModel() => Settings.Pig_AD_Or_Pay == 0; // 0: a video opens the piggy bank; otherwise it has to be bought

    public void RandomLookVideoGetCoinNum(int[] range)
    {
        if (LookVideoGetCoinNum == 0)
            LookVideoGetCoinNum = 10 * RandomHelper.Random(range[0], range[1] - 1); // the range is in tens of coins, its end is exclusive
    }

    public bool ISShowRegisterTime() => CurLevel == RegisterLevel;

    private static bool ReadOnce(ref bool flag)
    {
        var value = flag;
        flag = true;
        return value;
    }
}
