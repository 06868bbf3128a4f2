namespace Diorama.Content;

/// <summary>The pictures of one folder, packed together so that they are drawn in one go.</summary>
public sealed class Atlas : IHeavy
{
    private readonly SortedList<string, Sprite> _sprites = new(StringComparer.Ordinal);
    private readonly Texture[] _textures;

    internal Atlas(IEnumerable<Sprite> sprites)
    {
        foreach (var sprite in sprites)
            _sprites.TryAdd(sprite.Name, sprite);
        _textures = [.. _sprites.Values.Select(sprite => sprite.Texture).Distinct()];
    }

    public IReadOnlyList<string> Names => _sprites.Keys.AsReadOnly();

    public Sprite? Get(string name) => _sprites.GetValueOrDefault(name.ToLowerInvariant());

    internal IReadOnlyList<Texture> Textures => _textures;

    internal void Prepare() => Parallel.ForEach(_textures, texture => texture.Prepare());

    void IHeavy.Trim(double usedBefore)
    {
        foreach (IHeavy texture in _textures)
            texture.Trim(usedBefore);
    }
}
