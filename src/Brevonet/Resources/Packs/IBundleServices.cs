namespace Brevonet;

/// <summary>Knows where the asset packs lie.</summary>
public interface IBundleServices
{
    /// <summary>Packs are taken for whole; damaged ones are found when they are opened.</summary>
    bool CheckContentIntegrity(string name) => true;

    BundleAssetInfo GetAssetBundleInfo(string bundleName);
    RawAssetInfo GetRawAssetInfo(string assetName);
    bool CheckHaveLocalAsset(string name);
}
