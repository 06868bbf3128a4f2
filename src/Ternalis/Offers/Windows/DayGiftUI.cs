using Brevonet;
using Diorama.Ui;

namespace Ternalis.UI.MineGameMain;

/// <summary>The daily bundle, available until midnight.</summary>
public sealed class DayGiftUI : OfferUI
{
    public DayGiftUI() : base(EUINode.UIPopup) { }

    public override string UIPath => "MainMenu/PackageUI";

    protected override OfferFace FaceOf(UiNode offer) => new PackageFace(offer, Terms);
}
