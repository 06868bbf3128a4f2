using Diorama;
using Diorama.Drawing;

namespace Ternalis;

public static class Outlines
{
    /// <summary>Under the mouse, before a press.</summary>
    public static Outline Pointed { get; } = new(Rgba.Hex("#FFFFFF"), 4);

    /// <summary>While pressed.</summary>
    public static Outline Selected { get; } = new(Rgba.Hex("#FFFFFF"), 6, Glow: 8);

    /// <summary>Highlighted by the game: hints, cubes, and toys created by props.</summary>
    public static Outline Marked { get; } = new(Rgba.Hex("#FFE44D"), 7, Glow: 14, Pulse: 1);
}
