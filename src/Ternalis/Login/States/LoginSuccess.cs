using Brevonet;

namespace CommonGameModule.Login;

/// <summary>The player is logged in. Also reached after a failed change of accounts.</summary>
public sealed class LoginSuccess : LoginStateBase
{
    protected override void OnInit(IFsm<LoginProcedureBase> fsm)
    {
        base.OnInit(fsm);
        On<LoginSDK>(LoginFSMEvent.GoCutoverLogin);
        On<IdelState>(LoginFSMEvent.LoginOut);
    }

    protected override void OnEnter(IFsm<LoginProcedureBase> fsm)
    {
        base.OnEnter(fsm);
        if (Owner.HasSucceeded)
            Owner.LoginComplete(true);
    }
}
