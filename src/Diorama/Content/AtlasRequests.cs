namespace Diorama.Content;

/// <summary>Lets the game bring the atlases that layouts name and the content lacks. Their sprites are invisible until then.</summary>
internal sealed class AtlasRequests(AssetStore store)
{
    private readonly Lock _gate = new();
    private readonly Dictionary<string, List<Sprite>> _waiting = [];
    private readonly Dictionary<string, Atlas> _brought = [];

    /// <inheritdoc cref="Assets.AtlasRequested"/>
    public event Action<string, Action<Atlas?>>? Requested;

    /// <summary>Tells the game, once for each atlas, what the content lacks. Works on any thread.</summary>
    /// <param name="path">The file that the sprite would come from.</param>
    /// <returns>Null for a sprite of the content, and while nobody listens.</returns>
    public Sprite? Find(string path)
    {
        if (Requested == null || store.Index.Exists(path))
            return null;
        var (tag, name) = (ContentIndex.NameOf(ContentIndex.FolderOf(path)), ContentIndex.NameOf(path));
        Sprite sprite;
        lock (_gate)
        {
            var isNew = !_waiting.TryGetValue(tag, out var waiting);
            if (isNew)
                _waiting[tag] = waiting = [];
            sprite = _brought.GetValueOrDefault(tag)?.Get(name) ?? Sprite.Invisible(name);
            waiting!.Add(sprite);
            if (!isNew)
                return sprite;
        }
        App.Post(() => Guard.Raise(Requested, tag, atlas => Take(tag, atlas)));
        return sprite;
    }

    private void Take(string tag, Atlas? atlas)
    {
        if (atlas == null)
            return;
        lock (_gate)
        {
            _brought[tag] = atlas;
            foreach (var sprite in _waiting[tag])
                if (atlas.Get(sprite.Name) is { } found)
                    sprite.Become(found);
            _waiting[tag].Clear();
        }
    }
}
