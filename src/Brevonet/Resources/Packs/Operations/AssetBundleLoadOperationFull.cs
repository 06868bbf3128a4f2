namespace Brevonet;

/// <summary>Loads a pack.</summary>
public sealed class AssetBundleLoadOperationFull : AssetBundleLoadBundleOperation
{
    private readonly PackWait _pack;
    private readonly BundleOpenRequest? _request;
    private AssetPack? _bundle;

    internal AssetBundleLoadOperationFull(string packName, BundleOpenRequest? request) => (_pack, _request) = (new PackWait(packName), request);

    public override bool Update() => (_bundle ??= _pack.Look()) is null && !_pack.HasFailed();

    public override bool IsDone() => _bundle is not null || _pack.HasFailed();

    public override float Progress() => _bundle is not null ? 1 : _request?.Progress() ?? 0;

    public override AssetPack? GetAssetBundle() => _bundle;
}
