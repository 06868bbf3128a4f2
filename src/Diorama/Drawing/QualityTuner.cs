using Diorama.Drawing.Gpu;

namespace Diorama.Drawing;

/// <summary>Lowers the quality where the GPU can't keep up, unless the game has chosen a level itself.</summary>
internal sealed class QualityTuner(Scenery scenery) : IDisposable
{
    /// <summary>Of the 16.7 that a frame has.</summary>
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

        // Single slow frames are those that load something.
        _slow = milliseconds > MaxMilliseconds ? _slow + 1 : Math.Max(_slow - 2, 0);
        if (_slow < Patience)
            return;
        _slow = 0;
        scenery.Quality--;
        Log.Info($"The GPU takes {milliseconds:0} ms a frame: quality is now {scenery.Quality}.");
    }

    public void Dispose() => _clock.Dispose();
}
