using Diorama;
using Diorama.Drawing;

namespace Ternalis;

public static class Outlines
{
    public static Outline Pointed { get; } = new(Rgba.Hex("#FFFFFF"), 4);
    public static Outline Selected { get; } = new(Rgba.Hex("#FFFFFF"), 6, Glow: 8);

    // For hints, cubes, and toys created by props.
    public static Outline Marked { get; } = new(Rgba.Hex("#FFE44D"), 7, Glow: 14, Pulse: 1, Time: static () => GameControl.I.Run.Age);
}
