using Raylib_cs;

namespace Diorama.Hosts;

/// <summary>
/// Clicks that begin and end between two polls, as touchpads, touch screens and slow frames make them. raylib's mouse state misses
/// them, but its gestures see every press: so a gesture that no mouse can make is put there, and is gone after a press.
/// </summary>
internal sealed class QuickClicks
{
    private const uint GestureEvent = 17;
    private const Gesture Mark = Gesture.PinchOut;

    public QuickClicks() => PutMark();

    /// <summary>Whether a button went down since the last question, which is to be asked after every poll.</summary>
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
