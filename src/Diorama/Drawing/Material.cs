using System.Numerics;
using Diorama.Content;

namespace Diorama.Drawing;

/// <summary>How a figure's surface looks. Colours of the model's corners, of the material, its picture and the figure's tint are multiplied.</summary>
public sealed class Material
{
    internal Material(string name = "") => Name = name;

    public string Name { get; }
    public Shading Shading { get; set; }
    public Rgba Color { get; set; } = new(1, 1, 1);
    public Texture? Texture { get; set; }
    public Vector2 Tiling { get; set; } = Vector2.One;
    public Vector2 Offset { get; set; }

    /// <summary>0 is chalk, 1 a mirror's polish; below 0 each part keeps the gloss its model gives it.</summary>
    public float Gloss { get; set; } = -1;

    /// <summary>The share of its own colour that shines without any light.</summary>
    public float Glow { get; set; } = 0.1f;

    public bool SeeThrough { get; set; }

    public Material Copy() => (Material)MemberwiseClone();
}
