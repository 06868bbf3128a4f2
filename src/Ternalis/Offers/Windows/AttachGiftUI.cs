using Brevonet;

namespace Ternalis.UI.MainMenu;

/// <summary>A bundle beside something else, whenever the game asks for it.</summary>
public sealed class AttachGiftUI : OfferUI
{
    public AttachGiftUI() : base(EUINode.UIPopup) { }

    public override string UIPath => "MainMenu/PackageUI";
}
