/*
 * Shows an offer on the tip layer that disappears without a closing animation.
 */
using Brevonet;

namespace Ternalis.UI.MainMenu;

public sealed class CoinGiftUI : DeclinedOfferUI
{
    public CoinGiftUI() : base(EUINode.UITip) => CloseAnim = EUIAnim.None;
}
