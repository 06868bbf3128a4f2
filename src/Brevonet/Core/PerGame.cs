using Diorama;

namespace Brevonet;

/// <summary>A static value that is reset for each new game in the same program.</summary>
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
