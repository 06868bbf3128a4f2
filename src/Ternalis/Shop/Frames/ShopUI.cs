using Brevonet;

namespace Ternalis.UI.MineGameMain;

/// <summary>The frame of the shop's page without its goods. The shop in which players buy is <see cref="MainMenu.ShopUI"/>.</summary>
public sealed class ShopUI : BaseUI
{
    public ShopUI() => UINode = EUINode.UIWindow;

    public override string UIPath => "MainMenu/ShopUI";
}
