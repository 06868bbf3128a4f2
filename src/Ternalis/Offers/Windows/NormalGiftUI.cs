/*
 * Shows one offer as a package in a popup that, unlike OfferUI's default, appears and disappears
 * without scaling.
 */
using Brevonet;
using Diorama.Ui;

namespace Ternalis.UI.MineGameMain;

public sealed class NormalGiftUI : OfferUI
{
    public NormalGiftUI() : base(EUINode.UIPopup) => (OpenAnim, CloseAnim) = (EUIAnim.None, EUIAnim.None);

    public override string UIPath => "MainMenu/PackageUI";

    protected override OfferFace FaceOf(UiNode offer) => new PackageFace(offer, Terms);
}
