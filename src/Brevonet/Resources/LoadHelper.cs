/*
 * Forwards loads to the current AssetbundleModule after turning short names into pack paths and
 * asset names. The task overloads return the module's result; the callback overloads first draw an
 * id with Take, report it through LoadTakId and later pass it to CallBack. Sprites made from
 * textures and textures taken from atlases are kept in the module's caches, so later requests
 * share one object.
 */
using System.Numerics;
using Diorama;
using Diorama.Content;
using Diorama.Scenes;
using Diorama.Sounds;

namespace Brevonet;

/// <summary>Loads assets by path, as a task or with a callback. The callback also receives the load's id, which callers can get in advance.</summary>
public static class LoadHelper
{
    private static readonly PerSession<int> LastLoadId = new(() => 0);

    private static AssetbundleModule Module => GameFrameEntry.GetModule<AssetbundleModule>();

    public static Task<Texture?> LoadTexture(string assetBundleName) => Module.LoadAsset<Texture>(PictureOf(assetBundleName), PackNames.Last(assetBundleName));

    public static Task<SoundClip?> LoadSound(string assetBundleName) => LoadAsset<SoundClip>(assetBundleName);

    public static Task<T?> LoadAsset<T>(string assetBundleName, string assetName = "") where T : class =>
        Module.LoadAsset<T>(assetBundleName, AssetNameOf(assetBundleName, assetName));

    public static Task<Node?> LoadPrefab(string PrefabsName) => Module.LoadPrefab("Prefabs/" + PrefabsName);

    public static Task<Node?> LoadModelPrefab(string PrefabsName) => Module.LoadPrefab("Model/" + PrefabsName);

    public static Task LoadScene(string sceneName, bool isAdditive = false, Action<float>? cbProgress = null) => Module.LoadScene(sceneName, isAdditive, cbProgress);

    /// <summary>
    /// The short name is the cache key, while the path leads to the pack: for "icons/coin" the key
    /// stays "icons/coin" and the path is "Textures/icons/coin.png".
    /// </summary>
    public static Task<Sprite?> LoadSprite(string assetBundleName) => LoadSprite(assetBundleName, PictureOf(assetBundleName), PackNames.Last(assetBundleName));

    /// <summary>Loads a single picture by its full path. The task fails if the path lacks its extension.</summary>
    public static Task<Sprite?> LoadSpriteForAll(string assetBundleName)
    {
        var file = PackNames.Last(assetBundleName);
        // Returns a failed task instead of throwing, so callers meet the error where they await.
        return file.Contains('.')
            ? LoadSprite(assetBundleName, assetBundleName, StringTools.RemoveExName(file))
            : Task.FromException<Sprite?>(new ArgumentException($"The picture's path '{assetBundleName}' lacks its extension."));
    }

    public static async Task<Texture?> LoadTexture2DForAtlas(string uiAtlas, string spriteName)
    {
        var name = $"{uiAtlas}/{spriteName}";
        if (Module.GetTexture2D(name) is { } known)
            return known;

        var atlas = await Module.LoadSpriteAtlas(uiAtlas);
        // The atlas must know the sprite before its pack is asked for a texture of that name. Null
        // results aren't cached, so a later call tries again.
        if (atlas?.Get(spriteName) is null)
            return null;
        var texture = await AssetBundleManager.OpenAsync<Texture>(PackNames.Atlas(uiAtlas), spriteName);
        if (texture is not null)
            Module.AddGetTexture2D(name, texture);
        return texture;
    }

    public static void LoadAsset<T>(string assetBundleName, Action<int, T?>? CallBack, Action<int>? LoadTakId = null, string assetName = "") where T : class
    {
        var id = Take(LoadTakId);
        Module.SynLoadAsset<T>(assetBundleName, AssetNameOf(assetBundleName, assetName), asset => CallBack?.Invoke(id, asset));
    }

    /// <summary>
    /// The asset name is passed explicitly, since AssetNameOf would otherwise derive it from the
    /// picture's path.
    /// </summary>
    public static void LoadTexture(string assetBundleName, Action<int, Texture?>? CallBack, Action<int>? LoadTakId = null) =>
        LoadAsset(PictureOf(assetBundleName), CallBack, LoadTakId, PackNames.Last(assetBundleName));

    public static void LoadPrefab(string PrefabsName, Action<int, Node?>? CallBack, Action<int>? LoadTakId = null) =>
        LoadNode("Prefabs/" + PrefabsName, CallBack, LoadTakId);

    public static void LoadModelPrefab(string PrefabsName, Action<int, Node?>? CallBack, Action<int>? LoadTakId = null) =>
        LoadNode("Model/" + PrefabsName, CallBack, LoadTakId);

    public static void LoadScene(string sceneName, Action<int>? CallBack, Action<int>? LoadTakId, bool isAdditive = false, Action<float>? cbProgress = null)
    {
        var id = Take(LoadTakId);
        Module.SynLoadScene(sceneName, isAdditive, _ => CallBack?.Invoke(id), cbProgress);
    }

    /// <summary>
    /// The first id is 1. When the last was int.MaxValue - 1 (2147483646), the next is 0, so the
    /// addition can't overflow.
    /// </summary>
    public static int NextLoadId() => LastLoadId.Value = LastLoadId.Value == int.MaxValue - 1 ? 0 : LastLoadId.Value + 1;

    /// <summary>
    /// The id is told before the load starts, since a cached asset reaches the callback before the
    /// load method returns.
    /// </summary>
    private static int Take(Action<int>? tellId)
    {
        var id = NextLoadId();
        tellId?.Invoke(id);
        return id;
    }

    private static void LoadNode(string path, Action<int, Node?>? callBack, Action<int>? tellId)
    {
        var id = Take(tellId);
        Module.SynLoadPrefab(path, node => callBack?.Invoke(id, node));
    }

    /// <summary>
    /// The sprite covers the whole texture. Only a success is cached; two overlapping calls each
    /// build a sprite, and the later one stays in the cache.
    /// </summary>
    private static async Task<Sprite?> LoadSprite(string name, string path, string assetName)
    {
        if (Module.GetSprite(name) is { } known)
            return known;
        if (await Module.LoadAsset<Texture>(path, assetName) is not { } texture)
            return null;

        var sprite = new Sprite(texture, new Area(0, 0, texture.Width, texture.Height), Vector2.Zero);
        Module.AddSprite(name, sprite);
        return sprite;
    }

    private static string PictureOf(string name) => $"Textures/{name}.png";

    /// <summary>
    /// Null counts as empty here: the name then comes from the path.
    /// </summary>
    private static string AssetNameOf(string path, string assetName) => string.IsNullOrEmpty(assetName) ? PackNames.LastUpToFirstDot(path) : assetName;
}
