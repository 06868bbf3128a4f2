using System.Numerics;
using Diorama.Content;
using Diorama.Tools;
using Diorama.Tools.Figures;

namespace Diorama.Drawing;

/// <summary>How a figure's surface looks. Colours of the model's corners, of the material, its picture and the figure's tint are multiplied.</summary>
public sealed class Material : ILoaded
{
    public Material(string name = "") => Name = name;

    public string Name { get; }
    public Shading Shading { get; set; }
    public Rgba Color { get; set => Set(ref field, value); } = new(1, 1, 1);
    public Texture? Texture { get; set => Set(ref field, value); }
    public Vector2 Tiling { get; set => Set(ref field, value); } = Vector2.One;
    public Vector2 Offset { get; set => Set(ref field, value); }

    /// <summary>0 is chalk, 1 a mirror's polish; below 0 each part keeps the gloss its model gives it.</summary>
    public float Gloss { get; set => Set(ref field, value); } = -1;

    /// <summary>The share of its own colour that shines without any light.</summary>
    public float Glow { get; set; } = 0.1f;

    public bool SeeThrough { get; set; }

    /// <summary>Another number after every change that figures don't carry themselves.</summary>
    internal int Version { get; private set; }

    public Material Copy() => (Material)MemberwiseClone();

    LoadedObject ILoaded.Describe() => new(LoadedKind.Material, Name, nameof(Material), ObjectSize.Of(typeof(Material)));

    private void Set<T>(ref T field, T value)
    {
        field = value;
        Version++;
    }
}
