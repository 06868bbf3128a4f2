/*
 * Puts the pause window on the popup layer.
 */
using Brevonet;

namespace Ternalis.UI.MineGameMain;

/// <summary>The pause.</summary>
public sealed class GameSettingUI : BaseUI
{
    public GameSettingUI() => UINode = EUINode.UIPopup;
}
