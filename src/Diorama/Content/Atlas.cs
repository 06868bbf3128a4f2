namespace Diorama.Content;

/// <summary>The pictures of one folder, packed together so that they are drawn in one go.</summary>
public sealed class Atlas : IHeavy
{
    private readonly Dictionary<string, Sprite> _sprites;
    private readonly Texture[] _textures;

    internal Atlas(IReadOnlyList<Sprite> sprites)
    {
        _sprites = sprites.ToDictionary(sprite => sprite.Name);
        _textures = [.. sprites.Select(sprite => sprite.Texture).Distinct()];
        Names = [.. sprites.Select(sprite => sprite.Name)];
    }

    public IReadOnlyList<string> Names { get; }

    public Sprite? Get(string name) => _sprites.GetValueOrDefault(name.ToLowerInvariant());

    internal void Prepare() => Parallel.ForEach(_textures, texture => texture.Prepare());

    void IHeavy.Trim(double usedBefore)
    {
        foreach (IHeavy texture in _textures) texture.Trim(usedBefore);
    }
}
