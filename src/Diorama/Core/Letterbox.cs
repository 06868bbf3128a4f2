using System.Numerics;

namespace Diorama;

/// <summary>The game view: the centred portrait column of the window, or a whole wide window. All sizes are in window pixels.</summary>
internal readonly record struct Letterbox(int WindowWidth, int WindowHeight, bool MayBeWide = false)
{
    public const float UiWidth = 1080; // of the column and of every UI layer, in UI units

    // Minimum ratio of width to height of a wide window.
    private const float WideShape = 1.5f;

    public bool IsWide => MayBeWide && WindowWidth >= WideShape * WindowHeight;

    public int Width => IsWide ? WindowWidth : Column;
    public int Height => WindowHeight;

    public int Left => (WindowWidth - Width) / 2; // from the left edge of the window

    public float PixelsPerUnit => Column / UiWidth;

    public Vector2 UiSize => LayerSize with { X = IsWide ? Width / PixelsPerUnit : UiWidth }; // in UI units
    public Vector2 LayerSize => new(UiWidth, Height / PixelsPerUnit); // UI layers stay within the column

    private int Column => Math.Min(WindowWidth, (int)MathF.Round(WindowHeight * 9 / 16f));

    // Window positions start in the upper left corner, view positions in the lower left.
    public Vector2 ToView(Vector2 window) => new(window.X - Left, WindowHeight - window.Y);

    public Vector2 ToUi(Vector2 view) => view / PixelsPerUnit - UiSize / 2; // UI units from the middle of the view

    public bool Holds(Vector2 view) => view.X >= 0 && view.X < Width && view.Y >= 0 && view.Y < Height;
}
