/*
 * Stays on the alert layer until a screen reports that it has opened, as GamePlayUI and MainMenuUI
 * do in OpenLater.
 */
using Brevonet;
using Diorama.Motion;

namespace Ternalis.UI.MineGameMain;

/// <summary>Covers the screen until the next one is ready.</summary>
public sealed class LodingUI : BaseUI
{
    public LodingUI() => UINode = EUINode.UIAlert;

    public override void OnInitialized()
    {
        MsgDispatcher.AddEventListener(GameEvent.CloseLodingUI_Fill, Finish);
        MsgDispatcher.AddEventListener(GameEvent.CloseLodingUI_Normal, Finish);
    }

    public override void Dispose()
    {
        MsgDispatcher.RemoveEventListener(GameEvent.CloseLodingUI_Fill, Finish);
        MsgDispatcher.RemoveEventListener(GameEvent.CloseLodingUI_Normal, Finish);
        base.Dispose();
    }

    /// <summary>
    /// Both messages end here. The window stays for two more frames, and the routine is tied to its
    /// scene object.
    /// </summary>
    private void Finish(object[] args) => Routine.Run(async stop =>
    {
        await Wait.Frame(stop);
        await Wait.Frame(stop);
        CloseSelf();
    }, sceneObject);
}
