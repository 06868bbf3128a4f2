using Brevonet;
using Diorama.Ui;

namespace Ternalis.UI;

/// <summary>A helper, coins and lives in "ui/parts/offer".</summary>
public sealed class BundleFace(UiNode face, OfferTerms terms) : OfferFace(face, terms)
{
    /// <summary>The picture of an offer without a helper.</summary>
    private PropType Main => Terms.Bundle is BundleType.HP or BundleType.VideoProp_Hp ? PropType.HP : PropType.Coin;

    protected override void ShowGoods()
    {
        var prop = Product.GetProp.Find(thing => thing.datas[1] > 0);
        var picture = prop?.datas[0] ?? (int)Main;
        Find<Picture>("icon").SetSprite($"bundleicon_{picture}", "popbundle");
        Find<Picture>("BearPropIcon").SetSprite($"hand_{picture}", "popbundle");
        if (prop is not null)
            Find<Picture>("Prop_Icon").SetSprite($"prop_{picture}", "prop");
        ShowLine("PropLine", "Prop_num", picture, prop?.datas[1] ?? 0);
        ShowLine("CoinLine", "Cion_num", (int)PropType.Coin, Product.coinCount);
        ShowLine("HP_icon", "HP_num", (int)PropType.HP, Product.TL);
    }
}
