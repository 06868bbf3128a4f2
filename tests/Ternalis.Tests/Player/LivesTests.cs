/*
 * Checks how lives are given back after waiting, how unlimited lives run out, and what shortens
 * the wait. The first test calls the pure calculation LifeRecovery.At with a fixed time, while the
 * others start a whole game and move its clock with App.Advance or a restart. Lives are set
 * through Game.Player, time passes, and the same object is then asked for the count and the
 * seconds left.
 */
using Brevonet;
using Diorama;

namespace Ternalis.Tests.Player;

public sealed class LivesTests
{
    private static readonly DateTime Now = new(2027, 1, 1, 12, 0, 0);

    /// <summary>
    /// With 2 lives and 4000 seconds waited, two periods of 1800 give 4 lives and 400 seconds stay
    /// credited to the next one. At the maximum of 5 the remainder is dropped, and a negative wait
    /// starts again from now.
    /// </summary>
    [Theory]
    [InlineData(4, 4000, 5, 0)]
    [InlineData(2, 4000, 4, 400)]
    [InlineData(2, 1799, 2, 1799)]
    [InlineData(0, 1800, 1, 0)]
    [InlineData(2, -500, 2, 0)] // The clock was set back.
    [InlineData(5, 4000, 5, 0)]
    public void Lives_come_back_one_by_one(int lives, int waited, int expected, int stillWaited)
    {
        var recovery = LifeRecovery.At(Now, lives, Now.AddSeconds(-waited), max: 5, period: 1800);

        Assert.Equal(new LifeRecovery(expected, Now.AddSeconds(-stillWaited)), recovery);
    }

    [Fact]
    public void Lives_come_back_while_the_game_runs_and_while_it_is_closed()
    {
        using var game = Game.AtHome();
        Game.Player.HpValue = 0;
        App.Step();

        App.Advance(1801, 0.5);
        Assert.Equal(1, Game.Player.HpValue);
        App.Advance(600, 0.5);
        Brevonet.AutoSave.SaveAll();
        game.Restart(later: TimeSpan.FromSeconds(1800));

        // From zero lives, 1801 + 600 + 1800 = 4201 seconds hold two periods and 601 seconds, so
        // about 1199 remain. Both the restart and the time before it must count.
        Assert.Equal(2, Game.Player.HpValue);
        Assert.Equal(1200, Game.Player.SecondsToNextHp, tolerance: 5);
    }

    [Fact]
    public void Unlimited_lives_add_up_and_end_with_full_ones()
    {
        using var game = Game.AtHome();
        Game.Player.HpValue = 1;

        Game.Control.ChangeTL(hours: 1);
        Game.Control.ChangeTL(hours: 2);
        Game.Control.StartGame();
        Assert.Equal(5, Game.Player.HpValue);
        Assert.Equal(180, (Game.Player.InfiniteHpEnd - TimeUtil.DeviceNow).TotalMinutes, tolerance: 1);

        App.Advance(3 * 3600 + 1, 10);
        Assert.False(Game.Player.IsInfinite_HP_Value);
        App.Advance(2);
        // The saved file is read as well, because a flag cleared just in memory would bring the
        // unlimited lives back at the next start.
        Assert.DoesNotContain("\"isInfinite_HP_Value\":true", LocalFileCrypt.ReadDataFile(nameof(GameModel), perUser: true));
        Assert.Equal(5, Game.Player.HpValue);
    }

    [Theory]
    [InlineData(false, false, 1800)]
    [InlineData(true, false, 1530)]
    [InlineData(false, true, 900)]
    [InlineData(true, true, 630)]
    public void Sharing_and_a_subscription_shorten_the_wait(bool shares, bool subscribes, int seconds)
    {
        using var game = Game.AtHome();
        if (shares)
            Game.Player.SetHp_Share_Speed();
        Game.Player.HP_VIP_Speed = subscribes;

        Game.Player.ReduceHp();

        // The reductions are subtracted one by one: sharing takes off 270 seconds and a
        // subscription 900, so both leave 1800 - 270 - 900 = 630.
        Assert.Equal((seconds, seconds), (Game.Player.HP_Calculated_Recovery_Speed, Game.Player.SecondsToNextHp));
    }
}
