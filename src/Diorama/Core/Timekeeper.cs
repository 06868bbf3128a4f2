namespace Diorama;

internal sealed class Timekeeper(DateTimeOffset? wallStart)
{
    public const double Slack = 1e-5; // waits and tweens end this much earlier, because of rounding errors

    private const double Smoothing = 0.1;

    // The most seconds of a frame that count as time to read what has appeared: while the game stalls, nobody sees it, and taps are only collected.
    // Two long frames must exceed KeyRouter.ReadTime. Otherwise quick players aren't heard at 3 frames a second.
    private const double LongestLook = 0.26;

    private TimeSpan _wallShift;

    public long Frame { get; private set; }
    // Doubles, so that a wait and a tween of equal length end in the same frame.
    public double GameDelta { get; private set; }
    public double RealDelta { get; private set; }
    public double AlwaysDelta { get; private set; }
    public double GameNow { get; private set; }
    public double RealNow { get; private set; }
    public double AlwaysNow { get; private set; }
    public double SeenDelta => Math.Min(AlwaysDelta, LongestLook);
    public double SeenNow { get; private set; }
    public double SmoothDelta { get; private set; }
    public double FixedNow { get; private set; } // when the latest fixed step was due
    public double FixedRealNow { get; private set; }
    public bool IsInFixedStep { get; set; }
    public long DrawnFrames { get; set; }
    public float Scale { get; set; } = 1;
    public float MaxDelta { get; set; } = 0.1f;

    public DateTimeOffset Wall
    {
        get => UnshiftedWall + _wallShift;
        set => _wallShift = value - UnshiftedWall;
    }

    private DateTimeOffset UnshiftedWall => wallStart?.AddSeconds(AlwaysNow) ?? DateTimeOffset.Now;

    public void Tick(double seconds, bool suspended)
    {
        Frame++;
        AlwaysDelta = seconds;
        RealDelta = suspended ? 0 : seconds;
        GameDelta = Math.Min(RealDelta, MaxDelta) * Scale;
        AlwaysNow += AlwaysDelta;
        SeenNow += SeenDelta;
        RealNow += RealDelta;
        GameNow += GameDelta;
        SmoothDelta = SmoothDelta == 0 ? GameDelta : SmoothDelta + (GameDelta - SmoothDelta) * Smoothing;
    }

    public void BeginFixedStep(double left) // seconds of game time from the step to this frame
    {
        FixedNow = GameNow - left;
        FixedRealNow = RealNow - (Scale > 0 ? left / Scale : 0);
        IsInFixedStep = true;
    }

    public double Now(TimeKind kind) => kind switch { TimeKind.Game => GameNow, TimeKind.Real => RealNow, _ => AlwaysNow };

    public double Delta(TimeKind kind) => kind switch { TimeKind.Game => GameDelta, TimeKind.Real => RealDelta, _ => AlwaysDelta };
}
