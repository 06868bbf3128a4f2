/*
 * Loads the scene of a requested level, between home and board. GameConstructor sends GoGamePlay
 * when the scene is ready, while GoGameExit leads out early.
 */
using Brevonet;
using Ternalis.UI.MainMenu;

namespace Ternalis;

public sealed class GameLoadAndStar : GameStateBase
{
    public static string seceneName => GloabalDesc.MatchSceneName; // by default

    protected override void OnInit(IFsm<GameProcedureBase> fsm)
    {
        base.OnInit(fsm);
        On<GamePlayState>(GameFSMEvent.GoGamePlay);
        On<GameExitState>(GameFSMEvent.GoGameExit);
    }

    protected override void OnEnter(IFsm<GameProcedureBase> fsm)
    {
        CLog.Log("进入游戏开始状态开始加载场景");
        CLog.Log("进入MatchSceneName");
        base.OnEnter(fsm);
        FUIManager.Instance.Get<FMainUI>()?.CloseUI();
        var scene = fsm.Owner.gameLoad?.seceneName ?? seceneName;
        // A request is used once. If it stayed, GamePrepareState would take it for a new start and
        // leave home at once.
        fsm.Owner.gameLoad = null;
        // The constructor itself starts the loading, so the created object isn't kept here.
        if (scene == GloabalDesc.RingSceneName)
            _ = new GameConstructor<RingManager>(scene);
        else
            _ = new GameConstructor<ThribleController>(scene);
    }

    protected override void OnUpdate(IFsm<GameProcedureBase> fsm, float elapsed, float realElapsed)
    {
        CLog.Log(" 游戏开始状态 OnUpdate");
        base.OnUpdate(fsm, elapsed, realElapsed);
    }
}
