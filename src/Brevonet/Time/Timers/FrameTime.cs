namespace Brevonet;

internal static class FrameTime
{
    private const float LongestRealStep = 1;

    /// <summary>What a frame adds to a timer. A real step of more than a second is a stall, and nobody has played through it.</summary>
    public static float Step(bool useTimeScale, float elapsed, float realElapsed) =>
        useTimeScale ? elapsed : realElapsed > LongestRealStep ? 0 : realElapsed;
}
