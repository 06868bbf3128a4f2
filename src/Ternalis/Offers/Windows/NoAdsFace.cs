/*
 * Fills an offer that has a fixed title and coins as its only listed goods.
 */
using Diorama.Ui;

namespace Ternalis.UI;

public sealed class NoAdsFace(UiNode face, OfferTerms terms) : OfferFace(face, terms)
{
    protected override string Title => "No Ads Bundle";

    protected override void ShowGoods()
    {
        // Both temporary bundles use page "day", any other bundle "good".
        Face.State("Kind")!.Page = Terms.Bundle is BundleType.AD_TemporaryFull or BundleType.AD_TemporaryDiscount ? "day" : "good";
        ShowLine("CoinLine", "Cion_num", new(PropType.Coin, Product.NoAdsCoins));
    }
}
