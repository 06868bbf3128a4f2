/*
 * Links the level's window with the board through messages and the shared GameModel.
 * InitializeComponent must come first, because OnInitialized fits the board at once and needs the
 * borders. From then on each resize of the view fits it again, until Dispose removes the handlers.
 */
using Brevonet;
using Diorama;
using Diorama.Drawing;
using Diorama.Scenes;
using Diorama.Ui;

namespace Ternalis.UI.MineGameMain;

/// <summary>Everything around the board while a level is played.</summary>
public sealed class GamePlayUI : BaseUI
{
    private UiNode[] _borders = [];
    private UiNode _mask = null!;

    public GamePlayUI() => UINode = EUINode.UIMain;

    public override void InitializeComponent()
    {
        _borders = [Get("BorderTop"), Get("BorderBottom"), Get("BorderLeft"), Get("BorderRight"), Get("BottomBg")];
        _mask = Get("Citie_Mask");
    }

    public override void OnInitialized()
    {
        MsgDispatcher.AddEventListener(GameEvent.Open_MagnetMask, OpenMask);
        MsgDispatcher.AddEventListener(GameEvent.Close_MagnetMask, CloseMask);
        MsgDispatcher.AddEventListener(GameEvent.LeadLevelOne, Lead);
        FitBoard();
        View.Resized += FitBoard;
    }

    /// <summary>
    /// LodingUI listens for this message and closes itself, which uncovers the level.
    /// </summary>
    public override void OpenLater() => MsgDispatcher.SendMessage(GameEvent.CloseLodingUI_Fill);

    public override void Dispose()
    {
        // Each handler added in OnInitialized is removed here; one left behind would still be
        // called for a disposed window.
        View.Resized -= FitBoard;
        MsgDispatcher.RemoveEventListener(GameEvent.Open_MagnetMask, OpenMask);
        MsgDispatcher.RemoveEventListener(GameEvent.Close_MagnetMask, CloseMask);
        MsgDispatcher.RemoveEventListener(GameEvent.LeadLevelOne, Lead);
        base.Dispose();
    }

    private void OpenMask(object[] args) => _mask.Active = true;

    private void CloseMask(object[] args) => _mask.Active = false;

    /// <summary>Shows a new player what to tap.</summary>
    private void Lead(object[] args) =>
        (sceneObject.Get<LevelOneLead>() ?? sceneObject.Add(new LevelOneLead())).Init((Node)args[0], (Camera)args[1], _mask);

    /// <summary>Tells the board where it belongs.</summary>
    private void FitBoard()
    {
        // Points are in the order top, bottom, left, right, bottom background. They are stored
        // before SCENE_RESIZE is sent, so that its listeners find the new area.
        Models.Get<GameModel>().GameArea = [.. _borders.Select(border => UiRoot.ToScreen(border.Position))];
        MsgDispatcher.SendMessage(GameEvent.SCENE_RESIZE);
        MsgDispatcher.SendMessage(GameEvent.BANNEREVEROOT, 0);
    }
}
