using Brevonet;

namespace Ternalis.UI.MainMenu;

/// <summary>There are no lives: more for coins.</summary>
public sealed class GetHPUI : BaseUI
{
    public GetHPUI() => UINode = EUINode.UIPopup;
}
