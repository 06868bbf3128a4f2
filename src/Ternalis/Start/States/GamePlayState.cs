using Brevonet;
using Ternalis.UI.MineGameMain;
using VyrSDK;

namespace Ternalis;

// The player is at the board.
public sealed class GamePlayState : GameStateBase
{
    protected override void OnInit(IFsm<GameProcedureBase> fsm)
    {
        base.OnInit(fsm);
        On<GameExitState>(GameFSMEvent.GoGameExit);
    }

    protected override void OnEnter(IFsm<GameProcedureBase> fsm)
    {
        CLog.Log("进入游戏操作状态");
        base.OnEnter(fsm);
        // The first level has no pause window for the back key to open.
        VyrSDKManager.Instance.IsIgnoreBackKey = Player.CurLevel != 1;
        if (GameControl.I.GameType == GameType.Ring)
            Windows.Show<RingPlayUI>();
        else
            Windows.Show<GamePlayUI>();
    }
}
