using Raylib_cs;

namespace Diorama.Hosts;

/// <summary>Detects clicks that start and end between two polls, as from touchpads, touch screens and in slow frames.</summary>
internal sealed class QuickClicks
{
    private const uint GestureEvent = 17;
    // raylib's mouse state misses such clicks, but its gestures don't. So a gesture that a mouse can't make is set as the current one, and any
    // press replaces it.
    private const Gesture Mark = Gesture.PinchOut;

    public QuickClicks() => PutMark();

    // Must be called after every poll.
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
