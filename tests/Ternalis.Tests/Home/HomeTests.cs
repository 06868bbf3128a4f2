/*
 * Checks the home screen by driving a running game with simulated taps, messages and time. A test
 * starts a game in a using block, sets the player's lives, coins or language, lets frames pass
 * with App.Advance and then reads labels, windows and tappability. Effects need those frames, so
 * an assertion placed before the advance would see the old state. Pilot.WhyNotTappable returns
 * null when a node can be tapped, which is why Assert.Null on it means "the button works". The
 * helpers Home and Text at the end look the window up anew on each use.
 */
using System.Numerics;
using Brevonet;
using Diorama;
using Diorama.Tools;
using Diorama.Ui;
using Ternalis.Tests.Windows;
using Ternalis.UI.MainMenu;
using Ternalis.UI.MineGameMain;
using ShopUI = Ternalis.UI.MainMenu.ShopUI;

namespace Ternalis.Tests.Home;

public sealed class HomeTests
{
    [Fact]
    public void Home_shows_level_lives_and_coins_as_they_change()
    {
        using var game = Game.AtHome(level: 12);
        // ReduceHp takes 5 lives to 4, which also starts the countdown to the next life. The coin
        // change adds just the difference to 1250, so the result doesn't depend on the coins a new
        // player starts with.
        Game.Player.HpValue = 5;
        Game.Player.ReduceHp();
        Game.Player.CoinChange(true, 1250 - Game.Player.Coins);
        App.Advance(3);

        Assert.Equal(("12", "4", "1,250"), (Text("TxtLevel"), Text("TxtHp"), Text("TxtCoin")));
        // About three seconds of the thirty minutes have passed. The prefix accepts 29:50 to
        // 29:59, so a few frames more or less don't matter.
        Assert.StartsWith("29:5", Text("TxtCountDown"));
        Assert.True(Home.Get("HPAdd").Active);

        // 3600 + 300 + 30 seconds are 1:05:30. A second later 1:05:29 is left and shown as 01:06,
        // so the minutes are rounded up and the seconds dropped.
        Game.Player.AddInfiniteHp(3600 + 5 * 60 + 30);
        App.Advance(1);
        Assert.Equal("01:06", Text("TxtCountDown"));
        Assert.Equal("h", Text("TxtHours"));
        Assert.False(Home.Get("HPAdd").Active);

        // No coins change here. The label has to rewrite its number because the language alone
        // changes the thousands separator.
        GameFrameEntry.GetModule<LangModule>().LangType = ELangType.Ge;
        App.Advance(1);
        Assert.Equal("1.250", Text("TxtCoin"));
    }

    [Fact]
    public void Level_and_start_button_are_hidden_behind_screens_that_pause_the_game()
    {
        using var game = Game.AtHome();
        // The suspension lasts until the inner block ends, so the first half second fades the node
        // out and the second one, after the block, brings it back.
        using (App.Suspend())
        {
            App.Advance(0.5);
            Assert.Equal(0, Home.Get("Front").Opacity);
        }
        App.Advance(0.5);
        Assert.Equal(1, Home.Get("Front").Opacity);
    }

    [Fact]
    public void The_tab_bar_lists_its_tabs()
    {
        using var game = Game.AtHome();
        var tabs = Screen.WaitFor<TagUI>().Get("MultiWindows").Get<MultiWindows>()!.windowCtrs;

        // The tab with the empty name is home itself. The same empty string sent through
        // ChoosePage leads home in the shop test below.
        Assert.Equal([("", null), ("ShopUI", null), ("CollectAlbumUI", "AlbumRedDot"), ("FGuildHallUI", "GuideRedDot")], tabs.Select(tab => (tab.name, tab.redDot?.Name)));
        Assert.Equal("HomeIcon", tabs[0].doScaleImg!.Name);
        Assert.All(tabs, tab => Assert.NotNull(((Picture)tab.doScaleImg!).Sprite));
    }

    /// <param name="page">The page that the player opens from the shop.</param>
    [Theory]
    [InlineData("", 1)]
    [InlineData(nameof(CollectAlbumUI), 0)]
    public void The_shop_s_return_action_only_runs_on_the_way_home(string page, int returns)
    {
        using var game = Game.AtHome(level: 12);
        App.Advance(1);
        var returned = 0;
        HomeMessages.OpenShop.Send(() => returned++);
        var shop = Screen.Open(Screen.WaitFor<ShopUI>());
        Assert.Equal((0, 0), (shop.sceneObject.LocalPosition.X, returned));

        // For page "" the steps are home, home, shop, home: the action runs on the first step and
        // is used up, so the count stays 1. For the album the steps are album, home, shop, home:
        // leaving sideways drops the action, and neither later way home runs it, so the count is
        // 0.
        foreach (var next in new[] { page, "", nameof(ShopUI), "" })
        {
            HomeMessages.ChoosePage.Send(next);
            App.Advance(1);
            Assert.Equal(next == nameof(ShopUI), shop.sceneObject.LocalPosition.X == 0);
        }
        // Comparing the window too shows that the shop is moved aside and back, not closed and
        // opened again.
        Assert.Equal((returns, shop), (returned, Game.Window<ShopUI>()));
    }

    [Fact]
    public void Another_home_screen_finds_its_pictures_in_one_atlas()
    {
        using var game = new Game();

        // The load finishes later and hands the atlas to SetMainTexture, which fills mainDic, so
        // the test polls the dictionary before it counts.
        ResLoadHelper.LoadAsset($"{AppSetting.UIAtlasDir}skin.spriteatlas", Game.Player.SetMainTexture);
        Game.Until(() => Game.Player.mainDic.Count > 0);

        Assert.Equal(14, Game.Player.mainDic.Count);
    }

    [Fact]
    public void Without_lives_the_start_leads_to_the_lives_and_back()
    {
        using var game = Game.AtHome(level: 2);
        Game.Player.HpValue = 0;

        Screen.Tap<MainMenuUI>("BtnStart");
        Assert.Null(Game.Window<GameReadyUI>());
        Screen.Tap<GetHPUI>("BtnClose");

        Assert.Null(Pilot.WhyNotTappable(Home.Get("BtnStart")));
    }

    [Fact]
    public void Without_lives_the_habit_to_start_with_two_taps_costs_no_coins()
    {
        using var game = Game.AtHome(level: 12);
        (Game.Player.HpValue, Game.Player.Coins) = (0, 1000);

        Pilot.Tap(Home.Get("BtnStart"));
        // The second tap comes 0.8 seconds after the first, when GetHPUI is already open, and goes
        // to its BuyHP button. It must not count as a purchase.
        App.Advance(0.8);
        Pilot.Tap(Game.Window<GetHPUI>()!.Get("BuyHP"));
        App.Advance(0.5);

        Assert.Equal(1000, Game.Player.Coins);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)] // today's free lives are used up
    public void Where_a_level_starts_no_coins_are_taken_for_lives(bool hasVideo)
    {
        using var game = Game.AtHome(level: 12);
        Game.Player.MagnetTipBool = Game.Player.ClockTipBool = true; // without explanations
        Screen.Tap<MainMenuUI>("BtnStart");
        var button = Screen.Get<GameReadyUI, Button>("StartGame");
        // The point is kept in screen coordinates, because the window with this button is closed
        // again before the point is tapped. 80 units left of the centre is where a player's finger
        // may well land.
        var start = button.ToScreen(button.Rect.Center - new Vector2(80, 0)); // few tap its very middle
        Screen.Tap<GameReadyUI>("GameReadyCloseBtn");
        (Game.Player.HpValue, Game.Player.Coins) = (0, 1000);
        // With the video limit of the day used up, GetHPUI hides BtnVideo and may arrange its
        // other buttons differently, so both layouts are tried at the same point.
        if (!hasVideo)
            Game.Player.SetVideoLimit(VideoLimitType.HpGift, 2, perDay: true);

        Screen.Tap<MainMenuUI>("BtnStart");
        App.Advance(3);
        Assert.Equal(hasVideo, Screen.Shows<GetHPUI>("BtnVideo"));
        Pilot.Tap(start);
        App.Advance(1);

        Assert.Equal(1000, Game.Player.Coins);
    }

    [Theory]
    [InlineData(1, false)]
    [InlineData(2, true)]
    public void Only_the_first_level_starts_without_a_choice_of_helpers(int level, bool hasChoice)
    {
        using var game = Game.InLevel(level);
        Game.GoHome();

        Screen.Tap<MainMenuUI>("BtnStart");
        App.Advance(1);

        // The expected values are opposites: level 1 goes straight into the level with no
        // GameReadyUI, while level 2 shows that window and stays at home.
        Assert.Equal((hasChoice, !hasChoice), (Game.Window<GameReadyUI>() is not null, Game.IsInLevel));
    }

    [Theory]
    [InlineData(4, nameof(GetHPUI))]
    [InlineData(5, nameof(JoinGuildUI))]
    public void The_counter_of_lives_leads_to_more_lives_or_to_the_guild_that_can_send_some(int lives, string window)
    {
        using var game = Game.AtHome(level: 30);
        Game.Player.HpValue = lives;

        Screen.Tap<MainMenuUI>("BtnHp");

        // The window is looked up by name because its type differs between the two rows: 4 lives
        // open GetHPUI, 5 open JoinGuildUI.
        Assert.NotNull(GameFrameEntry.GetModule<UIModule>().GetUI(window));
    }

    [Fact]
    public void Home_takes_taps_again_after_every_window()
    {
        using var game = Game.AtHome(level: 2);
        (Action Open, Action Close)[] windows =
        [
            (() => Screen.Tap<MainMenuUI>("BtnSetting"), () => Screen.Tap<SettingUI>("closeSetting_Btn")),
            (() => Screen.Open<GetHPUI>(), () => Screen.Tap<GetHPUI>("BtnClose")),
            (() => Screen.Open(BuyPropUI.Open(PropType.NOTICE, inLevel: false)), () => Screen.Tap<BuyPropUI>("BuyPropCloseBtn")),
            (() => Screen.Open(AlertUI.Open(new DialogInfo { onSure = () => { } })), () => Screen.Tap<AlertUI>("ConfirmBtn")),
            (() => Activities.ShowRewardUI(1), () => Screen.Tap<CommonRewardUI>("collectBtn")),
            (() => HomeMessages.Mask.Send(true), BoxMessages.CheckProgress.Send),
            (() => HomeMessages.Mask.Send(true), () => { Screen.Open<SettingUI>(); Screen.Tap<SettingUI>("closeSetting_Btn"); }),
        ];

        foreach (var (open, close) in windows)
        {
            open();
            App.Advance(1);
            Assert.NotNull(Pilot.WhyNotTappable(Home.Get("BtnStart")));
            close();
            // Nothing is advanced here after close(), so the button has to be free as soon as the
            // closing step returns. That also makes it the starting condition of the next row.
            Assert.Null(Pilot.WhyNotTappable(Home.Get("BtnStart")));
        }
    }

    [Fact]
    public void Coins_of_a_reward_are_counted_when_they_have_flown()
    {
        using var game = Game.AtHome();
        var coins = Game.Player.Coins;
        // In a reward entry, datas[0] is the id of the prop and datas[1] its count.
        var prize = Activities.GetRewardConfig(1).ActivityReward.First(reward => reward.datas[0] == (int)PropType.Coin).datas[1];

        Activities.AddReward(1);
        Activities.ShowRewardUI(1);
        App.Advance(2);
        // AddReward has already paid the prize, while ShowRewardUI only displays it. Until the
        // reward is collected, the label keeps the old number although the player owns more.
        Assert.Equal(($"{coins:N0}", coins + prize), (Text("TxtCoin"), Game.Player.Coins));
        Screen.Tap<CommonRewardUI>("collectBtn");
        App.Advance(2);

        Assert.Equal($"{coins + prize:N0}", Text("TxtCoin"));
    }

    /// <summary>
    /// Gives null when home isn't open, and the caller then fails at its first access.
    /// </summary>
    private static MainMenuUI Home => Game.Window<MainMenuUI>()!;

    private static string Text(string name) => Home.Get<Label>(name).Text;
}
