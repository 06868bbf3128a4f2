/*
 * Loads StartScene and, once that is done, sends GoGamePrepare to reach the home state.
 */
using Brevonet;

namespace Ternalis;

// Replaces the board by an empty scene on the way home.
public sealed class GameExitState : GameStateBase
{
    protected override void OnInit(IFsm<GameProcedureBase> fsm)
    {
        base.OnInit(fsm);
        On<GamePrepareState>(GameFSMEvent.GoGamePrepare);
        // A start requested during loading is only stored here. GamePrepareState finds it in
        // gameLoad on entry and goes on to GameLoadAndStar.
        SubscribeEvent((int)GameFSMEvent.GoGameStar, (machine, _, load) => machine.Owner.gameLoad = (GameLoadData?)load);
    }

    protected override void OnEnter(IFsm<GameProcedureBase> fsm)
    {
        CLog.Log(" 进入退出游戏状态 ");
        base.OnEnter(fsm);
        GuildNetControl.I.GuildUpdateExtRequest();
        ResLoadHelper.LoadScene(GloabalDesc.StartSceneName, _ => GameControl.I.matchProcedure.FiveEvent(GameFSMEvent.GoGamePrepare));
    }
}
