#pragma warning disable // Signatures of the contract; the file is still to be filled.
using System.Numerics;

namespace Diorama;

public static class View
{
    public static int Width { get; } = default!;
    public static int Height { get; } = default!;
    public static Vector2 UiSize { get; } = default!;
    public static float PixelsPerUnit { get; } = default!;
    public static Vector2 WindowSize { get; } = default!;
    public static float Dpi { get; } = default!;
    public static bool FullScreen { get; set; } = default!;
    public static event Action? Resized;
}
