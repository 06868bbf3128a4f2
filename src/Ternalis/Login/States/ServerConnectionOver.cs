using Brevonet;

namespace CommonGameModule.Login;

/// <summary>The server has answered. Waits for the login request.</summary>
public sealed class ServerConnectionOver : LoginStateBase
{
    protected override void OnEnter(IFsm<LoginProcedureBase> fsm)
    {
        base.OnEnter(fsm);
        SubscribeEvent(LoginFSMEvent.GoLoginSdk, OnGoLoginSdk);
        SubscribeEvent(LoginFSMEvent.GoCutoverLogin, OnGoCutoverLogin);
    }

    protected override void OnLeave(IFsm<LoginProcedureBase> fsm, bool isShutdown)
    {
        base.OnLeave(fsm, isShutdown);
        UnsubscribeEvent(LoginFSMEvent.GoLoginSdk, OnGoLoginSdk);
        UnsubscribeEvent(LoginFSMEvent.GoCutoverLogin, OnGoCutoverLogin);
    }

    private void OnGoLoginSdk(IFsm<LoginProcedureBase> fsm, object sender, object? userData) => Change<LoginSDK>();

    private void OnGoCutoverLogin(IFsm<LoginProcedureBase> fsm, object sender, object? userData) => Change<LoginSDK>();
}
