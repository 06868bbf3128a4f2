using Brevonet;
using CommonGameModule.Debugger;
using Ternalis.UI.MineGameMain;
using VyrSDK;
using VyrSDK.Permission;

namespace Ternalis;

/// <summary>The game is being played, at home or at the board.</summary>
public sealed class ProcedureStarGame : ProcedureBase
{
    private const int SecondsOfReport = 30;

    private IFsm<IProcedureManager> _machine = null!;
    private int _reports;

    protected override void OnEnter(IFsm<IProcedureManager> fsm)
    {
        base.OnEnter(fsm);
        _machine = fsm;
        MsgDispatcher.AddEventListener(GlobalEventType.ReadyExitGame, Exit);
        MoudleManager.Instance.RegistAddMessage();
        MineGameMain.EnterGame = true;
        TransitionAnima.Uncover();
        _reports = GameFrameEntry.GetModule<TimeModule>().AddLoopTimer(SecondsOfReport, ReportManager.Instance.ReportGamePlayTime, startRunning: true, useTimeScale: false);
        PermissionMgr.DefineRequestPermission(PermissionType.IDFA);
        GlobalData.CheckNewDay();
        ReportManager.Instance.StartGameModel(MineGameModel.LevelModel);

        if (Player.CurLevel == 1)
            GameControl.I.StartGame();
        else
            Windows.Show<MainMenuUI>();
        TestCommands.Register();
    }

    protected override void OnLeave(IFsm<IProcedureManager> fsm, bool isShutdown)
    {
        GameFrameEntry.GetModule<TimeModule>().RemoveLoopTimer(_reports);
        MsgDispatcher.RemoveEventListener(GlobalEventType.ReadyExitGame, Exit);
        base.OnLeave(fsm, isShutdown);
    }

    private void Exit(object[] args)
    {
        MsgDispatcher.SendMessage(GlobalEventType.MineGameExitLogic);
        ChangeState<ProcedureExitGame>(_machine);
    }
}
