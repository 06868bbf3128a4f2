using Diorama;
using Diorama.Motion;

namespace Brevonet;

/// <summary>Saves in the frame after a change, so that nothing is lost if the program is killed.</summary>
/// <param name="interval">Minimum seconds between two saves, for values that change continuously, like a volume slider.</param>
public sealed class SoonSaved(Action save, double interval = 0)
{
    // The first few changes in a row are saved without waiting for the interval.
    private const int Burst = 5;

    private double _busyUntil;
    private bool _isDue;

    public void Note()
    {
        if (_isDue)
            return;
        _isDue = true;
        Routine.Run(SaveWhenDue);
    }

    private async Task SaveWhenDue(CancellationToken stop)
    {
        await Wait.Seconds((float)Math.Max(0, _busyUntil - Clock.AlwaysNow - (Burst - 1) * interval), TimeKind.Always, stop);
        _isDue = false;
        _busyUntil = Math.Max(_busyUntil, Clock.AlwaysNow) + interval;
        save();
    }
}
