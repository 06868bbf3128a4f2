/*
 * Starts the game with damaged records or shortened tables and checks that it falls back to usable
 * values. Records are written with Store and only take effect at a restart, while tables are cut
 * down in the running ConfigMgr. The asserts look at both sides: broken values are replaced, and
 * valid ones beside them survive.
 */
using Brevonet;
using Diorama;

namespace Ternalis.Tests.Player;

/// <summary>Invalid values in records and tables don't stop the game.</summary>
public sealed class FaultTests
{
    [Fact]
    public void Invalid_times_a_missing_background_and_a_short_album_do_not_stop_the_game()
    {
        using var game = Game.InLevel(1);
        // Two readable numbers stand beside two times that are no times and a missing list of
        // props.
        Store(nameof(GameModel), """{"CurLevel":7,"hpValue":2,"LastHpRecoveryTime":"then","infinite_HP_Value":"for ever","PropDatas":null}""");
        Store(nameof(BgModel), """{"id":99,"Version":1}""");
        // The version is taken from the album's table, so the record is a current one that merely
        // has too few entries.
        Store(nameof(CardModel), $$"""{"version":{{Cards.cardDic[0].Version}},"systemList":[{"rewardNum":1}]}""");

        game.Restart();
        App.Advance(2);

        Assert.Equal((7, 2), (Game.Player.CurLevel, Game.Player.HpValue));
        // With an unreadable time, the wait for a life starts anew at 1800 seconds, of which about
        // two have passed.
        Assert.InRange(Game.Player.SecondsToNextHp, 1790, 1800);
        // The list of props was null and must accept an entry again.
        Game.Player.AddProp((int)PropType.NOTICE, 1);
        Assert.Equal(1, Game.Player.GetPropCount(PropType.NOTICE));
        Assert.Equal(0, Models.Get<BgModel>().GetCurrentBgItem().id);
        Assert.StartsWith("textures/bg/BG_", Models.Get<BgModel>().GetResName(Models.Get<BgModel>().ID));
        // The album is filled up to the table's length, and the one stored entry keeps its value.
        Assert.Equal((Cards.cardDic.Count, 1), (Cards.SystemList.Count, Cards.SystemList[0].rewardNum));
    }

    [Theory]
    [InlineData(100, 123, 93)]
    [InlineData(100, 130, 90)]
    [InlineData(10, 20, 10)]
    [InlineData(10, 23, 3)]
    public void Beyond_its_end_the_level_table_repeats_its_last_ten_rows(int rows, int level, int expected)
    {
        using var game = new Game();
        foreach (var id in ConfigMgr.Instance.dicLevelsA.Keys.Where(id => id > rows))
            ConfigMgr.Instance.dicLevelsA.Remove(id);

        // The level's last digit picks the row: with 100 rows, 123 gives 93 and 130 gives 90. With
        // 10 rows, 23 gives 3, but 20 gives 10, as there is no row 0.
        Assert.Equal(expected, Game.Player.GetLevelCfgByID(level).id);
    }

    [Fact]
    public void A_single_kind_of_treasure_hunt_repeats()
    {
        using var game = Game.AtHome();
        // Leaves kind 1 alone, so there is no other kind to change to.
        foreach (var id in ConfigMgr.Instance.dicModelCollect.Keys.Where(id => id > 1))
            ConfigMgr.Instance.dicModelCollect.Remove(id);

        foreach (var target in Activities.ModelCollectConfig.Target)
        {
            Game.Control.ModelCollectCount = target;
            Activities.UpdateActivityDataOfLevelUp(stars: 0);
            Assert.True(Activities.GetModelCollectReward());
            // The stage just paid is over, so its finds must not pay a second time.
            Assert.False(Activities.GetModelCollectReward());
        }

        // After the last stage, the same kind starts again at its first.
        Assert.Equal((0, 1), (Activities.ModelCollectTargetCountIndex, Activities.ModelCollectConfig.ID));
    }

    /// <param name="coupons">The player's number of coupons.</param>
    [Theory]
    [InlineData("VEMORA.coins1_80", "VEMORA.coins1", 0)]
    [InlineData("VEMORA.coins1", "VEMORA.coins1", 1)]
    [InlineData("VEMORA.coins1_50", "VEMORA.coins1", 1)] // a coupon that the table no longer has
    [InlineData("VEMORA.week_80", "VEMORA.week", 1)]
    [InlineData("VEMORA.coins1_big", "VEMORA.coins1_big", 1)] // an unknown product, not coins at a coupon's price
    public void A_coupon_is_used_up_only_by_a_purchase_at_its_price(string delivered, string product, int coupons)
    {
        using var game = Game.AtHome();
        const int Coupon = 11001;
        Game.Player.AddProp(Coupon, 1);

        // The conversion also takes the coupon, so it must run before the stock is checked. Only a
        // known coupon price for coins costs one: week_80 loses its ending too, but the coupon
        // stays.
        Assert.Equal(product, GameHelper.ConvertCouponGameKeyToGameKey(delivered));
        Assert.Equal(coupons, Game.Player.GetPropCount(Coupon));
    }

    /// <summary>
    /// Writes the text as the user's saved record under the model's class name, past any checks of
    /// the model itself. The game sees it after a restart.
    /// </summary>
    private static void Store(string model, string text) => LocalFileCrypt.SaveDataFile(model, text, perUser: true);
}
