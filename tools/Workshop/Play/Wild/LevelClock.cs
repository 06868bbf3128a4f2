using Diorama;
using Diorama.Tools;
using Ternalis;

namespace Workshop.Play.Wild;

internal sealed class LevelClock
{
    // The level continues as soon as a window starts to close.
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

    // Ice stops the timer for a while.
    private static int LongestStop => 2 + Player.StrengthOf(PropType.ICE);

    // In every frame, since a window may close and the next one open between two checks.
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
