/*
 * Picks the sprite and atlas for a shop row, or the prop's own picture for a single reward.
 */
using Brevonet;
using Diorama.Ui;

namespace Ternalis;

public static class ProductPicture
{
    public static void Show(Picture picture, ShopMessageConfig row)
    {
        var (atlas, name) = Find(row);
        picture.SetSprite(name, atlas);
    }

    public static void Show(Picture picture, Reward thing) => picture.ShowProp(thing.Prop);

    /// <summary>
    /// The first match wins, so a row's own ico beats its contents. Without an ico, a row with two
    /// props and TL above 0 gets the HP icon, because the Props pattern needs exactly one.
    /// </summary>
    private static (string Atlas, string Name) Find(ShopMessageConfig row) => row switch
    {
        { Kind: ShopType.NoAds or ShopType.NoAdsForADay } => ("common", "no_ads"),
        { Kind: ShopType.FreeCoins } => ("popbundle", $"bundleicon_{(int)PropType.Coin}"),
        { ico.Length: > 0 } => (row.ico.Contains("prop") ? UIAtlasName.UIAtlas_Prop : "shop", row.ico),
        { Props: [var prop] } => ("popbundle", $"bundleicon_{(int)prop.Prop}"),
        { TL: > 0 } => ("popbundle", $"bundleicon_{(int)PropType.HP}"),
        _ => ("mascot", "bear_member"),
    };
}
