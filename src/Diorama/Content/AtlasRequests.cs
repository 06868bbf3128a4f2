/*
 * Hands out invisible sprites for paths that the index lacks and fills them when a listener of
 * Requested delivers the atlas. Find queues a placeholder under its folder's name and calls Ask,
 * which posts the request; the answer reaches Take, which turns the waiting sprites into those
 * found. The three collections are guarded by _gate.
 */
namespace Diorama.Content;

/// <summary>Lets the game supply atlases that the content lacks. Their sprites are invisible until then.</summary>
internal sealed class AtlasRequests(AssetStore store)
{
    private readonly Lock _gate = new();
    private readonly Dictionary<string, List<Sprite>> _waiting = [];
    private readonly Dictionary<string, Atlas> _brought = [];
    private readonly HashSet<string> _asked = [];

    public event Action<string, Action<Atlas?>>? Requested;

    // Returns null if the content has the sprite, or without listeners.
    public Sprite? Find(string path)
    {
        if (Requested == null || store.Index.Exists(path))
            return null;
        var (tag, name) = (ContentIndex.NameOf(ContentIndex.FolderOf(path)), ContentIndex.NameOf(path));
        lock (_gate)
        {
            if (_brought.TryGetValue(tag, out var atlas))
                return atlas.Get(name) ?? Sprite.Invisible(name);
            var sprite = Sprite.Invisible(name);
            sprite.AskForAtlas = () => Ask(tag);
            if (!_waiting.TryGetValue(tag, out var waiting))
                _waiting[tag] = waiting = [];
            waiting.Add(sprite);
            // Enters _gate a second time, which a Lock allows to the thread that holds it.
            Ask(tag);
            return sprite;
        }
    }

    // Only one request per atlas at a time.
    private void Ask(string tag)
    {
        lock (_gate)
        {
            // Add comes last because it marks the tag as asked, which may happen only when a
            // request goes out.
            if (Requested != null && !_brought.ContainsKey(tag) && _asked.Add(tag))
                App.Post(() => Guard.Raise(Requested, tag, atlas => Take(tag, atlas)));
        }
    }

    private void Take(string tag, Atlas? atlas)
    {
        lock (_gate)
        {
            // Cleared even if the answer is null, so that a later Ask can try again.
            _asked.Remove(tag);
            if (atlas == null)
                return;
            _brought[tag] = atlas;
            _waiting.Remove(tag, out var waiting);
            foreach (var sprite in waiting ?? [])
                if (atlas.Get(sprite.Name) is { } found)
                    sprite.Become(found);
        }
    }
}
