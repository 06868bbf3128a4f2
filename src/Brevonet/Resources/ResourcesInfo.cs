using System.Numerics;
using Diorama;
using Diorama.Content;
using Diorama.Scenes;

namespace Brevonet;

/// <summary>The result of a request to <see cref="ResourcesModule"/>: the pack with its main asset, and the arguments of the request.</summary>
public sealed class ResourcesInfo
{
    private readonly object[] _args;
    private Sprite? _sprite;
    private OnUnloadedHandler? _onUnloaded;

    /// <param name="holders">Shared by all results for the same pack.</param>
    internal ResourcesInfo(string bundleName, AssetPack? pack, object[] args, HashSet<ResourcesInfo> holders)
    {
        this.bundleName = bundleName;
        MyAssetBundle = pack;
        _args = args;
        Holders = holders;
    }

    /// <summary>Called when the pack has been released.</summary>
    public delegate void OnUnloadedHandler(ResourcesInfo info);

    public string bundleName { get; }

    /// <summary>Free for the owner's use; <see cref="AssetBundleManager"/> counts the uses of packs itself.</summary>
    public int refCount { get; set; }

    /// <summary>The names of all assets in the pack, if the owner has set them.</summary>
    public List<string> allAssetNames { get; set; } = [];

    /// <summary>Called once. Assets of this object stay valid.</summary>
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

    /// <summary>Null if loading has failed; the methods below then return null.</summary>
    public AssetPack? MyAssetBundle { get; }

    public bool isReady => MyAssetBundle is not null;

    /// <summary>All results for this pack that are notified when it is released.</summary>
    internal HashSet<ResourcesInfo> Holders { get; }

    public object? mainObject
    {
        get
        {
            if (MyAssetBundle is null && CLog.IsShowLog)
                CLog.AssetBundleLog($"LoadrID{bundleName}异常");
            return MyAssetBundle?.FirstAsset;
        }
    }

    /// <summary>Creates a node if the main asset is a template.</summary>
    public Node? Instantiate(bool active = true) => mainObject is Template template ? GlobalEngineAPI.Instantiate(template, active) : null;

    public Node? Instantiate(Vector3 position, Quaternion rotation, bool active = true)
    {
        if (Instantiate(active) is not { } node)
            return null;
        node.Position = position;
        node.Rotation = rotation;
        return node;
    }

    /// <summary>The whole picture, if the main asset is one. The pivot of the first call is kept.</summary>
    public Sprite? LoadSprite(float pivotX, float pivotY) =>
        _sprite ??= mainObject is Texture picture ? new Sprite(picture, new Area(0, 0, picture.Width, picture.Height), new Vector2(pivotX, pivotY)) : null;

    /// <summary>Copies one picture of an atlas to a separate texture.</summary>
    public Texture? LoadTextureForAtlas(string spriteName) =>
        (mainObject as Atlas)?.Get(spriteName) is null ? null : MyAssetBundle!.Load<Texture>(spriteName);

    /// <summary>The first argument of that type.</summary>
    public T? GetArg<T>() => _args.OfType<T>().FirstOrDefault();

    public T? GetArg<T>(int index) => index >= 0 && index < _args.Length ? (T?)_args[index] : default;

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
