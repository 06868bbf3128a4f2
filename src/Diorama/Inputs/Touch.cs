using System.Numerics;

namespace Diorama.Inputs;

/// <param name="Id">0 is the left mouse button, or the first finger on a touch screen.</param>
public readonly record struct Touch(int Id, TouchPhase Phase, Vector2 Position, Vector2 Delta, bool OverUi, bool BeganOverUi)
{
    /// <summary>1 is normal, and constant for a mouse.</summary>
    public float Pressure { get; init; } = 1;

    /// <summary>Position in the whole window, which may be wider than the view.</summary>
    public Vector2 RawPosition => Position with { X = Position.X + Session.Current.Window.Frame.Left };

    internal bool IsDown => Phase is not (TouchPhase.Ended or TouchPhase.Cancelled);
}
