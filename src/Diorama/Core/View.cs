using System.Numerics;
using Diorama.Content;

namespace Diorama;

/// <summary>The part of the window in which the game is drawn. The game treats it as the whole screen.</summary>
public static class View
{
    /// <summary>Raised at the start of a frame, but not when the window is minimised.</summary>
    public static event Action? Resized { add => Window.Resized += value; remove => Window.Resized -= value; }

    public static int Width => Window.Frame.Width;
    public static int Height => Window.Frame.Height;
    public static Vector2 UiSize => Window.Frame.UiSize;

    /// <summary>
    /// Lets the view fill windows that are at least 1.5 times as wide as high. UI layers stay in the middle; what covers their full width
    /// is extended to the whole view. Doesn't raise <see cref="Resized"/>.
    /// </summary>
    public static bool MayBeWide { get => Window.MayBeWide; set => Window.MayBeWide = value; }

    public static bool IsWide => Window.Frame.IsWide;

    public static float PixelsPerUnit => Window.Frame.PixelsPerUnit;
    public static Vector2 WindowSize => new(Window.Frame.WindowWidth, Window.Frame.WindowHeight);

    /// <summary>96 if unknown.</summary>
    public static float Dpi => Session.Current.Host.Dpi;

    public static bool FullScreen { get => Session.Current.Host.FullScreen; set => Session.Current.Host.FullScreen = value; }

    /// <summary>Prevents the screen saver.</summary>
    public static bool KeepsAwake { get => Session.Current.Host.KeepsAwake; set => Session.Current.Host.KeepsAwake = value; }

    /// <summary>
    /// Continues a full-width picture beside the view in a wider window. The 3D scene and plain colours continue without a call.
    /// </summary>
    /// <param name="around">A picture of the same height with the same content in its middle. It is repeated across the window, and loaded when needed. Null: the picture itself is wide enough.</param>
    public static void Surround(string picture, string? around = null) => Session.Current.Scenery.Around[ContentIndex.NameOf(picture)] = around;

    private static Window Window => Session.Current.Window;
}
