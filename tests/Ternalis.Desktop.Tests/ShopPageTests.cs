/*
 * Buys products the way a player does, by tapping prices and confirming in the payment box, and
 * checks that the goods, sounds and labels agree with the shop's table. GoHome starts a rich
 * player and leads him out of the first level, OpenShop turns to the shop page, and Buy makes a
 * whole purchase. Rows of the table are matched to buttons through Price and Shows, since the
 * buttons carry no product id. Other tests cover restoring, the pass that runs out, and taps that
 * must not buy anything.
 */
using Brevonet;
using Diorama;
using Diorama.Tools;
using Diorama.Ui;
using Ternalis.UI;
using Ternalis.UI.MainMenu;

namespace Ternalis.Desktop.Tests;

/// <summary>Purchases with the buttons that players see.</summary>
public sealed class ShopPageTests
{
    private static GameModel Player => Models.Get<GameModel>();

    private static UIModule Windows => GameFrameEntry.GetModule<UIModule>();

    [Fact]
    public void Each_product_of_the_page_brings_what_it_shows_and_only_that()
    {
        using var game = GoHome();
        var shop = OpenShop();
        var (landed, sounds) = (0, 0);
        GameControl.I.Landed += _ => landed++;
        // The second argument of the event is the sound. Only the one for opening the pig is
        // counted, so clicks and music don't disturb the sum.
        MsgDispatcher.AddEventListener(GlobalEventType.AudioPlayStart, args => sounds += (int)args[1] == AudioParams.AUDIO_Open_Pig ? 1 : 0);

        foreach (var row in ConfigMgr.Instance.dicShopMessage.Values.Where(row => row.Kind is ShopType.DailyBundle or ShopType.Bundle or ShopType.Coins))
        {
            // Taken anew before each purchase, so the comparison below covers this one product
            // alone. In the table, datas[0] is the prop and datas[1] its amount.
            var (coins, props) = (Player.Coins, row.GetProp.ToDictionary(prop => prop.datas[0], prop => Player.GetPropCount(prop.datas[0])));
            // Price and amount of coins together identify the button, as neither needs to be
            // unique.
            var button = shop.Get("Content").All<Button>().First(button => button.Name == "Buy_Btn" && Price(button) == $"{row.MonetaryUnit}  {row.Money}" && Shows(button, row));
            // A covered button would not receive the tap. The counters are set back only after
            // scrolling, just before the purchase.
            ScrollTo((ScrollBox)shop.Get("Content"), button);
            (landed, sounds) = (0, 0);
            Buy(button);
            // Several things may fly to the counter, but they share one sound.
            Assert.True(landed > 0 && sounds == 1, $"{row.productID}: {landed} things fly out, with {sounds} sounds.");
            Assert.Equal(coins + row.coinCount, Player.Coins);
            Assert.All(row.GetProp, prop => Assert.Equal(props[prop.datas[0]] + prop.datas[1], Player.GetPropCount(prop.datas[0])));
        }
        // The daily bundle was among the purchases, so it is marked as bought and no longer shown.
        Assert.Equal((true, false), (Player.HasBuyActivityDailyGift, ShowsDailyBundle(shop)));

        Clock.SetWall(Clock.Wall.AddDays(1));
        // The page stays open over the change of day and must bring the bundle back by itself.
        App.Advance(2.1);
        Assert.Equal((false, true), (Player.HasBuyActivityDailyGift, ShowsDailyBundle(shop)));
    }

    [Fact]
    public void Permanent_purchases_can_be_restored()
    {
        using var game = GoHome();
        Player.ADSstate = ADS_GiftType.LostEfficacy;
        var shop = OpenShop();
        var list = (ScrollBox)shop.Get("Content");
        list.Scrolled = default;
        App.Advance(0.1);
        Pilot.Tap(shop.Get("HFGM"));
        App.Advance(1);
        // Nothing permanent has been bought yet, so restoring only gives a message.
        Assert.Equal("There is nothing to restore", UiRoot.Of(UiLayer.System).All<Label>().Last().Text);

        // The price alone is not enough: a permanent product is recognised by the "Own_Btn" beside
        // its price.
        Buy(list.All<Button>().First(button => button.Name == "Buy_Btn" && Price(button) == "¤  4.99" && button.Parent!.Find("Own_Btn") is not null));
        // Drops the purchase, as if the game had lost it, so that the next tap has something to
        // restore.
        Models.Get<PurchaseModel>().Forget("VEMORA.ads");
        Pilot.Tap(shop.Get("HFGM"));
        App.Advance(1);
        Assert.True(Models.Get<PurchaseModel>().HasRemovedAds);
        Assert.Contains(list.All<UiNode>(), node => node.Name == "Own_Btn" && node.IsActiveInTree);
    }

    [Fact]
    public void The_pass_switches_its_benefits_on_and_off_and_opens_backgrounds_that_stay()
    {
        using var game = GoHome();
        var window = Windows.Show<VIPUI>();
        App.Advance(1);
        Pilot.Tap(window.Get("Week_Point").Named<Button>("Btn")!);
        App.Advance(0.5);
        Buy(window.Get<Button>("BuyBtn"));

        // A week was chosen, so seven days are left and the benefits are on.
        Assert.Equal(("running", "7d", DYType.Week_DY, true), (window.sceneObject.State("Pass")!.Page, window.Get<Label>("TimeLeft").Text, Player.TryBuyDY().DY_type, Player.UnLockAllProp));
        Assert.All(Models.Get<BgModel>().BgList.Where(item => item.bgGetType == BgGetType.Pass), item => Assert.True(item.unlock));

        // Eight days are one more than the pass lasts. The message below makes the game check it.
        game.Restart(TimeSpan.FromDays(8));
        App.Advance(0.1);
        ShopMessages.CheckSubscription.Send();
        App.Advance(0.1);
        Assert.Equal((DYType.None, false), (Player.TryBuyDY().DY_type, Player.UnLockAllProp));
        // The benefits end, but backgrounds that the pass has opened stay open.
        Assert.All(Models.Get<BgModel>().BgList.Where(item => item.bgGetType == BgGetType.Pass), item => Assert.True(item.unlock));
    }

    [Fact]
    public void A_double_click_on_a_price_buys_nothing()
    {
        using var game = GoHome();
        var window = Windows.Show<VIPUI>();
        App.Advance(1);
        // The first tap opens the payment box. The second follows 0.2 seconds later at the same
        // place and must not confirm the purchase.
        for (var click = 0; click < 2; click++)
        {
            Pilot.Tap(window.Get("BuyBtn"));
            App.Advance(0.2);
        }
        App.Advance(1);
        Assert.Equal((true, DYType.None), (App.IsSuspended, Player.TryBuyDY().DY_type));
    }

    [Fact]
    public void An_offer_that_opens_under_a_tapping_player_sells_nothing_until_he_rests()
    {
        using var game = GoHome();
        var offer = OfferUI.Open<AttachGiftUI>(Models.Get<PopGiftModel>().GetGiftConfig(BundleType.NormalGift_1)!.Value);
        App.Advance(0.2);
        var price = (UiNode)offer.sceneObject.Find("Buy_Btn")!;
        // Twelve taps, a quarter of a second apart, go on for three seconds. None may open the
        // payment box, so the wait starts again with each tap and doesn't just run from the
        // opening.
        for (var tap = 0; tap < 12; tap++)
        {
            Pilot.Tap(price);
            App.Advance(0.25);
        }
        Assert.False(App.IsSuspended);

        // Together with the last quarter second this makes 0.75 seconds of rest, after which a tap
        // counts again.
        App.Advance(0.5);
        Pilot.Tap(price);
        App.Advance(0.5);
        Assert.True(App.IsSuspended);
    }

    /// <summary>
    /// The game starts in a level, so home can be entered only once that level is being played. The
    /// caller owns the returned game and must dispose it.
    /// </summary>
    private static DesktopGame GoHome()
    {
        var game = new DesktopGame("""{"Interstitials":true}""", money: 1_000_000);
        App.AdvanceUntil(() => GameControl.I.GetGameState() == nameof(GamePlayState));
        GameControl.I.GoBackHomeUI(false);
        // Until the tabs exist, the left side is null and compares as not true, so the wait goes
        // on.
        App.AdvanceUntil(() => Windows.GetUI<TagUI>()?.Await().IsCompleted == true);
        App.Advance(1);
        return game;
    }

    private static ShopUI OpenShop()
    {
        HomeMessages.ChoosePage.Send(nameof(ShopUI));
        App.Advance(1.5);
        return Windows.GetUI<ShopUI>()!;
    }

    /// <summary>
    /// The text is looked up in the current language. A label that exists but is hidden doesn't
    /// count.
    /// </summary>
    private static bool ShowsDailyBundle(ShopUI shop) => shop.Get("Content").All<Label>().Any(label => label.Text == GameFrameEntry.GetModule<LangModule>().Get("Daily Package") && label.IsActiveInTree);

    // Scrolls until the button is not covered by the counter above or the tabs below.
    private static void ScrollTo(ScrollBox list, Button button)
    {
        // Goes from 1 towards 0 in steps of 0.05 and stops as soon as a tap would reach the
        // button, so at most about twenty positions are tried.
        for (var place = 1f; place > 0 && Pilot.WhyNotTappable(button) is not null; place -= 0.05f)
        {
            list.Scrolled = new(0, place);
            App.Advance(0.1);
        }
    }

    /// <summary>
    /// A button without such a label gives an empty text, which matches no price, instead of an
    /// error.
    /// </summary>
    private static string Price(Button button) => button.Find("LastPrice") is Label label ? label.Text : "";

    // Compares the amount of coins, since two products may have the same price.
    private static bool Shows(Button button, ShopMessageConfig row) => button.Parent!.All<Label>().Any(label => label.Text == $"{row.coinCount:N0}");

    private static void Buy(Button button)
    {
        Pilot.Tap(button);
        App.Advance(1);
        // The payment box is the newest child of the system layer. The two seconds afterwards give
        // the goods time to arrive.
        Pilot.Tap(((UiNode)UiRoot.Of(UiLayer.System).Children[^1]).Named<Button>("BtnBuy")!);
        App.Advance(2);
    }
}
