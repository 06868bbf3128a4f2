/*
 * Tries the path as written first, then below the atlas folder: "icons/star" becomes
 * "uiatlas/icons/star".
 */
using Diorama.Content;

namespace Diorama.Scenes;

/// <summary>Finds sprites by path, or by the short form "atlas/name".</summary>
internal static class SpriteText
{
    private const string Atlases = "uiatlas/";

    public static Sprite? Find(string path) => Find(path, Session.Current.Assets);

    public static Sprite? Find(string path, AssetStore assets)
    {
        if (path.Length == 0)
            return null;
        if (assets.Index.Exists(path))
            return assets.Get<Sprite>(path);
        path = Atlases + path;
        // Atlases come first; the asset store is asked only if they return null.
        return assets.Atlases.Find(path) ?? assets.Get<Sprite>(path);
    }
}
