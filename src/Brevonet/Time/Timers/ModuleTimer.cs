namespace Brevonet;

/// <summary>A timer on frame time that fires once, or again and again.</summary>
internal sealed class ModuleTimer(int id, float duration, bool useTimeScale, bool loop, Action? onComplete, Action<float>? onProgress = null)
{
    private float _elapsed;

    public int Id => id;
    public bool IsComplete { get; private set; }

    public void Tick(float elapsed, float realElapsed)
    {
        var step = FrameTime.Step(useTimeScale, elapsed, realElapsed);
        if (IsComplete || (step == 0 && !useTimeScale))
            return;

        _elapsed += step;
        onProgress?.Invoke(_elapsed);
        if (_elapsed < duration)
            return;

        if (loop)
            _elapsed -= duration;
        else
            IsComplete = true;
        onComplete?.Invoke();
    }
}
