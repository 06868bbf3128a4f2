using System.Numerics;
using Diorama.Scenes;

namespace Diorama.Drawing;

/// <summary>Draws a line in the 3D world, always on top of figures.</summary>
public sealed class Line : Component
{
    /// <summary>In world space, or relative to the node if <see cref="IsLocal"/>.</summary>
    public IReadOnlyList<Vector3> Points { get; set; } = [];

    public bool IsLocal { get; set; }

    /// <summary>Treats each pair of points as a separate line.</summary>
    public bool IsPairs { get; set; }

    /// <summary>In world units. 0: a thin line with constant width on the screen.</summary>
    public float Width { get; set; }

    public Rgba Color { get; set; } = new(1, 1, 1);

    /// <summary>Its picture repeats along the line, undistorted at tiling 1. Changing its offset (in repeats) moves it along. Null: a plain line.</summary>
    public Material? Material { get; set; }

    protected override void OnEnabled() => Session.Current.Scenery.Lines.Add(this);
    protected override void OnDisabled() => Session.Current.Scenery.Lines.Remove(this);
}
