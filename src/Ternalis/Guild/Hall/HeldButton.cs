/*
 * Runs an action on a click and repeats it while the button is held. Pressing sets _next a short
 * time ahead, OnFrame acts when the clock reaches it, and releasing or leaving the button sets it
 * to infinity, which stops the repetition.
 */
using Diorama;
using Diorama.Inputs;
using Diorama.Scenes;
using Diorama.Ui;

namespace Ternalis.UI.MainMenu;

internal sealed class HeldButton(Action action) : Component
{
    private const float Patience = 0.4f;
    private const float Pause = 0.08f;

    private double _next = double.PositiveInfinity;
    private bool _hasRepeated;

    protected override void OnAdded()
    {
        var button = (Button)Node;
        button.Pressed += _ => (_next, _hasRepeated) = (Clock.AlwaysNow + Patience, false);
        button.Released += _ => _next = double.PositiveInfinity;
        button.Exited += _ => _next = double.PositiveInfinity;
        button.Clicked += () =>
        {
            // The click that ends a hold with repeats is ignored, or the action would run once too
            // often.
            if (!_hasRepeated || Input.Touches.Count == 0) // clicks by the keyboard have no touch
                action();
        };
    }

    protected override void OnFrame(float delta)
    {
        if (Clock.AlwaysNow < _next)
            return;
        // Counted from the planned time, not from this frame: repeats are due 0.4, 0.48 and 0.56
        // seconds after the press.
        _next += Pause;
        _hasRepeated = true;
        action();
    }
}
