#pragma warning disable // Signatures of the contract; the file is still to be filled.
using Diorama.Content;
using Diorama.Scenes;

namespace Diorama.Drawing;

public sealed class Figure : Component
{
    public Model? Model { get; set; } = default!;
    public Material? Material { get; set; } = default!;
    public Shading? Shading { get; set; } = default!;
    public Rgba Tint { get; set; } = default!;
    public Outline? Outline { get; set; } = default!;
    public bool CastsShadow { get; set; } = default!;
    public Bounds Bounds { get; } = default!;
}
