using System.Numerics;

namespace Diorama.Inputs;

// Touch 0 is the left mouse button, or the first finger on a touch screen.
public readonly record struct Touch(int Id, TouchPhase Phase, Vector2 Position, Vector2 Delta, bool OverUi, bool BeganOverUi)
{
    public float Pressure { get; init; } = 1; // 1 is normal, and constant for a mouse

    public Vector2 RawPosition => Position with { X = Position.X + Session.Current.Window.Frame.Left }; // in the whole window

    internal bool IsDown => Phase is not (TouchPhase.Ended or TouchPhase.Cancelled);
}
