/*
 * Waits for a pack alone, leaving the polling to PackWait; a failure also ends the wait, and
 * GetAssetBundle then returns null.
 */
namespace Brevonet;

public sealed class AssetBundleLoadOperationFull : AssetBundleLoadBundleOperation
{
    private readonly PackWait _pack;

    internal AssetBundleLoadOperationFull(string packName) => _pack = new PackWait(packName);

    public override bool Update() => !_pack.Look();

    public override bool IsDone() => _pack.Look();

    public override float Progress() => _pack.Progress;

    public override AssetPack? GetAssetBundle() => _pack.Pack;
}
