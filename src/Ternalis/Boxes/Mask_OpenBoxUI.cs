using Brevonet;

namespace Ternalis.UI.MineGameMain;

/// <summary>Lies behind pop-ups and takes all taps.</summary>
public sealed class Mask_OpenBoxUI : BaseUI
{
    public Mask_OpenBoxUI() => UINode = EUINode.UIWindow;
}
