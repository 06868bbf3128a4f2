using Diorama.Content;

namespace Diorama.Scenes;

/// <summary>Finds the sprites that layouts name: by their path, or in short as "atlas/name".</summary>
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
        return assets.Atlases.Find(path) ?? assets.Get<Sprite>(path);
    }
}
