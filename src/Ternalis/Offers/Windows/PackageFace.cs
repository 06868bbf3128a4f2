using Brevonet;
using Diorama.Ui;

namespace Ternalis.UI;

/// <summary>Shows any number of things with the layout "ui/parts/package".</summary>
public sealed class PackageFace(UiNode face, OfferTerms terms) : OfferFace(face, terms)
{
    // A larger number is split into two lines.
    private const int LongestLine = 5;

    protected override void ShowGoods()
    {
        ProductPicture.Show(Find<Picture>("icon"), Product);
        List<(int Id, int Count)> things = [((int)PropType.Coin, Product.coinCount), ((int)PropType.HP, Product.TL), .. Product.Props.Select(static prop => ((int)prop.Prop, prop.Count))];
        things.RemoveAll(thing => thing.Count == 0);
        var isLong = things.Count > LongestLine;
        Face.State("Lines")!.Page = isLong ? "two" : "one";
        var firstLine = isLong ? (things.Count + 1) / 2 : things.Count;
        for (var i = 0; i < things.Count; i++)
        {
            var (id, count) = things[i];
            var thing = (UiNode)Find<UiNode>("Thing").Duplicate(Find<UiNode>(i < firstLine ? "Content" : "More"));
            thing.Active = true;
            thing.Name = $"Prop_{id}";
            thing.Named<Picture>("Icon")!.SetSprite(id == (int)PropType.HP ? "heart_infinite" : $"prop_{id}", id == (int)PropType.HP ? "common" : UIAtlasName.UIAtlas_Prop);
            thing.Named<Label>("Count")!.Text = Amount(id, count);
            Note(id, count, thing);
        }
    }
}
