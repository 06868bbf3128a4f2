/*
 * Shows one offer as a package in a popup, with PackageFace's default prefix and flying coins.
 */
using Brevonet;
using Diorama.Ui;

namespace Ternalis.UI.MineGameMain;

public sealed class DayGiftUI : OfferUI
{
    public DayGiftUI() : base(EUINode.UIPopup) { }

    public override string UIPath => "MainMenu/PackageUI";

    protected override OfferFace FaceOf(UiNode offer) => new PackageFace(offer, Terms);
}
