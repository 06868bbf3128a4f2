using Diorama.Content;

namespace Diorama.Scenes;

/// <summary>Finds the sprites that layouts name: by their path, or in short as "atlas/name".</summary>
internal static class SpriteText
{
    private const string Atlases = "uiatlas/";

    public static Sprite? Find(string path) => Find(path, Session.Current.Assets);

    public static Sprite? Find(string path, AssetStore assets) =>
        path.Length == 0 ? null : assets.Get<Sprite>(assets.Index.Exists(path) ? path : Atlases + path);
}
