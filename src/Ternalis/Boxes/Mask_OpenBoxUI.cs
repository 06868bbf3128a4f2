/*
 * Sits at the UIWindow node and only logs a line when it is initialized.
 */
using Brevonet;
using Brevonet.Console;

namespace Ternalis.UI.MineGameMain;

// Blocks taps behind pop-ups.
public sealed class Mask_OpenBoxUI : BaseUI
{
    public Mask_OpenBoxUI() => UINode = EUINode.UIWindow;

    public override void OnInitialized() => NLogger.Log("打开一个遮罩");
}
