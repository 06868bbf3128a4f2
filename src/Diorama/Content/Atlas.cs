namespace Diorama.Content;

/// <summary>The pictures of one folder, packed into few textures so that they are drawn in one call.</summary>
public sealed class Atlas : IHeavy
{
    private readonly SortedList<string, Sprite> _sprites = new(StringComparer.Ordinal);
    private readonly Texture[] _textures;
    private readonly Texture[] _pages;

    internal Atlas(IEnumerable<Sprite> sprites)
    {
        foreach (var sprite in sprites)
            _sprites.TryAdd(sprite.Name, sprite);
        _textures = [.. _sprites.Values.Select(static sprite => sprite.Texture).Distinct()];
        _pages = [.. _sprites.Values.Where(static sprite => sprite.Alone != null).Select(static sprite => sprite.Texture).Distinct()];
    }

    public IReadOnlyList<string> Names => _sprites.Keys.AsReadOnly();

    public Sprite? Get(string name) => _sprites.GetValueOrDefault(name.ToLowerInvariant());

    internal IReadOnlyList<Texture> Textures => _textures;

    // Large pictures have their own textures, which are read on first use.
    internal void Prepare() => Parallel.ForEach(_pages, static texture => texture.Prepare());

    void IHeavy.Trim(double usedBefore)
    {
        foreach (IHeavy texture in _textures)
            texture.Trim(usedBefore);
    }
}
