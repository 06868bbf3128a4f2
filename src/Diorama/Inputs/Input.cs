using System.Numerics;

namespace Diorama.Inputs;

/// <summary>Touches and keys of this frame, for polling. UI nodes have events instead, and solids a <see cref="SolidPointer"/>.</summary>
public static class Input
{
    // Only for keys that no text field has used.
    public static event Action<KeyEvent>? KeyChanged { add => State.KeyChanged += value; remove => State.KeyChanged -= value; }

    // The left mouse button is touch 0; other fingers have other ids. A touch stays in the list for the frame in which it ends.
    public static IReadOnlyList<Touch> Touches => State.Touches;

    public static Vector2 Pointer => State.Pointer;

    public static float Wheel => State.Wheel; // since the last frame; positive is away from the player
    public static string Typed => State.Typed; // since the last frame, including characters for text fields

    // Both also count keys and touches that the UI has handled.
    public static bool IsAnyHeld => State.IsAnyHeld;
    public static bool AnyWentDown => State.AnyWentDown;

    private static InputState State => Session.Current.Input;

    public static bool IsHeld(Key key) => State.IsHeld(key);

    public static bool WentDown(Key key) => State.WentDown(key);
}
