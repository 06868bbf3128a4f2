namespace Diorama;

public static class Clock
{
    public const float FixedStep = 0.02f;

    /// <summary>Seconds of game time since the last frame; 0 while suspended.</summary>
    public static float Delta => (float)Time.GameDelta;

    /// <summary>Seconds since the last frame, neither scaled nor capped; 0 while suspended.</summary>
    public static float RealDelta => (float)Time.RealDelta;

    public static long Frame => Time.Frame;
    public static double Now => Time.GameNow;
    public static double RealNow => Time.RealNow;
    public static double AlwaysNow => Time.AlwaysNow;
    public static float Scale { get => Time.Scale; set => Time.Scale = Math.Max(0, value); }

    /// <summary>Upper limit of <see cref="Delta"/>: after longer frames the game slows down instead of jumping.</summary>
    public static float MaxDelta { get => Time.MaxDelta; set => Time.MaxDelta = value; }

    /// <summary>Moving average of <see cref="Delta"/>.</summary>
    public static float SmoothDelta => (float)Time.SmoothDelta;

    /// <summary>Game time since the scene was opened.</summary>
    public static double SceneNow => Time.GameNow - Session.Current.Scenes.OpenedAt;

    /// <summary><see cref="Now"/> at the start of the latest fixed step.</summary>
    public static double FixedNow => Time.FixedNow;

    /// <inheritdoc cref="FixedNow"/>
    public static double FixedRealNow => Time.FixedRealNow;

    public static bool IsInFixedStep => Time.IsInFixedStep;

    public static long DrawnFrames => Time.DrawnFrames;

    public static DateTimeOffset Wall => Time.Wall;

    private static Timekeeper Time => Session.Current.Time;

    /// <summary>For tests.</summary>
    public static void SetWall(DateTimeOffset time) => Time.Wall = time;
}
