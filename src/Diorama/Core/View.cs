using System.Numerics;
using Diorama.Content;

namespace Diorama;

/// <summary>The part of the window in which the game is drawn. The game treats it as the whole screen.</summary>
public static class View
{
    // Raised at the start of a frame, but not when the window is minimised.
    public static event Action? Resized { add => Window.Resized += value; remove => Window.Resized -= value; }

    public static int Width => Window.Frame.Width;
    public static int Height => Window.Frame.Height;
    public static Vector2 UiSize => Window.Frame.UiSize;

    /// <summary>Lets the view fill wide windows. UI layers stay in the middle; what covers their full width is extended.</summary>
    public static bool MayBeWide { get => Window.MayBeWide; set => Window.MayBeWide = value; } // doesn't raise Resized

    public static bool IsWide => Window.Frame.IsWide;

    public static float PixelsPerUnit => Window.Frame.PixelsPerUnit;
    public static Vector2 WindowSize => new(Window.Frame.WindowWidth, Window.Frame.WindowHeight);

    public static float Dpi => Session.Current.Host.Dpi; // 96 if unknown

    public static bool FullScreen { get => Session.Current.Host.FullScreen; set => Session.Current.Host.FullScreen = value; }

    public static bool KeepsAwake { get => Session.Current.Host.KeepsAwake; set => Session.Current.Host.KeepsAwake = value; } // prevents the screen saver

    /// <summary>Continues a full-width picture beside the view in a wider window. The 3D scene and plain colours continue without a call.</summary>
    /// <param name="around">A picture with the same height and middle, which is repeated across the window. Null: the picture itself is wide enough.</param>
    public static void Surround(string picture, string? around = null) => Session.Current.Scenery.Around[ContentIndex.NameOf(picture)] = around;

    private static Window Window => Session.Current.Window;
}
