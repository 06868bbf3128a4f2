/*
 * Brings shop windows and GetHPUI into particular states by changing player and festival data and
 * by tapping through the game. The openers call App.Advance between steps, so that a window or
 * button has time to appear before the next step looks for it. Changes to coins, coupons and
 * HpValue stay in place for the stops that follow.
 */
using CommonGameModule.Debugger;
using Diorama;
using Diorama.Tools;
using Diorama.Ui;
using Ternalis;
using Ternalis.UI.MainMenu;
using Ternalis.UI.MineGameMain;

namespace Workshop.Tours;

internal sealed class ShopStops : SubjectSamples
{
    public override IReadOnlyList<WindowSample> AtHome =>
    [
        new("ShopUI", ShowCoupons),
        new("Little_ShopUI", BuyCardWithoutCoins),
        new("GetHPUI", static () => { Player.HpValue = 0; GetHPUI.Open(); }),
    ];

    public override IReadOnlyList<WindowSample> InLevel =>
    [
        new("Little_ShopUI", static () => OpenAll(1)),
        new("Little_ShopUI", static () => OpenAll(0)),
    ];

    // Coupons reduce some prices during the festival.
    private static void ShowCoupons()
    {
        var festival = ConfigMgr.Instance.dicActivity[(int)ActivityCategory.Spring];
        // Puts the current server time inside the festival, from 3600 before it to 3600 after it.
        var now = (int)TimeUtil.severTime;
        (festival.EveryMonth, festival.StartTimeStamp, festival.EndTimeStamp) = (0, now - 3600, now + 3600);
        foreach (var coupon in (int[])[11001, 11002])
            Player.AddProp(coupon, 1);
        HomeMessages.ChoosePage.Send("");
        HomeMessages.ChoosePage.Send("ShopUI");
        App.Advance(1.5);
        ShopMessages.Refresh.Send();
        ((ScrollBox)Windows.GetUI<Ternalis.UI.MainMenu.ShopUI>()!.Get("Content")).Scrolled = new(0, 0.5f);
        // Moves the end to just before now, so the festival is over for later stops. This has to
        // come after the shop was refreshed with the coupons.
        festival.EndTimeStamp = now - 1;
    }

    // The first card is free, the third one costs coins.
    private static void BuyCardWithoutCoins()
    {
        Player.Coins = 10;
        var cards = FlipCardUI.Open();
        App.Advance(7);
        foreach (var button in (string[])["ClickBtn", "BuyBtn"])
        {
            // Searches again for each name, since the button must be active at the moment of the
            // tap.
            Pilot.Tap(cards.Get("Panel").All<Button>().First(found => found.Name == button && found.IsActiveInTree));
            App.Advance(2);
        }
        // The cards are hidden behind the shop and would return.
        cards.CloseSelf();
    }

    private static void OpenAll(float place)
    {
        var shop = Little_ShopUI.Open(static () => { });
        App.Advance(1);
        Pilot.Tap(shop.Get("moreBtn"));
        App.Advance(1);
        ((ScrollBox)shop.Get("Content")).Scrolled = new(0, place); // 1 is the top of the list
    }
}
