namespace Diorama;

public static class Clock
{
    public const float FixedStep = 0.02f; // seconds

    public static float Delta => (float)Time.GameDelta; // seconds; 0 while suspended
    public static float RealDelta => (float)Time.RealDelta; // neither scaled nor capped; 0 while suspended

    public static long Frame => Time.Frame;
    public static double Now => Time.GameNow;
    public static double RealNow => Time.RealNow;
    public static double AlwaysNow => Time.AlwaysNow;
    public static double SeenDelta => Time.SeenDelta; // real time in which the player can have read what has appeared; little of it passes while the game stalls
    public static float Scale { get => Time.Scale; set => Time.Scale = Math.Max(0, value); }

    public static float MaxDelta { get => Time.MaxDelta; set => Time.MaxDelta = value; } // after longer frames the game slows down instead of jumping
    public static float SmoothDelta => (float)Time.SmoothDelta;
    public static double SceneNow => Time.GameNow - Session.Current.Scenes.OpenedAt;
    public static double FixedNow => Time.FixedNow;
    public static double FixedRealNow => Time.FixedRealNow;

    public static bool IsInFixedStep => Time.IsInFixedStep;

    public static long DrawnFrames => Time.DrawnFrames;

    public static DateTimeOffset Wall => Time.Wall;

    internal static double SeenNow => Time.SeenNow;

    private static Timekeeper Time => Session.Current.Time;

    public static void SetWall(DateTimeOffset time) => Time.Wall = time; // for tests
}
