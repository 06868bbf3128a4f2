namespace Brevonet;

/// <summary>A timer on frame time that fires once, or again and again.</summary>
internal sealed class ModuleTimer(int id, float duration, bool useTimeScale, bool loop, Action? onComplete, Action<float>? onProgress = null)
{
    /// <summary>Sixty frames are a second, though their lengths add up to a little less.</summary>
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
