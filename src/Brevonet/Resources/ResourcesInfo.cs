using System.Numerics;
using Diorama;
using Diorama.Content;
using Diorama.Scenes;

namespace Brevonet;

/// <summary>What a request to <see cref="ResourcesModule"/> has brought: the pack with its main asset, and the request's own arguments.</summary>
public sealed class ResourcesInfo
{
    private readonly object[] _args;
    private Sprite? _sprite;
    private OnUnloadedHandler? _onUnloaded;

    /// <param name="holders">Shared by all that hold the pack.</param>
    internal ResourcesInfo(string bundleName, AssetPack? pack, object[] args, HashSet<ResourcesInfo> holders)
    {
        this.bundleName = bundleName;
        MyAssetBundle = pack;
        _args = args;
        Holders = holders;
    }

    /// <summary>The pack has been given back.</summary>
    public delegate void OnUnloadedHandler(ResourcesInfo info);

    public string bundleName { get; }

    /// <summary>Free for the holder's own use; <see cref="AssetBundleManager"/> counts the users of packs.</summary>
    public int refCount { get; set; }

    /// <summary>The names of all assets in the pack. Set by holders that know them.</summary>
    public List<string> allAssetNames { get; set; } = [];

    /// <summary>Comes once. What the object holds stays valid.</summary>
    public OnUnloadedHandler? onUnloaded
    {
        get => _onUnloaded;
        set
        {
            _onUnloaded = value;
            if (value is not null)
                Holders.Add(this);
        }
    }

    /// <summary>Null when the load has failed; then the operations below yield null.</summary>
    public AssetPack? MyAssetBundle { get; }

    public bool isReady => MyAssetBundle is not null;

    /// <summary>Those that want to hear when the pack is given back.</summary>
    internal HashSet<ResourcesInfo> Holders { get; }

    public object? mainObject => MyAssetBundle?.FirstAsset;

    /// <summary>A new node, when the main asset is a template.</summary>
    public Node? Instantiate(bool active = true) => mainObject is Template template ? GlobalEngineAPI.Instantiate(template, active) : null;

    public Node? Instantiate(Vector3 position, Quaternion rotation, bool active = true)
    {
        if (Instantiate(active) is not { } node)
            return null;
        node.Position = position;
        node.Rotation = rotation;
        return node;
    }

    /// <summary>The whole picture, when the main asset is one. The pivot of the first call stays.</summary>
    public Sprite? LoadSprite(float pivotX, float pivotY) =>
        _sprite ??= mainObject is Texture picture ? new Sprite(picture, new Area(0, 0, picture.Width, picture.Height), new Vector2(pivotX, pivotY)) : null;

    /// <summary>One picture of an atlas as a texture of its own.</summary>
    public Texture? LoadTextureForAtlas(string spriteName) =>
        (mainObject as Atlas)?.Get(spriteName) is null ? null : MyAssetBundle!.Load<Texture>(spriteName);

    /// <summary>The first argument of that type.</summary>
    public T? GetArg<T>() => _args.OfType<T>().FirstOrDefault();

    public T? GetArg<T>(int index) => index >= 0 && index < _args.Length ? (T?)_args[index] : default;

    /// <summary>An asset from the pack, by name.</summary>
    public T? LoadAsset<T>(string assetName) where T : class => MyAssetBundle?.Load<T>(assetName);

    internal void TellUnloaded()
    {
        var told = onUnloaded;
        onUnloaded = null;
        Holders.Remove(this);
        if (told is not null)
            Guard.Run(() => told(this), bundleName);
    }
}
