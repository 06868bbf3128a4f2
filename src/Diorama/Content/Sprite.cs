using System.Numerics;

namespace Diorama.Content;

/// <summary>A part of a texture. <paramref name="area"/> is measured in pixels from the upper left corner, <paramref name="pivot"/> in fractions from the lower left one.</summary>
public sealed class Sprite(Texture texture, Area area, Vector2 pivot) : IHeavy
{
    public string Name { get; internal init; } = texture.Name;
    public Vector2 Size => new(Area.Width, Area.Height);

    internal Texture Texture { get; } = texture;
    internal Area Area { get; } = area;
    internal Vector2 Pivot { get; } = pivot;

    void IHeavy.Trim(double usedBefore) => ((IHeavy)Texture).Trim(usedBefore);
}
