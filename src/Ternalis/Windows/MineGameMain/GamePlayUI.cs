using Brevonet;
using Diorama;
using Diorama.Ui;

namespace Ternalis.UI.MineGameMain;

/// <summary>Everything around the board while a level is played.</summary>
public sealed class GamePlayUI : BaseUI
{
    private UiNode[] _borders = [];

    public GamePlayUI() => UINode = EUINode.UIMain;

    public override void InitializeComponent() =>
        _borders = [Get("BorderTop"), Get("BorderBottom"), Get("BorderLeft"), Get("BorderRight"), Get("BottomBg")];

    public override void OnInitialized()
    {
        FitBoard();
        View.Resized += FitBoard;
    }

    public override void OpenLater() => MsgDispatcher.SendMessage(GameEvent.CloseLodingUI_Fill);

    public override void Dispose()
    {
        View.Resized -= FitBoard;
        base.Dispose();
    }

    /// <summary>Tells the board where it belongs.</summary>
    private void FitBoard()
    {
        Models.Get<GameModel>().GameArea = [.. _borders.Select(border => UiRoot.ToScreen(border.Position))];
        MsgDispatcher.SendMessage(GameEvent.SCENE_RESIZE);
        MsgDispatcher.SendMessage(GameEvent.BANNEREVEROOT, 0);
    }
}
