using Brevonet;
using Diorama.Ui;

namespace Ternalis.Desktop.Shop;

/// <summary>How each kind of product looks in the store.</summary>
internal static class ProductPicture
{
    private const int Lives = 2002;
    private const int DailyBundle = 1;
    private const int NoAds = 5;
    private const int NoAdsForADay = 8;

    /// <summary>From how many coins on a larger heap is shown.</summary>
    private static readonly int[] Heaps = [1000, 2500, 6000, 9000, 14000];

    public static void Show(Picture picture, ShopMessageConfig row)
    {
        var (atlas, name) = Find(row);
        picture.SetSprite(name, atlas);
    }

    private static (string Atlas, string Name) Find(ShopMessageConfig row) => row switch
    {
        { Type: NoAds or NoAdsForADay } => ("common", "no_ads"),
        { Type: DailyBundle } => ("shop", "bundle_day"),
        { ico.Length: > 0 } => ("shop", row.ico), // "bundle_" and a number
        { GetProp: [var prop] } => ("popbundle", $"bundleicon_{prop.datas[0]}"),
        { TL: > 0, coinCount: <= 100 } => ("popbundle", $"bundleicon_{Lives}"),
        { coinCount: > 0 } => ("shop", $"coins_{1 + Heaps.Count(heap => row.coinCount >= heap)}"),
        _ => ("mascot", "bear_member"),
    };
}
