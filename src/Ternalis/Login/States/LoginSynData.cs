using Brevonet;

namespace CommonGameModule.Login;

/// <summary>Brings the progress here and on the server together.</summary>
public sealed class LoginSynData : LoginStateBase
{
    private const int SynTimeOut = 30;

    private static GameDataVersionMgr Progress => GameDataVersionMgr.Instance;

    protected override void OnEnter(IFsm<LoginProcedureBase> fsm)
    {
        base.OnEnter(fsm);
        MsgDispatcher.AddEventListener(GlobalEventType.LoginSynDataOver, OnLoginSynDataOver);
        Progress.UserLogin(Owner.Uid, Owner.IsNewDevice, Owner.useInfo.IsNewPlayer, Owner.IsSameAccount);
    }

    protected override void OnUpdate(IFsm<LoginProcedureBase> fsm, float elapsed, float realElapsed)
    {
        // Everything is here, and takes its place when the player has finished his level.
        if (Progress.IsWaiting)
            Progress.Update();
        else if (IsOver(elapsed, SynTimeOut))
            Fail(LoginFailCode.SynData);
    }

    protected override void OnLeave(IFsm<LoginProcedureBase> fsm, bool isShutdown)
    {
        base.OnLeave(fsm, isShutdown);
        MsgDispatcher.RemoveEventListener(GlobalEventType.LoginSynDataOver, OnLoginSynDataOver);
    }

    private void OnLoginSynDataOver(object[] args)
    {
        Report.ReportLoginSynDataFsmSuccess();
        Owner.HasSucceeded = true;
        Change<LoginSuccess>();
    }
}
