namespace Brevonet;

internal static class FrameTime
{
    private const float LongestRealStep = 1; // seconds; in a longer frame the game was stalled and not played

    public static float Step(bool useTimeScale, float elapsed, float realElapsed) =>
        useTimeScale ? elapsed : realElapsed > LongestRealStep ? 0 : realElapsed;
}
