/*
 * Follows the boxes that fill up with stars, wins, coins and finds, from the level that fills them
 * to the window that pays. Right after a win ViewQueneManager opens full boxes at home by itself,
 * one after the other, with home darkened meanwhile. A box that was left full waits until the
 * player opens it through its entry or window. Several tests put more into a box than it needs,
 * because the surplus has to count for the next one.
 */
using Brevonet;
using Diorama;
using Diorama.Tools;
using Diorama.Ui;
using Ternalis.Tests.Match;
using Ternalis.Tests.Windows;
using Ternalis.UI.MainMenu;
using Ternalis.UI.MineGameMain;

namespace Ternalis.Tests.Home;

public sealed class FullBoxTests
{
    private static readonly DateTimeOffset Friday = new(2027, 3, 5, 12, 0, 0, TimeSpan.Zero); // a treasure hunt is running

    [Fact]
    public void Full_boxes_open_at_home_one_after_the_other_and_pay_once()
    {
        using var game = Board.Open(level: 12);
        // The first win brings the stars to one below the goal and the others add none, so the
        // final win fills the star box and the level box together.
        for (var win = 1; win < Activities.LevelBox.Lv; win++)
            Activities.UpdateActivityDataOfLevelUp(stars: win == 1 ? Activities.StarBox.Star - 1 : 0);
        Game.Control.CoinCollectCount = Activities.CoinCollectConfig.Target + 3;
        // A gift is a pair of kind and amount. Only coins are summed, since other kinds don't show
        // in the count compared below.
        var prizes = new[] { Activities.StarBox.Gift, Activities.LevelBox.Gift, Activities.CoinCollectConfig.Gift }.SelectMany(gifts => gifts)
            .Where(gift => gift.datas[0] == (int)PropType.Coin).Sum(gift => gift.datas[1]);
        Game.Control.OnGameSuccess();
        var coins = Game.Player.Coins;
        Screen.Tap<GameStarUI>("BtnStart");

        // The taps follow the order in which the windows must appear: stars, wins, then coins. A
        // different order would leave a tap without its window.
        Screen.Tap<StarBoxOpenUI>("BtnClose");
        Screen.Tap<LevelBoxOpenUI>("BtnClose");
        Screen.Tap<CoinCollectUI>("BtnContinue");
        Screen.Tap<CommonRewardUI>("collectBtn");
        Screen.Tap<CoinCollectUI>("BtnClose");
        App.Advance(3);

        Assert.Equal(coins + prizes, Game.Player.Coins);
        // The last win gave three stars, two more than the box needed, and three coins too many.
        Assert.Equal((2, 0, 3), (Activities.StarCount, Activities.LevelCount, Activities.CoinCollectCount));
        Assert.Equal($"{Game.Player.Coins:N0}", Screen.Text<MainMenuUI>("TxtCoin"));
        // Home must take taps again at the end, with no veil or mask left over it.
        Screen.Tap<MainMenuUI>("BtnSetting");
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Home_stays_dark_until_the_window_of_a_full_box_is_there(bool isHunt)
    {
        using var game = Game.InLevel(20, start: Friday);
        if (isHunt)
            Game.Control.ModelCollectCount = Activities.ModelCollectConfig.Target[0];
        else
            FillStarBox();
        Game.Control.OnGameSuccess();
        Screen.Tap<GameStarUI>("BtnStart");
        // The queue starts some time after home appears, and Current is only of use once it is
        // showing.
        Game.Until(() => ViewQueneManager.Instance.IsShowing);
        var veil = Screen.Get<MainMenuUI, UiNode>("Veil");

        // Await() completes when the window is there. Until then the lowest opacity is kept, so
        // that a single bright frame between the steps is enough to fail.
        var (opening, darkness) = (ViewQueneManager.Instance.Current!.Await(), 1f);
        while (!opening.IsCompleted)
        {
            darkness = Math.Min(darkness, veil.Opacity);
            App.Advance(0.01);
        }
        Assert.InRange(darkness, 0.9f, 1);
        App.Advance(1);
        // Once the window has opened, the veil must be gone completely.
        Assert.Equal(0, veil.Opacity);
    }

    [Fact]
    public void No_box_opens_over_a_level_that_was_begun_meanwhile()
    {
        using var game = Board.Open(level: 12);
        FillStarBox();
        Game.Control.OnGameSuccess();
        Screen.Tap<GameStarUI>("BtnStart");
        // Waits for the moment in which home is already blocked for the box but its window isn't
        // open yet.
        Game.Until(() => Game.Window<MainMenuUI>()?.sceneObject.Named<UiNode>("Mask")!.Active == true);

        // Another window that opens and closes in this gap must not lift the mask or let the box
        // out early.
        ViewQueneManager.Instance.Show<SettingUI>();
        Screen.Tap<SettingUI>("closeSetting_Btn");
        Assert.True(Screen.Shows<MainMenuUI>("Mask"));
        Assert.Null(Game.Window<StarBoxOpenUI>());

        // The level begins while the box is still waiting. Five seconds are plenty for it to open
        // wrongly.
        Game.Control.StartGame();
        App.Advance(5);
        Assert.Null(Game.Window<StarBoxOpenUI>());
    }

    [Fact]
    public void A_box_that_was_left_full_waits_for_the_player()
    {
        using var game = Game.AtHome(12);
        FillStarBox();
        Activities.UpdateActivityDataOfLevelUp(stars: 3); // for the next box
        Activities.RefreshStarOldCount();
        // Prize and surplus are read before the tap, because StarBox describes the next box once
        // this one has been opened.
        var prize = Activities.StarBox.Gift[0].datas[1];
        var (coins, rest) = (Game.Player.Coins, Activities.StarCount - Activities.StarBox.Star);

        var button = Screen.Open<StarCollectUI>().Get("BtnContinue");
        Pilot.Tap(button);
        App.Advance(0.03);
        // The second half of a double click must not open the next box.
        Pilot.Tap(button);
        Screen.Tap<CommonRewardUI>("collectBtn");
        // One prize only, and the surplus is untouched, so the second tap did nothing.
        Assert.Equal((coins + prize, rest), (Game.Player.Coins, Activities.StarCount));
        App.Advance(1);
        // StarBox is the next box by now, so the bar has to show the surplus as a share of the new
        // goal.
        Assert.Equal((float)rest / Activities.StarBox.Star, Screen.Get<StarCollectUI, Picture>("ImgBar").Fill, 0.01f);

        // The next box isn't full yet.
        Screen.Tap<StarCollectUI>("BtnContinue");
        // With a box that isn't full the same button only closes the window and pays nothing.
        Assert.Null(Game.Window<StarCollectUI>());
        Assert.Equal(coins + prize, Game.Player.Coins);
    }

    [Fact]
    public void Coins_for_two_chests_open_both_and_home_shows_no_gain_of_zero()
    {
        using var game = Game.AtHome(12);
        Assert.True(Activities.IsOpenCoinCollect());
        // Enough for all chests together, so that opening the first leaves just what the second
        // needs.
        Game.Control.CoinCollectCount = ConfigMgr.Instance.dicCoinCollect.Values.Sum(chest => chest.Target);
        // Passes the coins found in the level on to the activity. No stars are needed here.
        Activities.UpdateActivityDataOfLevelUp(stars: 0);
        Activities.RefreshCoinCollectOldCount();

        TapEntry("BtnCoinCollect");
        foreach (var chest in ConfigMgr.Instance.dicCoinCollect.Values)
        {
            // GainOf compares what the player owns before and after the tap, so the chest has to
            // pay as it opens and not when the reward is collected.
            var gain = Game.GainOf(() => Screen.Tap<CoinCollectUI>("BtnContinue"));
            Assert.Equal(new(chest.Gift.ToDictionary(gift => gift.datas[0], gift => gift.datas[1])), gain);
            Screen.Tap<CommonRewardUI>("collectBtn");
        }
        Screen.Tap<CoinCollectUI>("BtnClose");
        // Looks every tenth of a second for two seconds, because such a text would be visible only
        // briefly.
        for (var time = 0; time < 20; time++)
        {
            App.Advance(0.1);
            Assert.DoesNotContain("+0", Pilot.Texts());
        }
        Screen.Tap<MainMenuUI>("BtnSetting");
    }

    [Fact]
    public void A_full_hunt_waits_for_the_player_even_in_the_next_round()
    {
        // Four days after this Thursday evening it is Monday evening, and the coins gathered
        // before must have outlasted the change of round.
        var thursday = new DateTimeOffset(2027, 3, 4, 20, 0, 0, TimeSpan.Zero);
        using var game = Game.AtHome(12, start: thursday);
        Assert.True(Activities.IsOpenCoinCollect());
        Game.Control.CoinCollectCount = Activities.CoinCollectConfig.Target;
        Activities.UpdateActivityDataOfLevelUp(stars: 1);
        Activities.RefreshCoinCollectOldCount();
        // The prize is noted before the restart, so it is the one of the round in which the box
        // was filled.
        var prize = Activities.CoinCollectConfig.Gift[0].datas[1];
        var coins = Game.Player.Coins;
        App.Step();
        game.Restart(TimeSpan.FromDays(4));

        TapEntry("BtnCoinCollect");
        Screen.Tap<CoinCollectUI>("BtnContinue");
        Screen.Tap<CommonRewardUI>("collectBtn");
        // The old box is emptied to 0 and the activity is open again for the current round.
        Assert.Equal((coins + prize, 0, true), (Game.Player.Coins, Activities.CoinCollectCount, Activities.IsOpenCoinCollect()));
    }

    [Fact]
    public void A_gift_for_finds_that_was_left_waits_at_home_and_surplus_finds_open_the_next()
    {
        using var game = Game.AtHome(20, start: Friday);
        Assert.True(Activities.IsOpenModelCollect());
        var (goals, gifts) = (Activities.ModelCollectConfig.Target, Activities.ModelCollectConfig.Gift);
        // Fills the first two goals and leaves one find over for the third.
        Game.Control.ModelCollectCount = goals[0] + goals[1] + 1;
        Activities.UpdateActivityDataOfLevelUp(stars: 1);
        Activities.RefreshModelCollectOldCount();

        TapEntry("BtnModelCollect");
        var gain = Game.GainOf(() => Screen.Tap<ModelCollectEnterUI>("BtnContinue"));
        Screen.Tap<CommonRewardUI>("collectBtn");
        Assert.Equal(new() { [gifts[0].datas[0]] = gifts[0].datas[1] }, gain);

        // The second gift needs no tap on the entry. Closing the window of the first reward leads
        // on to it and pays it.
        gain = Game.GainOf(() => Screen.Tap<ModelCollectRewardUI>("BtnClose"));
        App.Advance(5);
        Assert.Equal(new() { [gifts[1].datas[0]] = gifts[1].datas[1] }, gain);
        // Two goals are done, so the index is 2, and the one surplus find counts both as present
        // and as already shown.
        Assert.Equal((2, 1, 1), (Activities.ModelCollectTargetCountIndex, Activities.ModelCollectCount, Activities.ModelCollectOldCount));
        Screen.Tap<MainMenuUI>("BtnSetting");
    }

    private static void TapEntry(string name)
    {
        // An entry may be missing, moving or covered while home settles, so this waits until a tap
        // would really reach it.
        Game.Until(() => Entry() is { } entry && Pilot.WhyNotTappable(entry) is null);
        Pilot.Tap(Entry()!);

        // Looks the button up anew at each call and gives null while home has none of that name.
        Button? Entry() => Screen.WaitFor<MainMenuUI>().sceneObject.All<Button>().FirstOrDefault(button => button.Name == name);
    }

    private static void FillStarBox()
    {
        // Adds three stars at a time, so the box may end up to two above its goal. A box that is
        // full already gets nothing.
        while (Activities.StarCount < Activities.StarBox.Star)
            Activities.UpdateActivityDataOfLevelUp(stars: 3);
    }
}
