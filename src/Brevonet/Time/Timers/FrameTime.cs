namespace Brevonet;

internal static class FrameTime
{
    private const float LongestRealStep = 1;

    /// <summary>The time that a frame adds to a timer. Real time above a second is ignored, because the game was stalled and not played.</summary>
    public static float Step(bool useTimeScale, float elapsed, float realElapsed) =>
        useTimeScale ? elapsed : realElapsed > LongestRealStep ? 0 : realElapsed;
}
