using Brevonet;
using Diorama;
using Diorama.Tools;
using Diorama.Ui;
using Ternalis;
using Ternalis.UI.MainMenu;
using VyrSDK;

namespace Workshop.Tours;

internal sealed class ShopStops : Stops
{
    private const string RemoveAds = "VEMORA.ads";
    private const int Runs = 1;
    private const int HasEnded = 2;

    public override IReadOnlyList<Stop> AtHome =>
    [
        new("ShopUI", static () => OpenPage(ADS_GiftType.Efficacy)),
        new("ShopUI", static () => OpenEnd(ADS_GiftType.Efficacy)),
        new("ShopUI", static () => OpenEnd(ADS_GiftType.LostEfficacy)),
        new("ShopUI", static () => { HoldPass(); OpenPage(ADS_GiftType.LostEfficacy, isOwned: true); }),
        new("ShopUI", static () => OpenEnd(ADS_GiftType.LostEfficacy, isOwned: true)),
        new("VIPUI", HoldPass),
        new("VIPUI", LosePass),
        new("Lite_ShopUI"),
        new("UsePropUI", static () => UsePropUI.Open(Exchange(ExchangeConfig.Coupon))),
        new("UsePropUI", static () => UsePropUI.Open(Exchange(ExchangeConfig.Item))),
        new("Little_ShopUI", BuyCardWithoutCoins),
        new("GetHPUI", static () => { SampleGame.Player.HpValue = 0; GetHPUI.Open(); }),
    ];

    public override IReadOnlyList<Stop> InLevel =>
    [
        new("Little_ShopUI", static () => Little_ShopUI.Open(static () => { })),
        new("Little_ShopUI", static () => OpenAll(1)),
        new("Little_ShopUI", static () => OpenAll(0)),
    ];

    private static ExchangeConfig Exchange(int type) => ConfigMgr.Instance.dicExchange.Values.First(row => row.ExchangeType == type);

    private static void OpenEnd(ADS_GiftType phase, bool isOwned = false)
    {
        OpenPage(phase, isOwned);
        App.Advance(1);
        MsgDispatcher.SendMessage(GameEvent.SHOPUI_SHOWSOMEONEGIFT);
    }

    /// <summary>The bar of tabs comes a moment after home.</summary>
    private static void OpenPage(ADS_GiftType phase, bool isOwned = false)
    {
        SetAds(phase, isOwned);
        App.AdvanceUntil(static () => SampleGame.Windows.GetUI<TagUI>()?.Await().IsCompleted == true);
        MsgDispatcher.SendMessage(GameEvent.MAINTOGGLE_CHANGE, "");
        MsgDispatcher.SendMessage(GameEvent.MAINTOGGLE_CHANGE, nameof(ShopUI));
    }

    private static void SetAds(ADS_GiftType phase, bool isOwned)
    {
        SampleGame.Player.ADSstate = phase;
        SampleGame.Player.ADS_EnterState_Time = (int)TimeUtil.severTime;
        Models.Get<TimeModel>().IsInfiniteRemoveAD = isOwned;
        if (isOwned)
        {
            Models.Get<PurchaseModel>().SetIAppShopDatas(RemoveAds, (long)TimeUtil.severTime);
            AdsManager.Instance.SetRemoveAds_M();
        }
        else
        {
            Models.Get<PurchaseModel>().Forget(RemoveAds);
            AdsManager.Instance.SetRestoreAdsStatic_Override();
        }
    }

    private static void HoldPass()
    {
        Models.Get<PurchaseModel>().SetIAppShopDatas("VEMORA.month", (long)TimeUtil.severTime);
        SampleGame.Player.RefreshVipUI(Runs);
        SampleGame.Player.SetSubscription(DYType.Moon_DY);
    }

    private static void LosePass()
    {
        Models.Get<PurchaseModel>().Forget("VEMORA.month");
        SampleGame.Player.RefreshVipUI(HasEnded);
    }

    /// <summary>The first card is free, the third one has its price.</summary>
    private static void BuyCardWithoutCoins()
    {
        SampleGame.Player.Coins = 10;
        var cards = Ternalis.UI.MineGameMain.FlipCardUI.Open();
        App.Advance(7);
        foreach (var button in (string[])["ClickBtn", "BuyBtn"])
        {
            Pilot.Tap(cards.Get("Panel").All<Button>().First(found => found.Name == button && found.IsActiveInTree));
            App.Advance(2);
        }
        // They are hidden behind the shop, and would come back.
        cards.CloseSelf();
    }

    /// <param name="place">1 is the top of the list.</param>
    private static void OpenAll(float place)
    {
        var shop = Little_ShopUI.Open(static () => { });
        App.Advance(1);
        Pilot.Tap(shop.Get("moreBtn"));
        App.Advance(1);
        ((ScrollBox)shop.Get("Content")).Scrolled = new(0, place);
    }
}
