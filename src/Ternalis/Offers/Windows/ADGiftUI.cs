using Brevonet;

namespace Ternalis.UI.MainMenu;

/// <summary>No more advertising, for good or for a day.</summary>
public sealed class ADGiftUI : OfferUI
{
    public ADGiftUI() : base(EUINode.UITip) { }

    public override string UIPath => "MainMenu/ADGiftUI";
}
