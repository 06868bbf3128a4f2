using Diorama;
using Diorama.Drawing;

namespace Ternalis;

/// <summary>The lines around objects of the board.</summary>
public static class Outlines
{
    /// <summary>Below the mouse, which is not pressed yet.</summary>
    public static Outline Pointed { get; } = new(Rgba.Hex("#FFFFFF"), 4);

    /// <summary>Under the player's finger.</summary>
    public static Outline Selected { get; } = new(Rgba.Hex("#FFFFFF"), 6, Glow: 8);

    /// <summary>Pointed out by the game: hints, cubes, what a prop has made.</summary>
    public static Outline Marked { get; } = new(Rgba.Hex("#FFE44D"), 7, Glow: 14, Pulse: 1);
}
