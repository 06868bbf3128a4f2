using System.Numerics;
using Diorama.Scenes;

namespace Diorama.Drawing;

/// <summary>Draws a line in the 3D world, always on top of figures.</summary>
public sealed class Line : Component
{
    public IReadOnlyList<Vector3> Points { get; set; } = []; // in world space, or relative to the node if IsLocal
    public bool IsLocal { get; set; }
    public bool IsPairs { get; set; } // each pair of points is a separate line
    public float Width { get; set; } // in world units; 0: a thin line with constant width on the screen
    public Rgba Color { get; set; } = new(1, 1, 1);

    // Its picture repeats along the line, undistorted at tiling 1. Changing its offset (in repeats) moves it along. Null: a plain line.
    public Material? Material { get; set; }

    protected override void OnEnabled() => Session.Current.Scenery.Lines.Add(this);
    protected override void OnDisabled() => Session.Current.Scenery.Lines.Remove(this);
}
