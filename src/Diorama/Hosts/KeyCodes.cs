/*
 * Translates raylib's key codes into the program's own Key values with a single switch that keeps
 * no state. Several physical keys may give one Key: the number pad's digits become those of the
 * main row, left and right modifiers become one, and the Super keys count as Control. Codes
 * without a counterpart, such as KpAdd, become Key.None.
 */
using Diorama.Inputs;
using Raylib_cs;

namespace Diorama.Hosts;

internal static class KeyCodes
{
    /// <summary>
    /// The ranges are mapped by the distance from their first member, so Key must hold A to Z, D0
    /// to D9 and F1 to F12 without gaps and in raylib's order. KeyboardKey.C, for example, is 2
    /// after A and gives Key.A + 2, while Kp7 gives Key.D0 + 7, as Seven does.
    /// </summary>
    public static Key Find(KeyboardKey code) => code switch
    {
        >= KeyboardKey.A and <= KeyboardKey.Z => Key.A + (code - KeyboardKey.A),
        >= KeyboardKey.Zero and <= KeyboardKey.Nine => Key.D0 + (code - KeyboardKey.Zero),
        >= KeyboardKey.Kp0 and <= KeyboardKey.Kp9 => Key.D0 + (code - KeyboardKey.Kp0),
        >= KeyboardKey.F1 and <= KeyboardKey.F12 => Key.F1 + (code - KeyboardKey.F1),
        KeyboardKey.Escape => Key.Escape,
        KeyboardKey.Enter or KeyboardKey.KpEnter => Key.Enter,
        KeyboardKey.Space => Key.Space,
        KeyboardKey.Tab => Key.Tab,
        KeyboardKey.Backspace => Key.Backspace,
        KeyboardKey.Delete => Key.Delete,
        KeyboardKey.Left => Key.Left,
        KeyboardKey.Right => Key.Right,
        KeyboardKey.Up => Key.Up,
        KeyboardKey.Down => Key.Down,
        KeyboardKey.LeftShift or KeyboardKey.RightShift => Key.Shift,
        KeyboardKey.LeftControl or KeyboardKey.RightControl or KeyboardKey.LeftSuper or KeyboardKey.RightSuper => Key.Control,
        KeyboardKey.LeftAlt or KeyboardKey.RightAlt => Key.Alt,
        KeyboardKey.Insert => Key.Insert,
        KeyboardKey.Home => Key.Home,
        KeyboardKey.End => Key.End,
        KeyboardKey.PageUp => Key.PageUp,
        KeyboardKey.PageDown => Key.PageDown,
        KeyboardKey.Minus or KeyboardKey.KpSubtract => Key.Minus,
        KeyboardKey.Equal or KeyboardKey.KpEqual => Key.Equal,
        KeyboardKey.Comma => Key.Comma,
        KeyboardKey.Period or KeyboardKey.KpDecimal => Key.Period,
        KeyboardKey.Slash or KeyboardKey.KpDivide => Key.Slash,
        KeyboardKey.Semicolon => Key.Semicolon,
        KeyboardKey.Apostrophe => Key.Apostrophe,
        KeyboardKey.Grave => Key.Grave,
        KeyboardKey.LeftBracket => Key.LeftBracket,
        KeyboardKey.RightBracket => Key.RightBracket,
        // The numbers are the key beside the left Shift key, on Linux and macOS and on Windows. It types a letter in some languages, such as the Hungarian í.
        KeyboardKey.Backslash or (KeyboardKey)161 or (KeyboardKey)162 => Key.Backslash,
        _ => Key.None,
    };
}
