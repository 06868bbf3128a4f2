/*
 * Checks what the player pays and gets for helpers, lives, boxes, wins, events and videos. The
 * usual pattern is to stop one short of a target or price, expect a refusal, add the last one and
 * expect the exact payment. Game.GainOf runs an action and returns the change in each prop, with
 * costs as negative numbers; MustPay compares it with the sum of a table's gift. Progress in boxes
 * and hunts is made through UpdateActivityDataOfLevelUp, which also counts a level with each call,
 * so progress of one kind can add to another.
 */
using Diorama;
using Ternalis.Tests.Match;
using Ternalis.Tests.Windows;
using Ternalis.UI.MineGameMain;
using static Brevonet.BaseConfig;

namespace Ternalis.Tests.Player;

/// <summary>Prices and rewards. The expected numbers are read from the tables, so they can be changed there.</summary>
public sealed class EconomyTests
{
    /// <summary>
    /// Repetitions for tests that draw at random. They expect every outcome to turn up, so a much
    /// smaller number would make them fail by chance.
    /// </summary>
    private const int Draws = 200;

    /// <summary>
    /// The coin hunt is open at this time; its test asserts that first.
    /// </summary>
    private static readonly DateTime Monday = new(2027, 1, 4, 12, 0, 0);

    private static ConfigMgr Tables => ConfigMgr.Instance;

    [Fact]
    public void Helpers_cost_what_the_table_says_one_by_one_and_in_packs()
    {
        using var game = Game.AtHome();
        // wholesalePrice holds the size of the pack and then its price. Rows without both are not
        // sold in packs.
        foreach (var row in Game.Player.allPropList.Where(row => row.wholesalePrice.Length > 1))
        {
            MustCost(row.price, row.id, 1, () => Game.Player.BuyPropByGold(row.id));
            MustCost(row.wholesalePrice[1], row.id, row.wholesalePrice[0], () => Game.Player.TryBuyPropForm_BuyPropUI(row));
        }

        static void MustCost(int price, int prop, int count, Func<bool> buy)
        {
            // One coin short: the purchase is refused and must change nothing at all.
            Game.Player.Coins = price - 1;
            Assert.Empty(Game.GainOf(() => Assert.False(buy())));
            Game.Player.Coins = price;
            var gain = Game.GainOf(() => Assert.True(buy()));
            // Exactly two props change, the coins by the negative price and the helper by its
            // count.
            Assert.Equal((2, -price, count), (gain.Count, gain[(int)PropType.Coin], gain[prop]));
        }
    }

    [Fact]
    public void A_refill_costs_its_price_and_nothing_while_no_life_is_missing()
    {
        using var game = Game.AtHome();
        var price = Game.Player.getPropConfig((int)PropType.HP)!.price;
        (Game.Player.Coins, Game.Player.HpValue) = (2 * price - 1, 1);

        // With 2 × price − 1 coins, the first refill succeeds and leaves price − 1, one coin too
        // few for another.
        Assert.True(Game.Control.GoldBuyHP(true));
        Assert.False(Game.Control.GoldBuyHP(true));
        // With no lives left, the missing coin is the only reason to refuse.
        Game.Player.HpValue = 0;
        Assert.False(Game.Control.GoldBuyHP(true));

        Assert.Equal((price - 1, 0), (Game.Player.Coins, Game.Player.HpValue));
    }

    [Fact]
    public void Boxes_open_at_their_number_and_hold_what_the_table_says()
    {
        using var game = Game.AtHome();
        // The last row repeats.
        for (var id = 1; id <= Tables.dicStarBox.Count + 1; id++)
        {
            // One round more than there are rows: beyond the end, Min picks the last row again.
            var row = Tables.dicStarBox[Math.Min(id, Tables.dicStarBox.Count)];
            // One star short of the target, so the box stays shut until the next call adds the
            // last star.
            Activities.UpdateActivityDataOfLevelUp(stars: row.Star - 1);
            Assert.False(Activities.GetStarReward());
            Activities.UpdateActivityDataOfLevelUp(stars: 1);
            MustPay(row.Gift, () => Assert.True(Activities.GetStarReward()));
        }

        // Each call for stars above has also counted a level, so some level boxes are already due.
        // They are opened here without a check of their gifts.
        while (Activities.GetLevelBoxReward())
            continue;
        for (var i = Activities.LevelCount; i > 0; i--)
            Assert.False(Activities.GetLevelBoxReward());
        // Starts at the box that is next after those opened above. Starting at 1 would compare
        // gifts with the wrong rows.
        for (var id = Activities.LevelBoxID; id <= Tables.dicLevelBox.Count + 1; id++)
        {
            var row = Tables.dicLevelBox[Math.Min(id, Tables.dicLevelBox.Count)];
            // Levels can only be added one at a time, and the box must refuse at each step before
            // its number is reached.
            while (Activities.LevelCount < row.Lv)
            {
                Assert.False(Activities.GetLevelBoxReward());
                Activities.UpdateActivityDataOfLevelUp(stars: 0);
            }
            MustPay(row.Gift, () => Assert.True(Activities.GetLevelBoxReward()));
        }
    }

    [Fact]
    public void Surplus_stars_and_levels_count_for_the_next_box()
    {
        using var game = Game.AtHome();
        var (stars, levels) = (Tables.dicStarBox[1].Star, Tables.dicLevelBox[1].Lv);
        Activities.UpdateActivityDataOfLevelUp(stars: stars + 2);
        // The call for stars has already counted one level, so the loop goes by LevelCount instead
        // of a fixed number of calls.
        while (Activities.LevelCount < levels + 3)
            Activities.UpdateActivityDataOfLevelUp(stars: 0);

        Assert.True(Activities.GetStarReward() && Activities.GetLevelBoxReward());

        // 2 stars and 3 levels were left over, and both kinds of boxes have moved on to number 2.
        Assert.Equal((2, 2, 3, 2), (Activities.StarCount, Activities.StarBoxID, Activities.LevelCount, Activities.LevelBoxID));
    }

    [Fact]
    public void A_win_pays_coins_stars_and_its_life_and_a_loss_takes_a_life_and_the_streak()
    {
        using var game = Game.AtHome(9);
        (Game.Player.HpValue, Game.Player.MagicBoxLevel) = (4, 1);
        Game.Player.MagnetTipBool = Game.Player.ClockTipBool = true;
        // Read before the win, which moves CurLevel on to 10 and CurLeveCfg with it.
        var coins = Game.Player.CurLeveCfg.coin;

        Game.Control.StartGame();
        Game.Until(() => Game.IsInLevel);
        // Starting a level takes a life at once: 4 becomes 3. The win gives it back.
        Assert.Equal(3, Game.Player.HpValue);
        // Coins are the only gain reported. The life that comes back does not appear here and is
        // checked through HpValue below.
        Assert.Equal(new() { [(int)PropType.Coin] = coins }, Game.GainOf(Game.Control.OnGameSuccess));
        Assert.Equal((10, 4, 2, 1, 3), (Game.Player.CurLevel, Game.Player.HpValue, Game.Player.MagicBoxLevel, Activities.LevelCount, Activities.StarCount));

        Game.GoHome();
        Game.Control.StartGame();
        Game.Until(() => Game.IsInLevel);
        // Time runs out, the player gives up and starts again from the window that follows. The
        // streak falls to 0, while the level, the stars and the progress towards boxes stay.
        Assert.Empty(Game.GainOf(() =>
        {
            Game.Control.OnGameTimeout();
            Game.Control.OnGameFail();
            Screen.Tap<FreeMagnetUI>("StartGame");
        }));
        // One for the lost attempt, one for the next.
        Assert.Equal((10, 2, 0, 1, 3), (Game.Player.CurLevel, Game.Player.HpValue, Game.Player.MagicBoxLevel, Activities.LevelCount, Activities.StarCount));
    }

    [Fact]
    public void A_pass_opens_all_helpers_and_halves_the_wait_for_lives_until_it_ends()
    {
        using var game = Game.AtHome(2);
        // The wait without a pass, measured first as the base for the comparisons.
        var wait = Game.Player.HP_Calculated_Recovery_Speed;

        // 1 starts the pass and 2, further below, ends it.
        Game.Player.RefreshVipUI(1);
        Assert.Equal((true, wait / 2, true), Benefits());
        var pack = Tables.dicShopMessage.Values.First(row => row.productID == "VEMORA.coins1");
        // With a pass, packs of coins pay 30 % more: 100 coins would become 130. The
        // multiplication comes first, as 13 / 10 alone would be 1 in whole numbers.
        Assert.Equal(pack.coinCount * 13 / 10, Game.GainOf(() => ShopMessages.Delivered.Send(new(pack.productID, IapConst.IapProductType.comsumer)))[(int)PropType.Coin]);
        Game.Player.RefreshVipUI(2);
        Assert.Equal((false, wait, false), Benefits());

        static (bool, int, bool) Benefits() => (Game.Player.UnLockAllProp, Game.Player.HP_Calculated_Recovery_Speed, Game.Player.VIP_Buy_Coin_Mult);
    }

    [Fact]
    public void A_streak_puts_as_many_cubes_of_both_kinds_on_the_board_as_the_settings_say()
    {
        using var game = Game.AtHome(9);
        for (var streak = 0; streak <= Tables.settingConfig.Winningstreak.Length; streak++)
        {
            // The board has clocks and lightnings of its own, so each streak is compared with a
            // board without one. For streak 0, this shows that two starts of the same level give
            // equal numbers.
            Game.Player.MagicBoxLevel = 0;
            var without = Cubes();
            Game.Player.MagicBoxLevel = streak;
            // Winningstreak[0] belongs to a streak of 1, hence the − 1.
            var more = streak == 0 ? 0 : Tables.settingConfig.Winningstreak[streak - 1];
            Assert.Equal((without.Clocks + more, without.Lightnings + more), Cubes());
        }

        static (int Clocks, int Lightnings) Cubes()
        {
            Game.Control.StartGame();
            // The cubes load over several frames. Counting before IsComplete could miss some.
            Game.Until(() => Game.IsInLevel && ThribleAssetLoad.Instance is { IsComplete: true });
            var cubes = (Board.Items.Count(static item => item.myName == "3002"), Board.Items.Count(static item => item.myName == "3007"));
            Game.GoHome();
            return cubes;
        }
    }

    [Theory]
    [InlineData(PropType.NOTICE, "BtnNotice", "A", 1)]
    [InlineData(PropType.NOTICE, "BtnNotice", "ABCDEF", 0)]
    [InlineData(PropType.BACK, "BtnBack", "", 0)]
    [InlineData(PropType.BACK, "BtnBack", "A", 1)]
    [InlineData(PropType.Fan, "BtnReform", "A", 1)]
    [InlineData(PropType.ICE, "BtnThunder", "A", 1)]
    public void Helpers_cost_one_of_the_stock_only_when_they_act_and_were_not_given(PropType helper, string button, string row, int cost)
    {
        using var game = Board.Open(9);
        if (row.Length > 0)
            Board.Pick(row);
        // Read after the picks, so only the tap can change it. A full row leaves a hint nothing to
        // do, and with an empty row there is nothing to take back; both must cost nothing.
        var stock = Game.Player.GetPropCount(helper);

        Screen.Tap<GamePlayUI>(button);
        Assert.Equal(stock - cost, Game.Player.GetPropCount(helper));

        // A helper that was given acts without touching the stock, so the number stays as it was
        // after the tap.
        PropMessages.Granted.Send(helper);
        App.Advance(1);
        Assert.Equal(stock - cost, Game.Player.GetPropCount(helper));
    }

    [Fact]
    public void The_first_round_of_the_coin_hunt_differs_from_all_later_ones()
    {
        using var game = new Game(Monday);
        Game.Player.CurLevel = Tables.settingConfig.CoinChallengeLv;
        Assert.True(Activities.IsOpenCoinCollect());

        // Row 1 serves the first round only, and row 2 all later ones. The second 2 proves that it
        // repeats.
        foreach (var round in new[] { 1, 2, 2 })
        {
            var row = Tables.dicCoinCollect[round];
            Collect(coins: row.Target - 1);
            Assert.False(Activities.ReceiveCoinCollectReward());
            Collect(coins: 1);
            MustPay(row.Gift, () => Assert.True(Activities.ReceiveCoinCollectReward()));
        }
    }

    [Fact]
    public void Treasure_hunts_pay_for_each_stage_and_continue_with_another_kind()
    {
        using var game = Game.AtHome();
        var seen = new HashSet<(int, int)>();
        for (var round = 0; round < Draws; round++)
        {
            // Read anew in each round, because claiming the last stage switches to another kind.
            var row = Activities.ModelCollectConfig;
            for (var stage = 0; stage < row.Target.Length; stage++)
            {
                Collect(finds: row.Target[stage] - 1);
                Assert.False(Activities.GetModelCollectReward());
                Collect(finds: 1);
                // Only the gift of this stage is due, not the sum of all stages.
                MustPay([row.Gift[stage]], () => Assert.True(Activities.GetModelCollectReward()));
            }
            // By now the config is that of the next kind, so the pair records a change from the
            // old one to the new one.
            seen.Add((row.ID, Activities.ModelCollectConfig.ID));
        }

        // All pairs of different kinds.
        var kinds = Tables.dicModelCollect.Count;
        // Each kind can be followed by any other but not by itself: three kinds would give 3 × 2 =
        // 6 pairs.
        Assert.Equal(kinds * (kinds - 1), seen.Count);
        Assert.DoesNotContain(seen, change => change.Item1 == change.Item2);
    }

    [Fact]
    public void A_streak_pays_any_of_its_rewards_at_every_third_win()
    {
        using var game = Game.AtHome();
        Game.Player.CurLevel = Tables.settingConfig.ActivityOpenLevel;
        var drawn = new HashSet<int>();
        for (var win = 1; win <= Draws; win++)
        {
            Activities.CurrentContinuousCount++;
            var isDue = win % ActivityModel.WinsForReward == 0;
            Assert.Equal(isDue, Activities.CanGetContinuousReward());
            var gain = Game.GainOf(Activities.CheckContinuousState);
            // A second check after the same win must pay nothing, whether or not a reward was due.
            Assert.Empty(Game.GainOf(Activities.CheckContinuousState));
            if (!isDue)
                continue;
            // The check has drawn the box and left its ID in ContinuousRewardBoxId, so the
            // expected reward can only be looked up afterwards.
            Assert.Equal(Sum(Activities.GetRewardConfig(Activities.ContinuousRewardBoxId).ActivityReward), gain);
            drawn.Add(Activities.ContinuousRewardBoxId);
        }

        // Each reward in the table's row was drawn at least once, and no other.
        Assert.Equal(Tables.dicActivityTime[2].ActivityReward.Order(), drawn.Order());
    }

    [Fact]
    public void A_won_piece_of_a_background_is_always_a_missing_one()
    {
        using var game = Game.AtHome();
        var backgrounds = Models.Get<BgModel>();
        var pieces = backgrounds.GetBgItemByID(1).mapList;

        for (var won = 1; won <= pieces.Count; won++)
        {
            backgrounds.AddReward(1);
            // Pieces won are marked with 1. If a reward hit a piece that the player already has,
            // the number of marks would fall behind won.
            Assert.Equal(won, pieces.Count(piece => piece == 1));
        }
    }

    [Fact]
    public void Every_kind_of_video_has_its_limits()
    {
        using var game = Game.AtHome();
        foreach (var row in Tables.dicVideoLimit.Values)
        {
            foreach (var perDay in new[] { true, false })
            {
                // Each row limits a video per day and per level, and both counters are tested in
                // the same way.
                var (kind, limit) = ((VideoLimitType)row.id, perDay ? row.DayLimit : row.LevelLimit);
                // Goes past the limit, and up to at least 3 watched videos when the limit is 0 or
                // negative.
                for (var watched = 0; watched <= Math.Max(limit, 3); watched++)
                {
                    // A negative limit means unlimited, and 0 means never. With a limit of 2, the
                    // answers are true, true, false.
                    Assert.Equal(limit < 0 || watched < limit, Game.Player.GetVideoLimit(kind, perDay));
                    Game.Player.SetVideoLimit(kind, 1, perDay);
                }
                Game.Player.SetVideoLimit(kind, 0, perDay, reset: true);
                // After the reset, videos are available again unless the limit is 0.
                Assert.Equal(limit != 0, Game.Player.GetVideoLimit(kind, perDay));
            }
        }
    }

    [Fact]
    public void A_video_pays_the_coins_that_it_has_promised()
    {
        using var game = Game.AtHome();
        for (var i = 0; i < Draws; i++)
        {
            // The promise must be read before the payment, which may draw the next amount.
            var promised = Game.Control.GetLookVideoGetCoin();
            // Amounts are multiples of ten, and the maximum itself is excluded: 3 and 6 in the
            // settings would give 30 to 50 coins.
            Assert.InRange(promised, 10 * Tables.settingConfig.VideoCoinMin, 10 * (Tables.settingConfig.VideoCoinMax - 1));
            Assert.Equal(promised, Game.GainOf(Game.Control.LookVideoGetCoin)[(int)PropType.Coin]);
        }
        // So many videos have used up the daily limit.
        Assert.False(Game.Player.GetVideoLimit(VideoLimitType.AddCoin, perDay: true));
    }

    [Theory]
    [InlineData(2.9, false)]
    [InlineData(3.1, true)]
    public void Days_away_earn_a_gift_and_the_next_one_takes_longer(double days, bool isDue)
    {
        using var game = Game.AtHome();
        // Marks the present as the last visit, from which the days away are counted.
        Game.Player.SetLastRestartGameTime();

        Away(days);
        // Asking uses the gift up, so the second of the two calls, which run from left to right,
        // is always false.
        Assert.Equal((isDue, false), (Game.Player.IsShowReturnGift(), Game.Player.IsShowReturnGift()));
        // After a gift at 3.1 days, another 6.9 are not yet enough. Without one, they are well
        // above the three days that the first gift needs.
        Away(6.9);
        Assert.Equal(!isDue, Game.Player.IsShowReturnGift());

        static void Away(double days) => TimeUtil.severTime += (long)(days * TimeUtil.SecondsPerDay);
    }

    [Fact]
    public void Existing_players_get_new_bundles()
    {
        using var game = Game.AtHome();
        var bundle = Game.Player.GetEveryDayGifts()[0].Id;
        Assert.True(Game.Player.TryBuyEvelyDayGift(bundle, take: true));
        // Adds a bundle of the same type after the player's own list exists, as an update of the
        // tables would.
        Tables.dicShopMessage[999] = new ShopMessageConfig { id = 999, Type = Tables.dicShopMessage[bundle].Type };
        Game.Player.initShopConfig();

        // The bought bundle stays bought, so loading the table again must add the new one without
        // resetting the old.
        Assert.Equal((false, true), (Game.Player.TryBuyEvelyDayGift(bundle, take: false), Game.Player.TryBuyEvelyDayGift(999, take: true)));
    }

    /// <summary>
    /// Sets what a level has yielded and then counts the level, which hands the finds over to the
    /// events. A kind that is not named is set to 0, so no earlier value is counted twice.
    /// </summary>
    private static void Collect(int coins = 0, int finds = 0)
    {
        (Game.Control.CoinCollectCount, Game.Control.ModelCollectCount) = (coins, finds);
        Activities.UpdateActivityDataOfLevelUp(stars: 0);
    }

    /// <summary>
    /// Requires the gain to equal the gift exactly. Each entry holds a prop and its count, and
    /// entries for the same prop are added up, since GainOf reports a prop only once.
    /// </summary>
    private static void MustPay(IEnumerable<ListArrayInt> gift, Action open) => Assert.Equal(Sum(gift), Game.GainOf(open));

    // Lives are minutes. Packs of cards go into the album.
    private static SortedDictionary<int, int> Sum(IEnumerable<ListArrayInt> rewards) =>
        new(rewards.Where(reward => reward.datas[0] != ActivityModel.CardPack).GroupBy(reward => reward.datas[0]).ToDictionary(group => group.Key, group => group.Sum(reward => reward.datas[1])));
}
