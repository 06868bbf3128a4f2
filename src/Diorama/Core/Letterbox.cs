using System.Numerics;

namespace Diorama;

/// <summary>The game view: the centred portrait column of the window, or a whole wide window. All sizes are in window pixels.</summary>
/// <param name="MayBeWide">Whether the game has something to show beside the column.</param>
internal readonly record struct Letterbox(int WindowWidth, int WindowHeight, bool MayBeWide = false)
{
    /// <summary>The width of the column, and of every UI layer, in UI units. It is the same in every window.</summary>
    public const float UiWidth = 1080;

    // Minimum ratio of width to height of a wide window.
    private const float WideShape = 1.5f;

    public bool IsWide => MayBeWide && WindowWidth >= WideShape * WindowHeight;

    public int Width => IsWide ? WindowWidth : Column;
    public int Height => WindowHeight;

    /// <summary>From the left edge of the window to that of the view.</summary>
    public int Left => (WindowWidth - Width) / 2;

    public float PixelsPerUnit => Column / UiWidth;

    /// <summary>The size of the view in UI units.</summary>
    public Vector2 UiSize => LayerSize with { X = IsWide ? Width / PixelsPerUnit : UiWidth };

    /// <summary>The size of the UI layers, which stay within the column.</summary>
    public Vector2 LayerSize => new(UiWidth, Height / PixelsPerUnit);

    private int Column => Math.Min(WindowWidth, (int)MathF.Round(WindowHeight * 9 / 16f));

    /// <summary>Converts a window position (from the upper left corner) to a view position (from the lower left corner).</summary>
    public Vector2 ToView(Vector2 window) => new(window.X - Left, WindowHeight - window.Y);

    public bool Holds(Vector2 view) => view.X >= 0 && view.X < Width && view.Y >= 0 && view.Y < Height;
}
