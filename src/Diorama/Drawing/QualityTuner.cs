using Diorama.Drawing.Gpu;

namespace Diorama.Drawing;

/// <summary>Lowers the quality if the GPU is too slow, unless the game has set a level.</summary>
internal sealed class QualityTuner(Scenery scenery) : IDisposable
{
    // Of the 16.7 ms that a frame has.
    private const float MaxMilliseconds = 13;

    private const int Patience = 45;

    private readonly GpuClock _clock = new();
    private int _slow;

    public void Begin() => _clock.Begin();

    public void End()
    {
        _clock.End();
        if (scenery.IsQualityChosen || scenery.Quality == QualityLevel.Low || _clock.Take() is not { } milliseconds)
            return;

        // Single slow frames are usually caused by loading.
        _slow = milliseconds > MaxMilliseconds ? _slow + 1 : Math.Max(_slow - 2, 0);
        if (_slow < Patience)
            return;
        _slow = 0;
        scenery.Quality--;
        Log.Info($"The GPU takes {milliseconds:0} ms a frame: quality is now {scenery.Quality}.");
    }

    public void Dispose() => _clock.Dispose();
}
