/*
 * Makes textures, sprites and atlases from the store's pictures. Single textures are opened
 * directly; sprites and atlases go through Arrange, which packs a folder once and keeps the result
 * until Forget. Opening reads only a picture's size, and its pixels are decoded later by the
 * delegate given to the texture. With prepares set, textures are prepared before they are
 * returned.
 */
using System.Collections.Concurrent;
using System.Numerics;

namespace Diorama.Content;

internal sealed class PictureReader(AssetStore store, bool prepares)
{
    // Larger pictures get their own texture.
    private const int MaxPacked = 600;

    public static readonly string[] Endings = [".png", ".jpg"];

    /// <summary>
    /// GetOrAdd may run its factory on several threads at once, but only the stored Lazy is asked
    /// for its value, so a folder is packed once.
    /// </summary>
    private readonly ConcurrentDictionary<string, Lazy<Atlas>> _atlases = [];

    public Texture ReadTexture(string path)
    {
        var texture = Open(path);
        if (prepares)
            texture.Prepare();
        return texture;
    }

    // Sprites always come from their folder's atlas, so that neighbours are drawn in one call.
    public Sprite? ReadSprite(string path)
    {
        var sprite = Arrange(ContentIndex.FolderOf(path)).Get(ContentIndex.NameOf(path));
        if (prepares)
            sprite?.Texture.Prepare();
        return sprite;
    }

    public Atlas ReadAtlas(string folder)
    {
        var atlas = Arrange(folder);
        if (prepares)
            atlas.Prepare();
        return atlas;
    }

    /// <summary>
    /// Only drops the cached atlases. Those already handed out live on, and the next read packs the
    /// folder anew.
    /// </summary>
    public void Forget(IEnumerable<string> folders)
    {
        foreach (var folder in folders)
            _atlases.TryRemove(folder, out _);
    }

    // Packs a folder's pictures without decoding them.
    private Atlas Arrange(string folder) => _atlases.GetOrAdd(folder, _ => new Lazy<Atlas>(() =>
    {
        var pictures = store.Index.In(folder).Where(path => Endings.Contains(Path.GetExtension(path)));
        // The lookup opens each picture just once, although it is used twice below. Damaged ones
        // come back as null and are dropped by OfType.
        var textures = pictures.Select(TryOpen).OfType<Texture>().ToLookup(IsSmall);
        var pages = AtlasPacker.Pack(textures[true]).Select(page => new AtlasPage(ContentIndex.NameOf(folder), page));
        // Large pictures come first, and Atlas keeps the first sprite of a name: a large "car.png"
        // hides a small "car.jpg".
        return new Atlas(textures[false].Select(Whole).Concat(pages.SelectMany(page => page.Sprites)));
    })).Value;

    private Texture Open(string path)
    {
        using var file = store.OpenerOf(path)();
        var (width, height) = PictureSize.Read(file);
        // Fetched now but called only when the pixels are needed, possibly more than once, as
        // textures can be trimmed and reloaded.
        var read = store.ReaderOf(path);
        return new Texture(ContentIndex.NameOf(path), width, height, () => PicturePixels.Decode(read()));
    }

    private Texture? TryOpen(string path)
    {
        try
        {
            return Open(path);
        }
        catch (Exception error) when (error is IOException or InvalidDataException)
        {
            Log.Error($"The picture '{path}' is damaged: {error.Message}");
            return null;
        }
    }

    /// <summary>
    /// The longer side decides: 600 × 600 is still packed, 601 × 10 is not.
    /// </summary>
    private static bool IsSmall(Texture texture) => Math.Max(texture.Width, texture.Height) <= MaxPacked;

    private static Sprite Whole(Texture texture) => new(texture, new Area(0, 0, texture.Width, texture.Height), new Vector2(0.5f));
}
