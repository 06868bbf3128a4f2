using Brevonet;

namespace CommonGameModule.Login;

/// <summary>The player is logged in. Also reached after a failed change of accounts.</summary>
public sealed class LoginSuccess : LoginStateBase
{
    protected override void OnEnter(IFsm<LoginProcedureBase> fsm)
    {
        base.OnEnter(fsm);
        SubscribeEvent(LoginFSMEvent.GoCutoverLogin, OnGoCutoverLogin);
        SubscribeEvent(LoginFSMEvent.LoginOut, OnLoginOut);
        if (Owner.HasSucceeded)
            Owner.LoginComplete(true);
    }

    protected override void OnLeave(IFsm<LoginProcedureBase> fsm, bool isShutdown)
    {
        UnsubscribeEvent(LoginFSMEvent.GoCutoverLogin, OnGoCutoverLogin);
        UnsubscribeEvent(LoginFSMEvent.LoginOut, OnLoginOut);
        base.OnLeave(fsm, isShutdown);
    }

    private void OnGoCutoverLogin(IFsm<LoginProcedureBase> fsm, object sender, object? userData) => Change<LoginSDK>();

    private void OnLoginOut(IFsm<LoginProcedureBase> fsm, object sender, object? userData) => Change<IdelState>();
}
