using System.Numerics;

namespace Diorama;

/// <summary>The game view: the centred portrait column of the window. All measures are pixels of the window.</summary>
internal readonly record struct Letterbox(int WindowWidth, int WindowHeight)
{
    /// <summary>The view is this many UI units wide, whatever the window.</summary>
    public const float UiWidth = 1080;

    public int Width => Math.Min(WindowWidth, (int)MathF.Round(WindowHeight * 9 / 16f));
    public int Height => WindowHeight;

    /// <summary>From the left edge of the window to that of the view.</summary>
    public int Left => (WindowWidth - Width) / 2;

    public float PixelsPerUnit => Width / UiWidth;
    public Vector2 UiSize => new(UiWidth, Height / PixelsPerUnit);

    /// <summary>From a place in the window, measured from its upper left corner, to one in the view, measured from its lower left corner.</summary>
    public Vector2 ToView(Vector2 window) => new(window.X - Left, WindowHeight - window.Y);

    public bool Holds(Vector2 view) => view.X >= 0 && view.X < Width && view.Y >= 0 && view.Y < Height;
}
