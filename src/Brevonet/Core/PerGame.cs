using Diorama;

namespace Brevonet;

/// <summary>A value behind a static face that belongs to the running game. The next game in the same program begins it anew.</summary>
public sealed class PerGame<T>(Func<T> start)
{
    private readonly PerSession<(int Game, T Value)> _now = new(() => (GameFrameEntry.GameNumber, start()));

    public T Value
    {
        get
        {
            if (_now.Value.Game != GameFrameEntry.GameNumber)
                Value = start();
            return _now.Value.Value;
        }
        set => _now.Value = (GameFrameEntry.GameNumber, value);
    }
}
