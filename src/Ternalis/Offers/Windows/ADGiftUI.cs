/*
 * Shows one offer on the tip layer with its own layout, which NoAdsFace fills; OfferUI handles the
 * rest.
 */
using Brevonet;
using Diorama.Ui;

namespace Ternalis.UI.MainMenu;

public sealed class ADGiftUI : OfferUI
{
    public ADGiftUI() : base(EUINode.UITip) { }

    public override string UIPath => "MainMenu/ADGiftUI";

    protected override OfferFace FaceOf(UiNode offer) => new NoAdsFace(offer, Terms);
}
