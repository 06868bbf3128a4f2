/*
 * Gift menu page that shows its offer with a PackageFace.
 */
using Diorama.Ui;

namespace Ternalis.UI.MineGameMain;

public sealed class DayGiftItem : GiftMenuItem
{
    protected override OfferFace FaceOf(UiNode offer) => new PackageFace(offer, Terms);
}
