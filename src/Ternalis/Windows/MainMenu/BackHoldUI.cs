using Brevonet;

namespace Ternalis.UI.MainMenu;

/// <summary>The slot row is full: the last objects go back for coins.</summary>
public sealed class BackHoldUI : BaseUI
{
    public BackHoldUI() => UINode = EUINode.UIPopup;
}
