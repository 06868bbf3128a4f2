using Brevonet;

namespace CommonGameModule.Login;

/// <summary>Waits for a login request.</summary>
public sealed class IdelState : LoginStateBase
{
    protected override void OnEnter(IFsm<LoginProcedureBase> fsm)
    {
        base.OnEnter(fsm);
        SubscribeEvent(LoginFSMEvent.GoCheckServerConnection, OnGoCheckServerConnection);
    }

    protected override void OnLeave(IFsm<LoginProcedureBase> fsm, bool isShutdown)
    {
        base.OnLeave(fsm, isShutdown);
        UnsubscribeEvent(LoginFSMEvent.GoCheckServerConnection, OnGoCheckServerConnection);
    }

    private void OnGoCheckServerConnection(IFsm<LoginProcedureBase> fsm, object sender, object? userData) => Change<CheckServerConnection>();
}
