using Raylib_cs;

namespace Diorama.Hosts;

/// <summary>
/// Detects clicks that start and end between two polls, as from touchpads, touch screens and in slow frames. raylib's mouse state misses
/// them, but its gestures don't: a gesture that a mouse can't make is set as the current one, and any press replaces it.
/// </summary>
internal sealed class QuickClicks
{
    private const uint GestureEvent = 17;
    private const Gesture Mark = Gesture.PinchOut;

    public QuickClicks() => PutMark();

    /// <summary>Whether a button was pressed since the last call. Must be called after every poll.</summary>
    public bool Take()
    {
        if (Raylib.GetGestureDetected() == Mark)
            return false;
        PutMark();
        return true;
    }

    private static unsafe void PutMark()
    {
        var mark = new AutomationEvent { Type = GestureEvent };
        mark.Params[0] = (int)Mark;
        Raylib.PlayAutomationEvent(mark);
    }
}
