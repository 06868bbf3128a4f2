/*
 * Checks that rewards reach the player and that the coin counter on the home screen catches up
 * with them. The tests of plain rewards compare the player's belongings before and after an action
 * through GainOf. The others give coins, open or skip the window or animation that presents them,
 * and then compare the counter's text with the real balance. Balance and counter are separate:
 * coins are owned at once, while the counter may wait for a window.
 */
using Brevonet;
using Diorama;
using Ternalis.Tests.Windows;
using Ternalis.UI.MainMenu;
using Ternalis.UI.MineGameMain;
using static Brevonet.BaseConfig;

namespace Ternalis.Tests.Player;

public sealed class RewardTests
{
    private const int Hint = (int)PropType.NOTICE;

    private static string CounterAtHome => Screen.Text<MainMenuUI>("TxtCoin");

    /// <param name="gain">Coins, hints, lives, minutes of endless lives, minutes of free hints.</param>
    [Theory]
    [InlineData(new[] { (int)PropType.Coin, 50 }, new[] { 50, 0, 0, 0, 0 })]
    [InlineData(new[] { Hint, 2 }, new[] { 0, 2, 0, 0, 0 })]
    [InlineData(new[] { (int)PropType.HP, 30 }, new[] { 0, 0, 0, 30, 0 })]
    [InlineData(new[] { ActivityModel.FreeUse, Hint, 15 }, new[] { 0, 0, 0, 0, 15 })]
    [InlineData(new[] { Hint, 0 }, new[] { 0, 0, 0, 0, 0 })]
    public void Entries_of_the_tables_give_what_they_say(int[] entry, int[] gain)
    {
        using var game = Game.AtHome();
        // Lives are full beforehand because unlimited lives may also fill them up, which would
        // show as a gain in the third column.
        Game.Player.HpValue = Game.Player.MAX_HP();
        // An entry is a pair of prop and amount, or three numbers when it begins with FreeUse:
        // then come the prop and the minutes. An amount of lives in a table means minutes without
        // limit, so HP with 30 adds to the fourth column.
        Assert.Equal(gain, GainOf(() => Reward.Of(new ListArrayInt { datas = entry }).Give()));
    }

    [Fact]
    public void Coins_and_lives_can_be_given_like_any_prop()
    {
        using var game = Game.AtHome();
        Game.Player.HpValue = 1;
        // Unlike in the tables, the amount for HP means single lives here. Starting from 1 leaves
        // room for both.
        Assert.Equal([50, 0, 2, 0, 0], GainOf(() =>
        {
            Game.Control.AddProp((int)PropType.Coin, 50);
            Game.Control.AddProp((int)PropType.HP, 2);
        }));
    }

    [Fact]
    public void Coins_shown_in_a_window_are_counted_at_home_when_it_closes_even_if_they_were_not_collected()
    {
        using var game = Game.AtHome(12);
        var before = CounterAtHome;
        new Reward(PropType.Coin, 60).Give();
        Screen.Open(CommonRewardUI.Open([new ListArrayInt { datas = [(int)PropType.Coin, 60] }]));
        // While the window presents the coins, the counter must still show the old number,
        // although the balance has already grown.
        Assert.Equal(before, CounterAtHome);

        GameFrameEntry.GetModule<UIModule>().Close<CommonRewardUI>();
        App.Advance(2);

        Assert.Equal($"{Game.Player.Coins:N0}", CounterAtHome);
    }

    [Fact]
    public void The_gift_for_a_place_is_the_player_s_even_if_its_window_never_appears()
    {
        using var game = Game.AtHome(12);
        var prizes = RankControl.I.GetRankAwardData(2, take: true)!;
        // The balance is read after the award was taken and the prizes are still added to it, so
        // GetRankAwardData itself pays nothing. The payment has to come with the window, even when
        // that is closed at once.
        var coins = Game.Player.Coins + prizes.Where(static prize => prize.PropId == (int)PropType.Coin).Sum(static prize => prize.Count);

        RankGiftUI.Open(prizes, 2).CloseSelf();
        App.Advance(2);

        Assert.Equal((coins, $"{coins:N0}"), (Game.Player.Coins, CounterAtHome));
    }

    [Fact]
    public void A_flight_of_no_coins_leaves_the_counter_right()
    {
        using var game = Game.AtHome(12);
        new Reward(PropType.Coin, 20).Give();
        // No coin flies, so no arriving coin can update the counter; it must reach the balance all
        // the same.
        Game.Control.PlayCoinAni(0, 20);
        App.Advance(2);
        Assert.Equal($"{Game.Player.Coins:N0}", CounterAtHome);
    }

    private static int[] GainOf(Action action)
    {
        var before = Belongings();
        action();
        // The differences keep the order of Belongings, which the expected arrays rely on.
        return [.. Belongings().Zip(before, static (after, before) => after - before)];
    }

    /// <summary>
    /// The time of free hints is parsed as plain minutes such as "15m". A time of an hour or more
    /// contains an "h" and would make int.Parse throw, so test entries must stay below that.
    /// </summary>
    private static int[] Belongings() =>
    [
        Game.Player.Coins, Game.Player.GetPropCount(Hint), Game.Player.HpValue,
        Minutes(Game.Player.InfiniteHpEnd), Models.Get<TimeModel>().IsPropInfinite(Hint) ? int.Parse(Models.Get<TimeModel>().GetPropTime(Hint).TrimEnd('m')) : 0,
    ];

    /// <summary>
    /// A time that is over counts as 0, not as negative minutes. Rounding absorbs the seconds that
    /// pass during a test.
    /// </summary>
    private static int Minutes(DateTime end) => Math.Max(0, (int)Math.Round((end - TimeUtil.DeviceNow).TotalMinutes));
}
