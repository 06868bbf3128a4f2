/*
 * Asks the server to move the guest's data to the account just logged in, then waits for
 * AccountBound. A usable answer replaces the token, param and lobby host that LoginServer stored,
 * lets GameDataVersionMgr take the progress along and leads to LoginSuccess. Ten seconds without
 * one end in Fail.
 */
using Brevonet;

namespace CommonGameModule.Login;

/// <summary>Transfers a guest's progress to his new account.</summary>
public sealed class CutoverLoginSynData : LoginStateBase
{
    private int _request;

    protected override void OnEnter(IFsm<LoginProcedureBase> fsm)
    {
        base.OnEnter(fsm);
        FrameMessages.AccountBound.ListenUntil(Stay, OnServerBindOver);
        var (user, guest, guestUid) = (Owner.SdkUser?.userId, Owner.LastUseInfo?.sdkUserData?.userId, Owner.LastUid);
        // An existing account loses its own progress. The player has agreed to that.
        _request = Owner.useInfo.IsNewPlayer
            ? HttpManager.Instance.RequestCutoverLoginData(user, guest, guestUid)
            : HttpManager.Instance.LoginTransmitter?.RequestCutoverLoginData(user, guest, guestUid, keepGuestUserId: false, attachment: null) ?? 0;
    }

    protected override void OnUpdate(IFsm<LoginProcedureBase> fsm, float elapsed, float realElapsed)
    {
        if (IsOver(elapsed))
            Fail(LoginFailCode.ServerCutoverLogin);
    }

    protected override void OnLeave(IFsm<LoginProcedureBase> fsm, bool isShutdown)
    {
        base.OnLeave(fsm, isShutdown);
        WebRequestManager.Instance.RemoveWebRequest(_request);
    }

    private void OnServerBindOver(string? text)
    {
        // An answer without data is only logged; the state stays until the timeout.
        if (text is null || IResponseData.Read<ResponseCutoverLoginData>(text).data is not { } data)
        {
            CLog.Error("Login:ReceiveLogin参数错误");
            return;
        }
        Report.ReportLoginBind();
        (Owner.useInfo.Token, Owner.useInfo.Param, Owner.useInfo.LobbyHost) = (data.token, data.param, data.lobbyHost);
        GameDataVersionMgr.Instance.TakeAlong(data.uid);
        // Set before the change, because LoginSuccess reads it on entering to decide whether to
        // call LoginComplete.
        Owner.HasSucceeded = true;
        Change<LoginSuccess>();
    }
}
