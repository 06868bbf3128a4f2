using Brevonet;

namespace Ternalis.UI.MainMenu;

// The small shop as a normal window, for code that opens it by this name.
public sealed class Lite_ShopUI : Little_ShopUI
{
    public Lite_ShopUI() => (UINode, OpenAnim, CloseAnim) = (EUINode.UIWindow, EUIAnim.None, EUIAnim.None);

    public override string UIPath => "MainMenu/Little_ShopUI";
}
