/*
 * Puts itself on the popup layer; all other behaviour is inherited.
 */
using Brevonet;

namespace Ternalis.UI.MainMenu;

/// <summary>Props for coins.</summary>
public sealed class BuyPropUI : BaseUI
{
    public BuyPropUI() => UINode = EUINode.UIPopup;
}
