using System.Numerics;

namespace Diorama.Content;

/// <summary><paramref name="area"/> is in pixels from the upper left corner, <paramref name="pivot"/> in fractions from the lower left one.</summary>
public sealed class Sprite(Texture texture, Area area, Vector2 pivot) : IHeavy
{
    private AlphaMap? _alpha;

    public string Name { get; internal init; } = texture.Name;
    public Vector2 Size => new(Area.Width, MathF.Abs(Area.Height));

    internal Texture Texture { get; private set; } = texture;
    internal Area Area { get; private set; } = area;
    internal Vector2 Pivot { get; private set; } = pivot;

    // Set while the sprite's atlas is missing. Each picture calls it when it shows the sprite, to retry atlases that failed before.
    internal Action? AskForAtlas { get; set; }

    internal static Sprite Invisible(string name) =>
        new(new Texture(name, 1, 1, static () => new Pixels(1, 1)), new Area(0, 0, 1, 1), new Vector2(0.5f)) { Name = name };

    internal void Become(Sprite other) => (Texture, Area, Pivot, AskForAtlas) = (other.Texture, other.Area, other.Pivot, null);

    internal Texture? Alone { get; init; } // the sprite's own picture if the texture is an atlas: faster to read

    internal AlphaMap Alpha => _alpha ??= Alone == null ? new AlphaMap(Texture, Area) : new AlphaMap(Alone, new Area(0, 0, Area.Width, Area.Height));

    void IHeavy.Trim(double usedBefore) => ((IHeavy)Texture).Trim(usedBefore);
}
