using System.Numerics;

namespace Diorama.Inputs;

/// <summary>Touches and keys of this frame, for those who look by themselves. UI nodes have events, solids get them from <see cref="SolidPointer"/>.</summary>
public static class Input
{
    /// <summary>Keys that no text field has taken.</summary>
    public static event Action<KeyEvent>? KeyChanged { add => State.KeyChanged += value; remove => State.KeyChanged -= value; }

    /// <summary>The left mouse button is touch 0, further fingers have other numbers. A touch stays for the frame in which it ends.</summary>
    public static IReadOnlyList<Touch> Touches => State.Touches;

    public static Vector2 Pointer => State.Pointer;

    /// <summary>How far the wheel was turned since the last frame, away from the player above 0.</summary>
    public static float Wheel => State.Wheel;

    /// <summary>The characters typed since the last frame, also those that went into a text field.</summary>
    public static string Typed => State.Typed;

    /// <summary>Whether some key or touch is down, whoever has taken it.</summary>
    public static bool IsAnyHeld => State.IsAnyHeld;

    /// <summary>Whether some key or touch went down in this frame, whoever has taken it.</summary>
    public static bool AnyWentDown => State.AnyWentDown;

    private static InputState State => Session.Current.Input;

    public static bool IsHeld(Key key) => State.IsHeld(key);

    public static bool WentDown(Key key) => State.WentDown(key);
}
