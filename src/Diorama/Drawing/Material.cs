#pragma warning disable // Signatures of the contract; the file is still to be filled.
using System.Numerics;
using Diorama.Content;

namespace Diorama.Drawing;

public sealed class Material
{
    public string Name { get; } = default!;
    public Shading Shading { get; set; } = default!;
    public Rgba Color { get; set; } = default!;
    public Texture? Texture { get; set; } = default!;
    public Vector2 Tiling { get; set; } = default!;
    public Vector2 Offset { get; set; } = default!;
    public float Gloss { get; set; } = default!;
    public float Glow { get; set; } = default!;
    public bool SeeThrough { get; set; } = default!;
    public Material Copy() => throw new NotImplementedException();
}
