/*
 * Wins a level with the coin, star and level boxes all about to be full, then goes home and
 * empties them one by one. It checks the sum paid and that all three counters begin again at zero.
 */
using Diorama;
using Ternalis.Tests.Match;
using Ternalis.Tests.Windows;
using Ternalis.UI.MineGameMain;

namespace Ternalis.Tests.Home;

public sealed class ChestTests
{
    private static ActivityModel Activities => Models.Get<ActivityModel>();

    [Fact]
    public void Full_boxes_open_at_home_one_after_the_other_and_pay_once()
    {
        using var game = Board.Open(level: 12);
        Game.Control.CoinCollectCount = Activities.CoinCollectConfig.Target;
        // Stops one win short, because OnGameSuccess adds the last one.
        for (var win = 1; win < Activities.LevelBox.Lv; win++)
            Activities.UpdateActivityDataOfLevelUp(stars: 3);
        Game.Control.OnGameSuccess();
        var coins = Game.Player.Coins;
        Screen.Tap<GameStarUI>("BtnStart");

        var chests = 0;
        for (; Game.Window<CommonRewardUI>() is not null; chests++)
            Screen.Tap<CommonRewardUI>("collectBtn");
        App.Advance(2);

        // Three chests with 50, 100 and 150 coins add 300 in all.
        Assert.Equal((3, coins + 50 + 100 + 150), (chests, Game.Player.Coins));
        Assert.Equal((0, 0, 0), (Activities.StarCount, Activities.LevelCount, Activities.CoinCollectCount));
        Assert.True(Game.Player.IsInfinite_HP_Value);
    }
}
