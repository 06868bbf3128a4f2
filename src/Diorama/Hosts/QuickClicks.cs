using Raylib_cs;

namespace Diorama.Hosts;

/// <summary>Detects clicks that start and end between two polls, for systems that <see cref="LeftButton"/> doesn't know.</summary>
internal sealed class QuickClicks
{
    private const uint GestureEvent = 17;
    // raylib's mouse state misses such clicks, but its gestures don't. So a gesture that a mouse can't make is set as the current one, and any
    // press replaces it.
    private const Gesture Mark = Gesture.PinchOut;

    private bool _wasOtherPressed;

    public QuickClicks() => PutMark();

    // Must be called after every poll.
    public bool Take()
    {
        // The click may come from any button. Other buttons are rarely that quick, so the left one is assumed.
        var isOtherPressed = Raylib.IsMouseButtonDown(MouseButton.Right) || Raylib.IsMouseButtonDown(MouseButton.Middle);
        var isLeft = !isOtherPressed && !_wasOtherPressed;
        _wasOtherPressed = isOtherPressed;
        if (Raylib.GetGestureDetected() == Mark)
            return false;
        PutMark();
        return isLeft;
    }

    private static unsafe void PutMark()
    {
        var mark = new AutomationEvent { Type = GestureEvent };
        mark.Params[0] = (int)Mark;
        Raylib.PlayAutomationEvent(mark);
    }
}
