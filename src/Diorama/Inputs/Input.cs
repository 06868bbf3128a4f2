using System.Numerics;

namespace Diorama.Inputs;

/// <summary>Touches and keys of this frame, for those who look by themselves. UI nodes have events.</summary>
public static class Input
{
    /// <summary>Keys that no text field has taken.</summary>
    public static event Action<KeyEvent>? KeyChanged { add => State.KeyChanged += value; remove => State.KeyChanged -= value; }

    /// <summary>The left mouse button is touch 0. A touch stays for the frame in which it ends.</summary>
    public static IReadOnlyList<Touch> Touches => State.Touches;

    public static Vector2 Pointer => State.Pointer;

    /// <summary>How far the wheel was turned since the last frame, away from the player above 0.</summary>
    public static float Wheel => State.Wheel;

    private static InputState State => Session.Current.Input;

    public static bool IsHeld(Key key) => State.IsHeld(key);

    public static bool WentDown(Key key) => State.WentDown(key);
}
