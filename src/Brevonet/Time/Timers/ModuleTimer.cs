namespace Brevonet;

internal sealed class ModuleTimer(int id, float duration, bool useTimeScale, bool loop, Action? onComplete, Action<float>? onProgress = null)
{
    // Sixty frames should make a second, but rounding leaves their sum slightly below it.
    private const double Slack = 1e-5;

    private double _elapsed;

    public int Id => id;
    public bool IsComplete { get; private set; }

    public void Tick(float elapsed, float realElapsed)
    {
        var step = FrameTime.Step(useTimeScale, elapsed, realElapsed);
        if (IsComplete || (step == 0 && !useTimeScale))
            return;

        _elapsed += step;
        onProgress?.Invoke((float)_elapsed);
        if (_elapsed < duration - Slack)
            return;

        if (loop)
            _elapsed -= duration;
        else
            IsComplete = true;
        onComplete?.Invoke();
    }
}
