/*
 * Fills the face of a bundle with one helper at most, plus coins and hours of lives.
 * OfferFace.Show takes the title from here and then calls ShowGoods, which picks the pictures and
 * hides the lines of goods that the product lacks.
 */
using Brevonet;
using Diorama.Ui;

namespace Ternalis.UI;

public sealed class BundleFace(UiNode face, OfferTerms terms) : OfferFace(face, terms) // the layout "ui/parts/offer"
{
    /// <summary>
    /// Kind indexes the titles; a kind without an entry falls back to the product's own title.
    /// </summary>
    protected override string Title => Player.PropTittleDic.GetValueOrDefault((int)Kind, Product.Title);

    // An offer with a single helper is named after it.
    private BundleType Kind => Product.Props is [var prop] && OfferMoments.BundleOf(prop.Prop) is { } bundle ? bundle : Terms.Bundle;

    // Main picture of an offer without a helper.
    private PropType Main => Terms.Bundle is BundleType.HP or BundleType.VideoProp_Hp ? PropType.HP : PropType.Coin;

    protected override void ShowGoods()
    {
        // Without a helper this is the default Reward, so the pictures come from Main and the
        // helper's line is hidden.
        var prop = Product.Props.FirstOrDefault(static thing => thing.Count > 0);
        var picture = (int)(prop.IsNothing ? Main : prop.Prop);
        Find<Picture>("icon").SetSprite($"bundleicon_{picture}", "popbundle");
        Find<Picture>("BearPropIcon").SetSprite($"hand_{picture}", "popbundle");
        if (!prop.IsNothing)
            Find<Picture>("Prop_Icon").ShowProp(picture);
        ShowLine("PropLine", "Prop_num", prop);
        ShowLine("CoinLine", "Cion_num", new(PropType.Coin, Product.coinCount));
        ShowLine("HP_icon", "HP_num", new(PropType.HP, 0, TimeSpan.FromHours(Product.TL)));
    }
}
