/*
 * Sets the base download address and picks which variant of a pack to use. RemapVariantName ranks
 * the manifest's variants by their place in ActiveVariants, which PlaceOf looks up, and returns
 * the name unchanged if none fits.
 */
using Diorama.Content;

namespace Brevonet;

public sealed partial class AssetBundleManager
{
    /// <summary>
    /// Larger than any real index, so variants that aren't active sort last.
    /// </summary>
    private const int Inactive = 2147483646;

    public static string BaseDownloadingURL { get => Books.BaseUrl; set => Books.BaseUrl = value; } // not used: packs are found by their list

    public static void SetSourceAssetBundleURL(string url) => BaseDownloadingURL = $"{url}{AssetBundles.Utility.GetPlatformName()}/";

    public static void SetSourceAssetBundleDirectory(string folder) => BaseDownloadingURL = $"file://{AppSetting.StreamingAssetsPath.TrimEnd('/')}{folder}";

    public static void SetDevelopmentAssetBundleServer()
    {
        if (Assets.Exists("AssetBundleServerURL") && Assets.Now<TextFile>("AssetBundleServerURL")?.Text.Trim() is { Length: > 0 } url)
            SetSourceAssetBundleURL(url);
        else
            CLog.Error("Development Server URL could not be found.");
    }

    public static string RemapVariantName(string packName)
    {
        if (AssetBundleManifestObject?.GetAllAssetBundlesWithVariant() is not { Length: > 0 } variants)
            return packName;
        // Names match up to the first dot, and the lowest place wins: with ActiveVariants hd, sd,
        // a request for ui.sd finds ui.hd at 0 and ui.sd at 1 and takes ui.hd. Equal places keep
        // the order of the variants array.
        var best = variants.Where(name => name.Split('.')[0] == packName.Split('.')[0]).Select(static name => (Name: name, Place: PlaceOf(name.Split('.')[1]))).OrderBy(static name => name.Place).FirstOrDefault();
        if (best.Name is null)
            return packName;
        if (best.Place == Inactive)
            CLog.Warning($"Ambigious asset bundle variant chosen because there was no matching active variant: {best.Name}");
        return best.Name;
    }

    private static int PlaceOf(string variant) => ActiveVariants.IndexOf(variant) is >= 0 and var place ? place : Inactive;
}
