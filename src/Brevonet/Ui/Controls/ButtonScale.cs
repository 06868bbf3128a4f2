using System.Numerics;
using Diorama.Motion;
using Diorama.Scenes;
using Diorama.Ui;

namespace Brevonet;

/// <summary>Lets an element shrink under the finger, and grow under the pointer if so wished. Layouts write <c>&lt;buttonscale/&gt;</c> inside it.</summary>
public sealed class ButtonScale : Component
{
    private Vector3 _rest;
    private bool _isPressed;

    public float pressedScale { get; init; } = 0.8f;
    public float pressedDuration { get; init; } = 0.1f;

    /// <summary>1: the pointer alone changes nothing.</summary>
    public float hoverScale { get; init; } = 1;
    public float hoverDuration { get; init; } = 0.2f;

    protected override void OnAdded()
    {
        if (Node is not UiNode element)
            return;
        _rest = element.LocalScale;
        element.Pressed += _ => Press(true);
        element.Released += _ => Press(false);
        element.Entered += _ => Hover(true);
        element.Exited += _ => Hover(false);
    }

    private void Press(bool isPressed)
    {
        _isPressed = isPressed && Node is not Button { Interactable: false };
        Scale(_isPressed ? pressedScale : 1, pressedDuration);
    }

    private void Hover(bool isOver)
    {
        if (hoverScale != 1 && !_isPressed)
            Scale(isOver ? hoverScale : 1, hoverDuration);
    }

    /// <summary>On real time: a button also answers in a game that stands still.</summary>
    private void Scale(float share, float seconds) => Node.Scale(_rest * share, seconds).With(Ease.InOutQuad).On(Diorama.TimeKind.Real);
}
