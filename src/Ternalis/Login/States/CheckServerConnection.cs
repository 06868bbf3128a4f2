/*
 * Finds out whether the server can be reached by asking it for its time. An answer leads to
 * ServerConnectionOver, where the login request is awaited; without a network, or after ten
 * seconds without an answer, Fail ends the attempt.
 */
using Brevonet;
using VyrSDK;

namespace CommonGameModule.Login;

public sealed class CheckServerConnection : LoginStateBase
{
    private const int NoNetwork = 0;

    protected override void OnEnter(IFsm<LoginProcedureBase> fsm)
    {
        base.OnEnter(fsm);
        // Listens before asking, so that a quick answer isn't missed.
        FrameMessages.ServerTime.ListenUntil(Stay, _ => OnReceiveServerTime());
        if (SDKToolManager.Instance.GetNetworkingStateStatic() != NoNetwork)
        {
            HttpManager.Instance.RequestServerTime();
            return;
        }
        CLog.Log(LogTAG.Login, "Login:App没网");
        ConnectionFailed();
    }

    protected override void OnUpdate(IFsm<LoginProcedureBase> fsm, float elapsed, float realElapsed)
    {
        if (IsOver(elapsed))
            ConnectionFailed();
    }

    private void OnReceiveServerTime()
    {
        Tell(User_LoginProgress.E_CheckServerConnection_Success);
        Change<ServerConnectionOver>();
        Owner.SuccessToConnectionServer();
    }

    private void ConnectionFailed()
    {
        Tell(User_LoginProgress.E_CheckServerConnection_Failed);
        Fail(LoginFailCode.ServerConnection);
    }
}
