using System.Numerics;
using Diorama.Motion;
using Diorama.Scenes;
using Diorama.Ui;

namespace Brevonet;

/// <summary>Scales an element down while it is pressed and, optionally, up under the pointer. Written in layouts as <c>&lt;buttonscale/&gt;</c> inside it.</summary>
public sealed class ButtonScale : Component
{
    private const float PulseTime = 0.05f;

    private Vector3? _baseScale;
    private bool _isPressed;
    private bool _isOver;
    private Tween? _pulse;

    public Node? tweenTarget { get; set; } // the element to scale; null: this one

    public bool showHover { get; set; }
    public Vector3 hoverScale { get; set; } = Vector3.One;
    public float hoverDuration { get; set; } = 0.2f;
    public bool showPressed { get; set; } = true; // each press sets it: true if the button is enabled
    public Vector3 pressedScale { get; set; } = new(0.8f);
    public float pressedDuration { get; set; } = 0.1f;
    public bool IsRepeating { get; set; } // scales on every OnHold instead of on presses

    private Node Target => tweenTarget ?? Node;

    private Vector3 BaseScale => _baseScale ??= Target.LocalScale;

    public void OnHold()
    {
        // A pulse that was interrupted by the pointer entering or leaving also counts as finished.
        if (IsRepeating && _pulse is not { IsAlive: true })
            _pulse = Scale(pressedScale, PulseTime).Then(() => _pulse = Scale(hoverScale, PulseTime));
    }

    protected override void OnAdded()
    {
        if (Node is not UiNode element)
            return;
        element.Pressed += _ => Press();
        element.Released += _ => Release();
        element.Entered += _ => Hover(true);
        element.Exited += _ => Hover(false);
    }

    private void Press()
    {
        if (Node is Button button)
            showPressed = button.Interactable;
        _isPressed = true;
        if (Enabled && showPressed && !IsRepeating)
            Scale(BaseScale * pressedScale, pressedDuration);
    }

    private void Release()
    {
        _isPressed = false;
        if (Enabled && showPressed && !IsRepeating)
            Scale(ReleasedScale, pressedDuration);
    }

    private void Hover(bool isOver)
    {
        _isOver = isOver;
        if (Enabled && showHover && !_isPressed)
            Scale(isOver ? BaseScale * hoverScale : BaseScale, hoverDuration);
    }

    // Only after a press does the focus keep the element large; when the pointer leaves, it shrinks in any case.
    private Vector3 ReleasedScale => (showHover && _isOver) || Node is UiNode { HasFocus: true } ? BaseScale * hoverScale : BaseScale;

    // Uses real time, so that buttons also react while the game is paused.
    private Tween Scale(Vector3 to, float seconds) => Target.Scale(to, seconds).With(Ease.InOutQuad).On(Diorama.TimeKind.Real);
}
