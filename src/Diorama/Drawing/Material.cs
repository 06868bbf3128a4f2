using System.Numerics;
using Diorama.Content;
using Diorama.Tools;
using Diorama.Tools.Figures;

namespace Diorama.Drawing;

/// <summary>The surface of a figure. The colours of vertices, material, picture and tint are multiplied.</summary>
public sealed class Material : ILoaded
{
    public Material(string name = "") => Name = name;

    public string Name { get; }
    public Shading Shading { get; set; }
    public Rgba Color { get; set => Set(ref field, value); } = new(1, 1, 1);
    public Texture? Texture { get; set => Set(ref field, value); }
    public Vector2 Tiling { get; set => Set(ref field, value); } = Vector2.One;
    public Vector2 Offset { get; set => Set(ref field, value); }

    /// <summary>0 is matt, 1 polished. Negative: the gloss stored in the model.</summary>
    public float Gloss { get; set => Set(ref field, value); } = -1;

    /// <summary>The share of its colour that is visible without light.</summary>
    public float Glow { get; set; } = 0.1f;

    public bool SeeThrough { get; set; }

    /// <summary>Changes with every property that figures don't store themselves.</summary>
    internal int Version { get; private set; }

    public Material Copy() => (Material)MemberwiseClone();

    LoadedObject ILoaded.Describe() => new(LoadedKind.Material, Name, nameof(Material), ObjectSize.Of(typeof(Material)));

    private void Set<T>(ref T field, T value)
    {
        field = value;
        Version++;
    }
}
