using Brevonet;

namespace Ternalis.UI.MineGameMain;

/// <summary>Before a level: props and win streak.</summary>
public sealed class GameReadyUI : BaseUI
{
    public GameReadyUI() => UINode = EUINode.UIPopup;
}
