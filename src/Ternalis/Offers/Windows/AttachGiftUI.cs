using Brevonet;
using Diorama.Ui;

namespace Ternalis.UI.MainMenu;

/// <summary>A bundle that can be offered at any time.</summary>
public sealed class AttachGiftUI : OfferUI
{
    public AttachGiftUI() : base(EUINode.UIPopup) { }

    public override string UIPath => "MainMenu/PackageUI";

    protected override OfferFace FaceOf(UiNode offer) => new PackageFace(offer, Terms) { FlyingCoins = 5, Prefix = "" };
}
