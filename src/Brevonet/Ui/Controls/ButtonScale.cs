using System.Numerics;
using Diorama.Motion;
using Diorama.Scenes;
using Diorama.Ui;

namespace Brevonet;

/// <summary>Lets an element shrink under the finger, and grow under the pointer if so wished. Layouts write <c>&lt;buttonscale/&gt;</c> inside it.</summary>
public sealed class ButtonScale : Component
{
    private const float PulseTime = 0.05f;

    private Vector3? _baseScale;
    private bool _isPressed;
    private bool _isOver;
    private Tween? _pulse;

    /// <summary>What is scaled; null: the element itself.</summary>
    public Node? tweenTarget { get; set; }

    public bool showHover { get; set; }
    public Vector3 hoverScale { get; set; } = Vector3.One;
    public float hoverDuration { get; set; } = 0.2f;

    /// <summary>Follows from whether the button can be tapped, at each press.</summary>
    public bool showPressed { get; set; } = true;

    public Vector3 pressedScale { get; set; } = new(0.8f);
    public float pressedDuration { get; set; } = 0.1f;

    /// <summary>A press doesn't scale: <see cref="OnHold"/> does, as often as it is called.</summary>
    public bool IsRepeating { get; set; }

    private Node Target => tweenTarget ?? Node;

    private Vector3 BaseScale => _baseScale ??= Target.LocalScale;

    /// <summary>One pulse, unless the last one still runs.</summary>
    public void OnHold()
    {
        // One that the pointer has cut short, by entering or leaving, is over as well.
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
            Scale(RestingScale, pressedDuration);
    }

    private void Hover(bool isOver)
    {
        _isOver = isOver;
        if (Enabled && showHover && !_isPressed)
            Scale(RestingScale, hoverDuration);
    }

    private Vector3 RestingScale => (showHover && _isOver) || Node is UiNode { HasFocus: true } ? BaseScale * hoverScale : BaseScale;

    /// <summary>On real time: a button also answers in a game that stands still.</summary>
    private Tween Scale(Vector3 to, float seconds) => Target.Scale(to, seconds).With(Ease.InOutQuad).On(Diorama.TimeKind.Real);
}
