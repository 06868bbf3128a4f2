/*
 * Lookup contract that turns pack and file names into locations and checks.
 */
namespace Brevonet;

public interface IBundleServices
{
    bool CheckContentIntegrity(string name);
    BundleAssetInfo GetAssetBundleInfo(string bundleName);
    RawAssetInfo GetRawAssetInfo(string assetName);
    bool CheckHaveLocalAsset(string name);
}
