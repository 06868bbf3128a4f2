namespace Brevonet;

/// <summary>For an asset that is already loaded.</summary>
public sealed class AssetBundleLoadAssetOperationSimulation(object? simulatedObject) : AssetBundleLoadAssetOperation
{
    public override bool Update() => false;
    public override bool IsDone() => true;
    public override float Progress() => 1;
    public override T? GetAsset<T>() where T : class => simulatedObject as T;
}

/// <summary>For a pack that doesn't need loading.</summary>
public sealed class AssetBundleLoadOperationSimulation : AssetBundleLoadBundleOperation
{
    public override bool Update() => false;
    public override bool IsDone() => true;
    public override float Progress() => 1;
    public override AssetPack? GetAssetBundle() => null;
}
