/*
 * Leads to CheckServerConnection on GoCheckServerConnection; a failed login returns here through
 * Fail, and so does logging out.
 */
using Brevonet;

namespace CommonGameModule.Login;

/// <summary>Waits for a login request.</summary>
public sealed class IdelState : LoginStateBase
{
    protected override void OnInit(IFsm<LoginProcedureBase> fsm)
    {
        base.OnInit(fsm);
        On<CheckServerConnection>(LoginFSMEvent.GoCheckServerConnection);
    }
}
