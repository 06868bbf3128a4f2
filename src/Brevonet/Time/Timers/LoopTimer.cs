namespace Brevonet;

/// <summary>Measures playing time in steps.</summary>
internal sealed class LoopTimer(int id, float step, bool useGamePause, bool useTimeScale, Action<float> onStep)
{
    public int Id => id;
    public bool IsPaused { get; set; }

    /// <summary>Seconds since the last step.</summary>
    public float Elapsed { get; private set; }

    public float TotalTime { get; private set; }

    public void Add(float elapsed, float realElapsed)
    {
        if (IsPaused)
            return;
        var seconds = FrameTime.Step(useTimeScale, elapsed, realElapsed);
        Elapsed += seconds;
        TotalTime += seconds;
    }

    /// <summary>Reports at most one step per frame and drops the excess.</summary>
    public void Check()
    {
        if (Elapsed < step)
            return;
        Elapsed = 0;
        onStep(step);
    }

    public void HandPartialStep()
    {
        if (!useGamePause)
            return;
        var partial = Elapsed;
        Elapsed = 0;
        onStep(partial);
    }

    public void Reset(bool total)
    {
        Elapsed = 0;
        if (total)
            TotalTime = 0;
    }
}
