#pragma warning disable // Signatures of the contract; the file is still to be filled.
using System.Numerics;

namespace Diorama.Drawing;

public sealed class LightSet
{
    public Vector3 Direction { get; set; } = default!;
    public Rgba Color { get; set; } = default!;
    public float Power { get; set; } = default!;
    public Rgba Sky { get; set; } = default!;
    public Rgba Ground { get; set; } = default!;
    public bool Shadows { get; set; } = default!;
}
