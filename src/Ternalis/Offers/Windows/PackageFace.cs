/*
 * Fills a package with one copied tile for each of the product's goods, on one or two lines. Each
 * tile is noted, so that Celebrate can start the animation from it.
 */
using Diorama.Ui;

namespace Ternalis.UI;

public sealed class PackageFace(UiNode face, OfferTerms terms) : OfferFace(face, terms) // the layout "ui/parts/package"
{
    // A larger number is split into two lines.
    private const int LongestLine = 5;

    protected override void ShowGoods()
    {
        ProductPicture.Show(Find<Picture>("icon"), Product);
        var things = Product.Goods();
        var isLong = things.Count > LongestLine;
        Face.State("Lines")!.Page = isLong ? "two" : "one";
        // The first line takes the odd one: 7 things give (7 + 1) / 2 = 4 above and 3 below, while
        // 5 stay on one line.
        var firstLine = isLong ? (things.Count + 1) / 2 : things.Count;
        for (var i = 0; i < things.Count; i++)
        {
            var thing = things[i];
            var place = (UiNode)Find<UiNode>("Thing").Duplicate(Find<UiNode>(i < firstLine ? "Content" : "More"));
            place.Active = true;
            place.Name = $"Prop_{(int)thing.Prop}";
            ProductPicture.Show(place.Named<Picture>("Icon")!, thing);
            place.Named<Label>("Count")!.Text = Amount(thing);
            Note(thing, place);
        }
    }
}
