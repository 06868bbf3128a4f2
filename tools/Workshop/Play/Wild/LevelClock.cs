using Diorama;
using Diorama.Tools;
using Ternalis;

namespace Workshop.Play.Wild;

/// <summary>The time of a level runs while it is played, and stands still while a window holds it.</summary>
internal sealed class LevelClock
{
    /// <summary>The level goes on as soon as a window begins to close.</summary>
    private const double Moment = 0.6;

    private readonly Watch _watch;
    private LevelRun? _run;
    private int _left;
    private double _ranAt;
    private double _coveredSince;

    public LevelClock(Watch watch)
    {
        _watch = watch;
        PropMessages.UseIce.Listen(() => _ranAt = Clock.Now);
    }

    private static GameModel Player => Models.Get<GameModel>();

    /// <summary>Ice stops it for a while.</summary>
    private static int LongestStop => 2 + Player.StrengthOf(PropType.ICE);

    /// <summary>Call it in every frame: a window may go and the next one come between two looks.</summary>
    public void Check()
    {
        var (run, left, canPlay) = (GameControl.I.Run, GameControl.I.GameProgressTime, Screen.CanPlay);
        if (canPlay || run != _run || GameControl.I.GameState != GameState.Gaming)
            _coveredSince = Clock.Now;
        if (!canPlay || Player.CurLeveCfg.duration <= 0 || left != _left)
            _ranAt = Clock.Now;
        _watch.Expect("The clock runs while the level is played.", Clock.Now - _ranAt < LongestStop, 0, () => $"{left} seconds are left.");
        _watch.Expect("The clock stands still while the board can't be played.", left >= _left || run != _run || Clock.Now - _coveredSince < Moment, 0,
            () => $"{_left} seconds were left, now {left}.\n{Pilot.Dump()}");
        (_run, _left) = (run, left);
    }
}
