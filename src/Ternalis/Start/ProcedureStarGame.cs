/*
 * Covers the time from the end of preloading until the player leaves the game. Entering starts the
 * periodic reports and opens the first level or the main menu. A Leave message leads through Exit
 * to ProcedureExitGame, and OnLeave removes the timer and the listener.
 */
using Brevonet;
using CommonGameModule.Debugger;
using Ternalis.UI.MineGameMain;
using VyrSDK;
using VyrSDK.Permission;

namespace Ternalis;

// The game is running, at home or at the board.
public sealed class ProcedureStarGame : ProcedureBase
{
    private const int SecondsOfReport = 30;

    private IFsm<IProcedureManager> _machine = null!;
    private int _reports;
    private CancellationTokenSource _stay = new();

    protected override void OnEnter(IFsm<IProcedureManager> fsm)
    {
        base.OnEnter(fsm);
        _machine = fsm;
        // A cancelled source can't be used again, so each entry needs a new one.
        _stay = new CancellationTokenSource();
        FrameMessages.Leave.ListenUntil(_stay.Token, Exit);
        MoudleManager.Instance.RegistAddMessage();
        MineGameMain.EnterGame = true;
        TransitionAnima.Uncover();
        // Unscaled time keeps the reports independent of Clock.Scale.
        _reports = Timers.AddLoopTimer(SecondsOfReport, ReportManager.Instance.ReportGamePlayTime, startRunning: true, useTimeScale: false);
        PermissionMgr.DefineRequestPermission(PermissionType.IDFA);
        GlobalData.CheckNewDay();
        ReportManager.Instance.StartGameModel(MineGameModel.LevelModel);

        // A player at level 1 skips the menu and goes directly to the board.
        if (Player.CurLevel == 1)
            GameControl.I.StartGame();
        else
            Windows.Show<MainMenuUI>();
        TestCommands.Register();
    }

    protected override void OnLeave(IFsm<IProcedureManager> fsm, bool isShutdown)
    {
        Timers.RemoveLoopTimer(_reports);
        _stay.Cancel();
        base.OnLeave(fsm, isShutdown);
    }

    private void Exit()
    {
        FrameMessages.Leaving.Send();
        ChangeState<ProcedureExitGame>(_machine);
    }
}
