using System.Numerics;
using Diorama.Content;
using Diorama.Tools;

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
    public float Gloss { get; set => Set(ref field, value); } = -1; // 0 is matt, 1 polished; negative: as stored in the model
    public float Glow { get; set; } = 0.1f; // the share of its colour that is visible without light
    public bool SeeThrough { get; set; }

    internal int Version { get; private set; } // changes with every property that figures don't store themselves

    public Material Copy() => (Material)MemberwiseClone();

    LoadedObject ILoaded.Describe() => new(LoadedKind.Material, Name, nameof(Material), ObjectSize.Of(typeof(Material)));

    private void Set<T>(ref T field, T value)
    {
        field = value;
        Version++;
    }
}
