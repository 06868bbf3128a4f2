using System.Numerics;

namespace Diorama;

/// <summary>The game view: the centred portrait column of the window, or the whole of a wide one. All measures are pixels of the window.</summary>
/// <param name="MayBeWide">The game has something to show beside the column.</param>
internal readonly record struct Letterbox(int WindowWidth, int WindowHeight, bool MayBeWide = false)
{
    /// <summary>The column, and with it every layer of the interface, is this many UI units wide, whatever the window.</summary>
    public const float UiWidth = 1080;

    /// <summary>Width to height from which on a window counts as wide.</summary>
    private const float WideShape = 1.5f;

    public bool IsWide => MayBeWide && WindowWidth >= WideShape * WindowHeight;

    public int Width => IsWide ? WindowWidth : Column;
    public int Height => WindowHeight;

    /// <summary>From the left edge of the window to that of the view.</summary>
    public int Left => (WindowWidth - Width) / 2;

    public float PixelsPerUnit => Column / UiWidth;

    /// <summary>Of the view.</summary>
    public Vector2 UiSize => LayerSize with { X = IsWide ? Width / PixelsPerUnit : UiWidth };

    /// <summary>Of the interface's layers, which keep to the column.</summary>
    public Vector2 LayerSize => new(UiWidth, Height / PixelsPerUnit);

    private int Column => Math.Min(WindowWidth, (int)MathF.Round(WindowHeight * 9 / 16f));

    /// <summary>From a place in the window, measured from its upper left corner, to one in the view, measured from its lower left corner.</summary>
    public Vector2 ToView(Vector2 window) => new(window.X - Left, WindowHeight - window.Y);

    public bool Holds(Vector2 view) => view.X >= 0 && view.X < Width && view.Y >= 0 && view.Y < Height;
}
