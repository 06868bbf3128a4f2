using Brevonet;

namespace Ternalis.UI.MainMenu;

/// <summary>The small shop's frame without its goods, for pages that bring their own.</summary>
public sealed class Lite_ShopUI : BaseUI
{
    public Lite_ShopUI() => UINode = EUINode.UIWindow;

    public override string UIPath => "MainMenu/Little_ShopUI";
}
