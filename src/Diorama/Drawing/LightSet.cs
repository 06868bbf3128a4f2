using System.Numerics;

namespace Diorama.Drawing;

/// <summary>A sun and ambient light. The alpha of <see cref="Sky"/> and <see cref="Ground"/> is their strength.</summary>
public sealed class LightSet
{
    public Vector3 Direction { get; set => Set(ref field, value); } // in which the light travels
    public Rgba Color { get; set => Set(ref field, value); } = Rgba.Hex("#FFF1DC");
    public float Power { get; set => Set(ref field, value); } = 0.99f;
    public Rgba Sky { get; set => Set(ref field, value); } = Rgba.Hex("#DAD6FF").Fade(0.72f);
    public Rgba Ground { get; set => Set(ref field, value); } = Rgba.Hex("#E4D8F0").Fade(0.7f);
    public bool Shadows { get; set => Set(ref field, value); } = true;

    internal int Version { get; private set; } // changes with every property

    internal static LightSet ForWorld() => new() { Direction = new Vector3(0.38f, -0.78f, -0.5f) };

    // The same light, turned for upright things that face the viewer.
    internal static LightSet ForUi() => new() { Direction = new Vector3(0.38f, -0.5f, 0.78f), Shadows = false };

    private void Set<T>(ref T field, T value)
    {
        field = value;
        Version++;
    }
}
