using System.Numerics;

namespace Diorama.Inputs;

/// <summary>Touches and keys of this frame, for polling. UI nodes have events instead, and solids a <see cref="SolidPointer"/>.</summary>
public static class Input
{
    /// <summary>Raised for keys that no text field has used.</summary>
    public static event Action<KeyEvent>? KeyChanged { add => State.KeyChanged += value; remove => State.KeyChanged -= value; }

    /// <summary>The left mouse button is touch 0; other fingers have other ids. A touch stays in the list for the frame in which it ends.</summary>
    public static IReadOnlyList<Touch> Touches => State.Touches;

    public static Vector2 Pointer => State.Pointer;

    /// <summary>Wheel movement since the last frame; positive is away from the player.</summary>
    public static float Wheel => State.Wheel;

    /// <summary>Characters typed since the last frame, including those for text fields.</summary>
    public static string Typed => State.Typed;

    /// <summary>Whether any key or touch is down, even if the UI has handled it.</summary>
    public static bool IsAnyHeld => State.IsAnyHeld;

    /// <summary>Whether any key or touch went down in this frame, even if the UI has handled it.</summary>
    public static bool AnyWentDown => State.AnyWentDown;

    private static InputState State => Session.Current.Input;

    public static bool IsHeld(Key key) => State.IsHeld(key);

    public static bool WentDown(Key key) => State.WentDown(key);
}
