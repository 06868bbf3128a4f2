using Brevonet;

namespace Ternalis.UI.MineGameMain;

/// <summary>Everything around the board while a level is played.</summary>
public sealed class GamePlayUI : BaseUI
{
    public GamePlayUI() => UINode = EUINode.UIMain;

    public override void OpenLater() => MsgDispatcher.SendMessage(GameEvent.CloseLodingUI_Fill);
}
