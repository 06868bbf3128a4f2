/*
 * Loads one asset once its pack is open. Update polls PackWait and then starts the load a single
 * time; IsDone and GetAsset read the resulting task. The manifest operation builds on this and
 * stays unfinished until it has handed the parsed list to AssetBundleManager.
 */
using Diorama;
using Diorama.Content;

namespace Brevonet;

public class AssetBundleLoadAssetOperationFull : AssetBundleLoadAssetOperation
{
    private readonly string _assetName;
    private readonly Func<AssetPack, string, Task<object?>> _load;
    private readonly PackWait _pack;
    private Task<object?>? _request;

    internal AssetBundleLoadAssetOperationFull(string packName, string assetName, Func<AssetPack, string, Task<object?>> load) =>
        (_pack, _assetName, _load) = (new PackWait(packName), assetName, load);

    public override bool Update()
    {
        if (!_pack.Look())
            return true;
        // The manifest operation calls this again while the asset loads, so ??= keeps it from
        // starting a second load.
        if (_pack.Pack is { } pack)
            _request ??= _load(pack, _assetName);
        return false;
    }

    /// <summary>
    /// Without a request only a failed pack counts as done; an open pack still needs an Update to
    /// start the load.
    /// </summary>
    public override bool IsDone() => _request?.IsCompleted ?? (_pack.Look() && _pack.HasFailed);

    public override float Progress() => IsDone() ? 1 : 0.9f * _pack.Progress; // loading the asset is the last tenth

    /// <summary>
    /// Result is read only after success, so it neither blocks nor throws; a failed load gives
    /// null.
    /// </summary>
    public override T? GetAsset<T>() where T : class => _request is { IsCompletedSuccessfully: true } ? _request.Result as T : null;
}

public sealed class AssetBundleLoadManifestOperation : AssetBundleLoadAssetOperationFull
{
    private bool _isOver;

    internal AssetBundleLoadManifestOperation(string packName) : base(packName, "AssetBundleManifest", static async (pack, name) => await pack.LoadAsync<TextFile>(name)) { }

    public override bool Update()
    {
        // The base version of IsDone is needed: the override returns _isOver, which is set only
        // below, so the operation would never end.
        if (base.Update() || !base.IsDone())
            return true;
        if (GetAsset<TextFile>() is { } file)
            Guard.Run(() => AssetBundleManager.AssetBundleManifestObject = AssetBundleManifest.Read(file.Text), "manifest");
        _isOver = true;
        return false;
    }

    public override bool IsDone() => _isOver; // the list is in use, or has failed
}
