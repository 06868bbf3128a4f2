/*
 * Plays the game with a player who owns too few coins and follows the way from an offer to the
 * shop and back. Four offers inside a level share one theory, which looks up in Offers how to
 * bring up the window and which button buys. The lives window, the lucky cards and the helper
 * offer at home have tests of their own, because the shop or the way back differs. Little_ShopUI
 * is closed with its own button, while ShopUI at home is left through TagUI or Escape.
 */
using Brevonet;
using Diorama;
using Diorama.Tools;
using Diorama.Ui;
using Ternalis.Tests.Windows;
using Ternalis.UI.MainMenu;

namespace Ternalis.Tests.Shop;

/// <summary>Without enough coins, buying opens the shop, which leads back to the same offer.</summary>
public sealed class ShortOfCoinsTests
{
    /// <summary>
    /// Keyed by the window name that the theory passes in and GetUI looks up, so a new entry also
    /// needs its InlineData. The actions reach into Game.Control and may run only once a level is
    /// open.
    /// </summary>
    private static readonly Dictionary<string, (Action Open, string Button)> Offers = new()
    {
        ["TimeoutUI"] = (static () => App.AdvanceUntil(static () => Game.Control.GameState == GameState.GameTimeout, 300), "BtnBuy"),
        ["BackHoldUI"] = (static () => Game.Control.SlotReadyToFail(), "BtnBuy"),
        ["LoseUI"] = (static () => UI.MineGameMain.LoseUI.Open(static () => { }, ConfigMgr.Instance.settingConfig.BackReviveCoin), "BtnBuy"),
        ["BuyPropUI"] = (static () => { Game.Control.Pause("test"); BuyPropUI.Open(PropType.Fan, inLevel: true, static () => Game.Control.Resume("test")); }, "BuyProp_3"),
    };

    [Theory]
    [InlineData("TimeoutUI")]
    [InlineData("BackHoldUI")]
    [InlineData("LoseUI")]
    [InlineData("BuyPropUI")]
    public void A_level_stands_still_while_its_player_shops(string window)
    {
        using var game = Game.InLevel(8);
        Game.Player.Coins = 10;
        var (open, button) = Offers[window];
        open();
        Tap(button);

        Screen.WaitFor<Little_ShopUI>();
        // Read once the shop is up, so the seconds spent on opening windows don't count. Five
        // seconds later the clock must show the same value.
        var time = Game.Control.GameProgressTime;
        App.Advance(5);
        Assert.Equal((time, 10), (Game.Control.GameProgressTime, Game.Player.Coins));
        Assert.Null(Find());

        Screen.Tap<Little_ShopUI>("closeShop_Btn");
        App.Advance(1);
        Assert.NotNull(Find());
        Assert.Equal(time, Game.Control.GameProgressTime);
        Assert.Null(Game.Window<Little_ShopUI>());

        BaseUI? Find() => GameFrameEntry.GetModule<UIModule>().GetUI(window);

        void Tap(string name)
        {
            // Without a window the expression is null, which isn't true, so the wait goes on until
            // the window exists and its Await has completed.
            Game.Until(() => Find()?.Await().IsCompleted == true);
            App.Advance(1);
            Pilot.Tap(Find()!.Get(name));
            App.Advance(1);
        }
    }

    /// <summary>
    /// Only the state after the shop has closed is checked, so the test holds whether the lives
    /// window stays open beneath the shop or is opened again.
    /// </summary>
    [Fact]
    public void Lives_that_are_too_dear_in_a_level_stay_on_offer_below_the_shop()
    {
        using var game = Game.InLevel(8);
        (Game.Player.Coins, Game.Player.HpValue) = (10, 0);
        Screen.Open(GetHPUI.Open());
        Screen.Tap<GetHPUI>("BuyHP");

        Screen.Tap<Little_ShopUI>("closeShop_Btn");

        Assert.Null(Game.Window<Little_ShopUI>());
        Assert.True(Screen.Shows<GetHPUI>("BuyHP"));
    }

    [Fact]
    public void Lucky_cards_that_are_too_dear_wait_behind_the_shop()
    {
        using var game = Game.AtHome(12);
        var cards = Screen.Open(UI.MineGameMain.FlipCardUI.Open());
        App.Advance(6);
        Pilot.Tap(Find("ClickBtn")!);
        App.Advance(2);
        // The coins are lowered only after the cards have been turned, just before the purchase
        // that has to fail.
        Game.Player.Coins = 10;
        Pilot.Tap(Find("BuyBtn")!);
        Screen.WaitFor<Little_ShopUI>();
        Assert.Null(Find("BuyBtn"));

        // Stands in for a purchase in the shop: the same button must now be paid for, and no
        // second shop may open.
        Game.Player.Coins = 100;
        Screen.Tap<Little_ShopUI>("closeShop_Btn");
        Pilot.Tap(Find("BuyBtn")!);
        App.Advance(2);
        Assert.Null(Find("BuyBtn"));
        Assert.Null(Game.Window<Little_ShopUI>());

        // WhyNotTappable gives null for a button that can be tapped, so Find returns null both for
        // a missing button and for one that is covered.
        Button? Find(string name) => cards.sceneObject.All<Button>().FirstOrDefault(button => button.Name == name && Pilot.WhyNotTappable(button) is null);
    }

    [Fact]
    public void At_home_the_shops_page_opens_and_going_home_brings_the_offer_back()
    {
        using var game = Game.AtHome(12);
        Game.Player.Coins = 10;
        Screen.WaitFor<TagUI>();
        Screen.Open(BuyPropUI.Open(PropType.Fan, inLevel: false));
        Screen.Tap<BuyPropUI>("BuyProp_3");
        Screen.WaitFor<ShopUI>();
        Assert.Null(Game.Window<BuyPropUI>());

        Screen.Tap<TagUI>("BtnHome");
        Assert.True(Screen.Shows<BuyPropUI>("BuyProp_3"));
        Screen.Tap<BuyPropUI>("BuyPropCloseBtn");

        // Only once: the next return to home doesn't open the offer.
        HomeMessages.ChoosePage.Send("ShopUI");
        App.Advance(1);
        // Goes home by Escape this time, where the first return used the BtnHome button.
        Pilot.Hit(Diorama.Inputs.Key.Escape);
        App.Advance(1);
        Assert.True(Game.Window<TagUI>()!.IsAtHome);
        Assert.Null(Game.Window<BuyPropUI>());
    }
}
