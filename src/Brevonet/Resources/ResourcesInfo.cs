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

    internal ResourcesInfo(string bundleName, AssetPack? pack, object[] args, HashSet<ResourcesInfo> holders)
    {
        this.bundleName = bundleName;
        MyAssetBundle = pack;
        _args = args;
        Holders = holders;
    }

    public delegate void OnUnloadedHandler(ResourcesInfo info); // the pack has been released

    public string bundleName { get; }

    public int refCount { get; set; } // free for the owner: AssetBundleManager counts the uses itself
    public List<string> allAssetNames { get; set; } = []; // if the owner has set them

    public OnUnloadedHandler? onUnloaded // called once; assets of this object stay valid
    {
        get => _onUnloaded;
        set
        {
            _onUnloaded = value;
            if (value is not null)
                Holders.Add(this);
        }
    }

    public AssetPack? MyAssetBundle { get; } // null if loading has failed

    public bool isReady => MyAssetBundle is not null;

    internal HashSet<ResourcesInfo> Holders { get; } // shared by all results for the pack; they are notified when it is released

    public object? mainObject
    {
        get
        {
            if (MyAssetBundle is null && CLog.IsShowLog)
                CLog.AssetBundleLog($"LoadrID{bundleName}异常");
            return MyAssetBundle?.FirstAsset;
        }
    }

    public Node? Instantiate(bool active = true) => mainObject is Template template ? GlobalEngineAPI.Instantiate(template, active) : null;

    public Node? Instantiate(Vector3 position, Quaternion rotation, bool active = true)
    {
        if (Instantiate(active) is not { } node)
            return null;
        node.Position = position;
        node.Rotation = rotation;
        return node;
    }

    public Sprite? LoadSprite(float pivotX, float pivotY) =>
        _sprite ??= mainObject is Texture picture ? new Sprite(picture, new Area(0, 0, picture.Width, picture.Height), new Vector2(pivotX, pivotY)) : null;

    public Texture? LoadTextureForAtlas(string spriteName) =>
        (mainObject as Atlas)?.Get(spriteName) is null ? null : MyAssetBundle!.Load<Texture>(spriteName);

    public T? GetArg<T>() => _args.OfType<T>().FirstOrDefault();

    public T? GetArg<T>(int index) => index >= 0 && index < _args.Length && _args[index] is { } value ? (T)value : default;

    public T? LoadAsset<T>(string assetName) where T : class => MyAssetBundle?.Load<T>(assetName);

    public T? LoadAsset<T>(object? unused, string assetName) where T : class => LoadAsset<T>(assetName);

    internal void TellUnloaded()
    {
        var told = onUnloaded;
        onUnloaded = null;
        Holders.Remove(this);
        if (told is not null)
            Guard.Run(() => told(this), bundleName);
    }
}
