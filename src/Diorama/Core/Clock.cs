#pragma warning disable // Signatures of the contract; the file is still to be filled.

namespace Diorama;

public static class Clock
{
    public static float Delta { get; } = default!;
    public static float RealDelta { get; } = default!;
    public static long Frame { get; } = default!;
    public static double Now { get; } = default!;
    public static double RealNow { get; } = default!;
    public static double AlwaysNow { get; } = default!;
    public static float Scale { get; set; } = default!;
    public static float MaxDelta { get; set; } = default!;
    public const float FixedStep = 0.02f;
    public static DateTimeOffset Wall { get; } = default!;
    public static void SetWall(DateTimeOffset time) { }
}
