/*
 * Shows an offer that can be bought or had for watching a video. Buying follows OfferUI's path
 * through the delivery message; a watched video gives the goods here and then joins that path at
 * Take. The product's Interval, read as a number, is the key to both the video and its daily
 * limit.
 */
using System.Globalization;
using Brevonet;

namespace Ternalis.UI.MainMenu;

public sealed class VideoGiftUI : OfferUI
{
    public VideoGiftUI() : base(EUINode.UITip) { }

    /// <summary>
    /// A product whose key has no limit entry can't be had for a video.
    /// </summary>
    public static bool MayWatchFor(ShopMessageConfig product) =>
        Player.giftVideoLimitDic.TryGetValue(KeyOf(product), out var kind) && Player.GetVideoLimit(kind, perDay: true);

    public override void OnInitialized()
    {
        base.OnInitialized();
        var offer = Get("Offer");
        var video = offer.Named<UIVideoBtn>("VideoBtn")!;
        if (GameControl.I.Prop_videoID_Dic.TryGetValue(KeyOf(Terms.Product), out var id))
            video.ResetVideoBtnData(id);
        video.AddVideoPlayCallBack(OnVideoResult);
        if (!Player.HideVideoBtn)
            offer.State("Video")!.Page = "yes";
    }

    /// <summary>
    /// An Interval that isn't a whole number gives key 0.
    /// </summary>
    private static int KeyOf(ShopMessageConfig product) => int.TryParse(product.Interval, CultureInfo.InvariantCulture, out var key) ? key : 0;

    private void OnVideoResult(bool isWatched)
    {
        // The offer may have been bought in the meantime; the goods aren't given again then.
        if (!isWatched || IsTaken)
            return;
        var product = Terms.Product;
        foreach (var thing in product.Goods())
            thing.Give();
        // Throws if the key has no entry, so open this window only for products that pass
        // MayWatchFor.
        Player.SetVideoLimit(Player.giftVideoLimitDic[KeyOf(product)], 1, perDay: true);
        Models.Get<PopGiftModel>().ResetGiftConfig(Terms.Bundle);
        Take();
    }
}
