using System.Numerics;
using Diorama.Scenes;

namespace Diorama.Drawing;

/// <summary>Draws a line through the world. Nothing in the world hides it.</summary>
public sealed class Line : Component
{
    /// <summary>Places in the world, or from the node if <see cref="IsLocal"/>.</summary>
    public IReadOnlyList<Vector3> Points { get; set; } = [];

    public bool IsLocal { get; set; }

    /// <summary>Every two points are a line by themselves.</summary>
    public bool IsPairs { get; set; }

    /// <summary>In the world. 0: a thin line, equally thin at every distance.</summary>
    public float Width { get; set; }

    public Rgba Color { get; set; } = new(1, 1, 1);

    /// <summary>Its picture repeats along the line, keeping its proportions if the tiling is 1; its offset, in repeats, makes it creep. Null: a plain line.</summary>
    public Material? Material { get; set; }

    protected override void OnEnabled() => Session.Current.Scenery.Lines.Add(this);
    protected override void OnDisabled() => Session.Current.Scenery.Lines.Remove(this);
}
