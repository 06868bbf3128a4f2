/*
 * Checks the lives kept by PlayerModel against TimeUtil.severTime, which the tests push forward by
 * hand instead of letting frames run. Lives and Most are looked up anew on each use, so they
 * follow the game that is running, also after a restart.
 */
namespace Ternalis.Tests.Player;

public sealed class PlayerModelTests
{
    private static PlayerModel Lives => Models.Get<PlayerModel>();
    private static int Most => ConfigMgr.Instance.settingConfig.HP_Max;

    /// <param name="intervals">The time that passes, as a multiple of the time for one life.</param>
    [Theory]
    [InlineData(0.9, 0)]
    [InlineData(1.1, 1)]
    [InlineData(3.2, 3)]
    [InlineData(99, 4)]
    public void Lives_come_back_by_the_game_clock(double intervals, int expected)
    {
        using var game = new Game();
        Lives.SetHpValue(Most - 4);
        TimeUtil.severTime += (long)(intervals * Lives.GetRecoverInterval());
        // Moving the clock alone is not enough here; this call turns the time passed into lives.
        // Four are missing, so even 99 intervals add no more than 4.
        Lives.UpdatePlayInfo();
        Assert.Equal(Most - 4 + expected, Lives.HpValue);
    }

    [Fact]
    public void Times_without_limit_add_up_and_outlast_a_restart()
    {
        using var game = new Game();
        Lives.AddInfiniteHp(3600, "");
        TimeUtil.severTime += 3000;
        Lives.AddInfiniteHp(3600, "");
        Lives.ReduceHp(-2, "");
        Assert.Equal(("∞", Most), (Lives.GetHpString(), Lives.HpValue));

        // The two hours end 7200 seconds after the start. The expected values need a restart that
        // drops the 3000 seconds added by hand: 7100 is still inside, and 200 more is past the
        // end.
        game.Restart(TimeSpan.FromSeconds(7100));
        Assert.Equal("∞", Lives.GetHpString());
        TimeUtil.severTime += 200;
        Lives.ReduceHp(2, "");
        Assert.Equal($"{Most - 2}", Lives.GetHpString());
    }
}
