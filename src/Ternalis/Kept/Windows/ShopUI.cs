using Brevonet;

namespace Ternalis.UI.MineGameMain;

/// <summary>An empty frame for a shop. Players buy in <see cref="MainMenu.ShopUI"/>.</summary>
public sealed class ShopUI : BaseUI
{
    public ShopUI() => UINode = EUINode.UIWindow;

    public override string UIPath => "MainMenu/ShopUI";
}
