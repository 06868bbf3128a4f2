using Brevonet;

namespace CommonGameModule.Login;

/// <summary>The server has answered. Waits for the login request.</summary>
public sealed class ServerConnectionOver : LoginStateBase
{
    protected override void OnInit(IFsm<LoginProcedureBase> fsm)
    {
        base.OnInit(fsm);
        On<LoginSDK>(LoginFSMEvent.GoLoginSdk);
        On<LoginSDK>(LoginFSMEvent.GoCutoverLogin);
    }
}
