/*
 * Checks what the player owns: coins, props, daily bundles, video limits and the contents of
 * chests. Each test starts its own game, acts through Game.Player and reads the balance back from
 * it. Where days or saved files matter, the test moves the clock or restarts the game in between.
 * Several methods take a flag that tells a mere question from a real use, so the order of the
 * calls matters.
 */
using Brevonet;
using Diorama;

namespace Ternalis.Tests.Player;

public sealed class PurseTests
{
    [Fact]
    public void Purchases_need_enough_coins()
    {
        using var game = Game.AtHome();
        var hint = Game.Player.getPropConfig((int)PropType.NOTICE)!;
        Game.Player.Coins = hint.price;

        Assert.True(Game.Player.TryBuyPropForm_BuyPropUI_Single(hint));
        Assert.False(Game.Player.TryBuyPropForm_BuyPropUI_Single(hint));

        // The price was exactly covered, so the first purchase leaves 0 coins and the second is
        // refused without changing anything. The count of 4 is the 3 hints of a new player plus
        // the one bought.
        Assert.Equal((0, 4), (Game.Player.Coins, Game.Player.GetPropCount(hint.id)));
    }

    [Fact]
    public void Prop_messages_contain_the_number_gained_or_left()
    {
        using var game = Game.AtHome();
        var heard = new List<object[]>();
        MsgDispatcher.AddEventListener(GameEvent.PROP_CHANGE, heard.Add);

        Game.Player.AddProp(3004, 2);
        // A use may ask for more than is there: it still succeeds, and its message reports 0 left.
        // The next use finds nothing and returns false.
        Assert.True(Game.Player.UseProp(3004, 5));
        Assert.False(Game.Player.UseProp(3004));
        Game.Player.AddProp(9999, 1);

        // Two messages for four calls: neither the refused use nor the unknown prop 9999 may send
        // one.
        Assert.Equal([[true, 3004, 2], [false, 3004, 0]], heard);
    }

    [Fact]
    public void A_kill_a_moment_later_undoes_nothing()
    {
        using var game = Game.AtHome();
        Game.Player.CoinChange(true, 900);
        Game.Player.TryBuyPropForm_BuyPropUI(Game.Player.getPropConfig((int)PropType.Fan)!);
        var (coins, fans) = (Game.Player.Coins, Game.Player.GetPropCount(PropType.Fan));
        // A frame has to pass, because changes are written in the frame after them. Nothing here
        // calls SaveAll, so the restart shows what this ordinary saving keeps.
        App.Step();
        Game.Player.MagicBoxLevel = 2;
        Models.Get<BgModel>().UnlockOneMap(1);
        Game.Player.SetVideoLimit(VideoLimitType.AddCoin, 5, perDay: true);
        App.Step();

        game.Restart();

        Assert.Equal((coins, fans, 2), (Game.Player.Coins, Game.Player.GetPropCount(PropType.Fan), Game.Player.MagicBoxLevel));
        // Five coin videos were recorded for the day, which uses up the limit, so false proves
        // that the record survived.
        Assert.Equal((true, false), (Models.Get<BgModel>().GetBgItemByID(1).unlock, Game.Player.GetVideoLimit(VideoLimitType.AddCoin, perDay: true)));
    }

    [Fact]
    public void Daily_bundles_return_at_midnight()
    {
        using var game = new Game(new DateTime(2027, 3, 5, 23, 0, 0));
        var gift = Game.Player.GetEveryDayGifts()[0].Id;
        Game.Player.CurDayOverLevels = 7;

        Assert.True(Game.Player.TryBuyEvelyDayGift(gift, take: true));
        // The bundle has been taken, so even asking with take: false is refused.
        Assert.False(Game.Player.TryBuyEvelyDayGift(gift, take: false));
        // From 23:00, 3602 seconds lead two seconds past midnight, which must renew the bundle and
        // clear the day's level count while the game runs.
        App.Advance(3602, 1);

        Assert.True(Game.Player.TryBuyEvelyDayGift(gift, take: false));
        Assert.Equal(0, Game.Player.CurDayOverLevels);
    }

    [Fact]
    public void Videos_are_limited_by_day_and_by_level()
    {
        using var game = Game.AtHome();
        for (var i = 0; i < ConfigMgr.Instance.dicVideoLimit[(int)VideoLimitType.Notice].DayLimit; i++)
        {
            Assert.True(Game.Player.GetVideoLimit(VideoLimitType.Notice, perDay: true));
            Game.Player.SetVideoLimit(VideoLimitType.Notice, 1, perDay: true);
        }

        Assert.False(Game.Player.GetVideoLimit(VideoLimitType.Notice, perDay: true));
        // The day and the level have separate counters, and so has each kind of video: a used-up
        // day for Notice blocks neither of these two.
        Assert.True(Game.Player.GetVideoLimit(VideoLimitType.Notice, perDay: false));
        Assert.True(Game.Player.GetVideoLimit(VideoLimitType.Back, perDay: true));
        App.Advance(TimeSpan.FromDays(1).TotalSeconds, 60);
        Assert.True(Game.Player.GetVideoLimit(VideoLimitType.Notice, perDay: true));

        // The clock was ahead and is corrected.
        Game.Player.SetVideoLimit(VideoLimitType.Notice, 99, perDay: true);
        // The 99 videos now belong to a day in the future. Any day other than the current one must
        // count as over, or the player would be locked out for a month.
        Clock.SetWall(Clock.Wall.AddDays(-30));
        Assert.True(Game.Player.GetVideoLimit(VideoLimitType.Notice, perDay: true));
    }

    [Fact]
    public void No_chest_is_empty()
    {
        using var game = Game.AtHome();

        for (var i = 0; i < 100; i++)
        {
            foreach (var prizes in new[] { Game.Player.OpenReturnChest(), Game.Player.OpenTurnTableChest() })
            {
                Assert.NotEmpty(prizes);
                // A prop may appear once in a chest, so equal prizes have to be merged into one
                // entry with a larger count.
                Assert.Equal(prizes.Count, prizes.DistinctBy(prize => prize.PropId).Count());
                Assert.All(prizes, prize => Assert.True(prize.Count > 0));
            }
            // The level changes after each round, so chests are opened at the starting level and
            // then at levels 0 to 98.
            Game.Player.CurLevel = i;
        }
    }
}
