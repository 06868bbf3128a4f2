using System.Numerics;

namespace Diorama.Inputs;

public readonly record struct Touch(int Id, TouchPhase Phase, Vector2 Position, Vector2 Delta, bool OverUi, bool BeganOverUi);
