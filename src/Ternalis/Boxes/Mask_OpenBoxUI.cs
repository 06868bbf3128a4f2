using Brevonet;
using Brevonet.Console;

namespace Ternalis.UI.MineGameMain;

/// <summary>Lies behind pop-ups and takes all taps.</summary>
public sealed class Mask_OpenBoxUI : BaseUI
{
    public Mask_OpenBoxUI() => UINode = EUINode.UIWindow;

    public override void OnInitialized() => NLogger.Log("打开一个遮罩");
}
