namespace Brevonet;

internal sealed class LoopTimer(int id, float step, bool useGamePause, bool useTimeScale, Action<float> onStep)
{
    public int Id => id;
    public bool IsPaused { get; set; }
    public float Elapsed { get; private set; } // seconds since the last step
    public float TotalTime { get; private set; }

    public void Add(float elapsed, float realElapsed)
    {
        if (IsPaused)
            return;
        var seconds = FrameTime.Step(useTimeScale, elapsed, realElapsed);
        Elapsed += seconds;
        TotalTime += seconds;
    }

    public void Check()
    {
        if (Elapsed < step)
            return;
        Elapsed = 0; // drops the excess, so a long frame reports only one step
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
