#pragma warning disable // Signatures of the contract; the file is still to be filled.
using System.Numerics;

namespace Diorama.Inputs;

public static class Input
{
    public static IReadOnlyList<Touch> Touches { get; } = default!;
    public static Vector2 Pointer { get; } = default!;
    public static float Wheel { get; } = default!;
    public static bool IsHeld(Key key) => throw new NotImplementedException();
    public static bool WentDown(Key key) => throw new NotImplementedException();
    public static event Action<KeyEvent>? KeyChanged;
}
