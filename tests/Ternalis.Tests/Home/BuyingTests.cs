/*
 * Buys hints and lives with exactly the price, with one coin less and with videos, and checks
 * coins and goods together, so that neither can change alone. The prices come from the game's own
 * table, which keeps the tests valid when it changes. Hints are bought in BuyPropUI, whose
 * callback lets the level continue, and lives in GetHPUI.
 */
using Diorama;
using Diorama.Tools;
using Ternalis.Tests.Windows;
using Ternalis.UI.MainMenu;

namespace Ternalis.Tests.Home;

public sealed class BuyingTests
{
    private const PropType Hint = PropType.NOTICE;

    private static PropsConfig Row => Game.Player.getPropConfig((int)Hint)!;

    /// <summary>
    /// The second number of the wholesale entry is the price of a pack, the first is how many
    /// pieces are in it.
    /// </summary>
    private static int Price => Row.wholesalePrice[1];

    private static int Refill => Game.Player.getPropConfig((int)PropType.HP)!.price;

    public enum Way
    {
        Watch,
        Skip,
        GoHome,
    }

    /// <param name="way">What the player does while the coins fly.</param>
    /// <param name="returns">How often the level continues.</param>
    [Theory]
    [InlineData(Way.Watch, 1)]
    [InlineData(Way.Skip, 1)]
    [InlineData(Way.GoHome, 0)]
    public void Exactly_the_price_buys_one_pack_however_the_window_closes(Way way, int returns)
    {
        using var game = Game.InLevel(5);
        Game.Player.Coins = Price;
        var (owned, returned) = (Game.Player.GetPropCount(Hint), 0);
        var window = Screen.Open(BuyPropUI.Open(Hint, inLevel: true, left: () => { returned++; }));

        Pilot.Tap(window.Get("BuyProp_3"));
        // The second tap must neither buy again nor disturb the first purchase, for which the
        // coins are just enough.
        Pilot.Tap(window.Get("BuyProp_3"));
        App.Advance(0.3);
        if (way == Way.Skip)
            Screen.Tap<BuyPropUI>("BtnDirect");
        if (way == Way.GoHome)
            Game.Control.GoBackHomeUI(false);
        // Someone who watches needs the time for the coins to fly, while skipping or going home
        // has to finish within a second.
        App.Advance(way == Way.Watch ? 4 : 1);

        Assert.Null(Game.Window<BuyPropUI>());
        // The pack is paid and delivered in all three cases, but the callback must not continue a
        // level that the player has left.
        Assert.Equal((0, owned + Row.wholesalePrice[0], returns), (Game.Player.Coins, Game.Player.GetPropCount(Hint), returned));
    }

    [Fact]
    public void One_coin_less_buys_nothing()
    {
        using var game = Game.AtHome();
        Game.Player.Coins = Price - 1;
        var owned = Game.Player.GetPropCount(Hint);
        var window = Screen.Open(BuyPropUI.Open(Hint, inLevel: false));

        Screen.Tap<BuyPropUI>("BuyProp_3");
        App.Advance(0.5);

        Assert.Equal((Price - 1, owned), (Game.Player.Coins, Game.Player.GetPropCount(Hint)));
        Assert.Contains("Not enough coins", Pilot.Texts());
    }

    /// <summary>
    /// In the last row the coins would suffice, but no life is missing, so nothing is sold.
    /// </summary>
    [Theory]
    [InlineData(1, 0, true)]
    [InlineData(5, 1, false)] // One coin too few.
    [InlineData(0, 0, false)]
    public void A_refill_fills_up_what_is_missing_for_its_price(int missing, int tooFew, bool isSold)
    {
        using var game = Game.AtHome();
        var lives = Game.Player.MAX_HP() - missing;
        var coins = Refill - tooFew;
        (Game.Player.HpValue, Game.Player.Coins) = (lives, coins);

        Screen.Open<GetHPUI>();
        Screen.Tap<GetHPUI>("BuyHP");

        // A sale takes exactly the price and leaves 0 coins. Otherwise both values must be
        // untouched.
        Assert.Equal(isSold ? (Game.Player.MAX_HP(), 0) : (lives, coins), (Game.Player.HpValue, Game.Player.Coins));
    }

    [Fact]
    public void A_video_brings_a_life_twice_a_day()
    {
        using var game = Game.AtHome(boot: Game.WatchVideos);
        for (var i = 0; i < 2; i++)
        {
            // Sets the lives back to 1 each time, so that each video has to raise them to 2.
            Game.Player.HpValue = 1;
            Screen.Open<GetHPUI>();
            Screen.Tap<GetHPUI>("BtnVideo");
            App.Advance(6);
            Assert.Equal((2, null), (Game.Player.HpValue, Game.Window<GetHPUI>()));
        }
        // After two videos the window still opens, but without the video button.
        Screen.Open<GetHPUI>();
        Assert.False(Screen.Shows<GetHPUI>("BtnVideo"));
    }
}
