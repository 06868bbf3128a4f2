/*
 * Logs the chosen user in on the game's server, stores the reply in Owner.useInfo and picks the
 * next state. A guest who has just switched to an account may first be asked about his progress;
 * the answer returns as LoginBindResult. From there the way leads to CutoverLoginSynData, to
 * LoginSynData or, for the type OnlyLogin, through Enter to LoginSuccess.
 */
using Brevonet;

namespace CommonGameModule.Login;

public sealed class LoginServer : LoginStateBase
{
    /// <summary>
    /// True once a valid reply has come. It stops the timeout and lets OnLoginBindResult act.
    /// </summary>
    private bool _isAnswered;
    /// <summary>
    /// True while Enter has to be tried again on each update.
    /// </summary>
    private bool _isEntering;
    private int _request;

    protected override void OnInit(IFsm<LoginProcedureBase> fsm)
    {
        base.OnInit(fsm);
        SubscribeEvent(LoginFSMEvent.LoginBindResult, (_, _, userData) => OnLoginBindResult(userData is true));
    }

    protected override void OnEnter(IFsm<LoginProcedureBase> fsm)
    {
        base.OnEnter(fsm);
        _isAnswered = _isEntering = false;
        FrameMessages.LoggedIn.ListenUntil(Stay, OnReceiveLogin);

        var ext = new LoginExt();
        CLog.Log(LogTAG.Login, $"platform: {ext.platform}");
        if (!string.IsNullOrEmpty(ext.channel))
            CLog.Log(LogTAG.Login, $"channel: {ext.channel}");
        if (!string.IsNullOrEmpty(ext.country))
            CLog.Log(LogTAG.Login, $"country: {ext.country}");

        // LoginSDK has set this before changing to this state.
        var user = Owner.useInfo.sdkUserData!;
        CLog.Log(LogTAG.Login, "Login:发送登陆请求：***");
        Tell(User_LoginProgress.E_LoginServer_Begin);
        Report.ReportLoginStartServer(user.userId);
        _request = HttpManager.Instance.Send(HttpProtocolType.Login, new RequestLogin
        {
            userId = user.userId,
            channel = user.type,
            env = Json.Instance.ToJson(ext),
            packVersion = LoginHelper.GetAppVersion(),
            deviceID = LoginHelper.GetDeviceID(),
            packId = LoginHelper.GetAppChannel(),
            os = $"{LoginHelper.GetOSType()}",
        });
    }

    // The timeout only applies until the server has answered, not to the question that may follow.
    protected override void OnUpdate(IFsm<LoginProcedureBase> fsm, float elapsed, float realElapsed)
    {
        if (_isEntering)
            Enter();
        else if (!_isAnswered && IsOver(elapsed))
            ServerLoginFailed();
    }

    protected override void OnLeave(IFsm<LoginProcedureBase> fsm, bool isShutdown)
    {
        base.OnLeave(fsm, isShutdown);
        // A late answer would put this account's token into another account's requests.
        WebRequestManager.Instance.RemoveWebRequest(_request);
    }

    private void OnReceiveLogin(ResponseLoginInfo.Data? data)
    {
        // No data, or a uid of 0 or below, counts as a failed login.
        if (data is { uid: > 0 })
        {
            ApplyLoginReply(data);
            return;
        }
        CLog.Error("Login:ReceiveLogin参数错误");
        ServerLoginFailed();
    }

    private void ApplyLoginReply(ResponseLoginInfo.Data data)
    {
        Tell(User_LoginProgress.E_LoginServer_Success);
        _isAnswered = true;
        var info = Owner.useInfo;
        (info.Uid, info.UserId, info.OpenId, info.Token) = (data.uid, data.userId, data.openId, data.token);
        (info.IsNewPlayer, info.IsNewDevice) = (data.isNewPlayer, data.isNewDevice);
        (info.userExt, info.Param, info.haroute) = (data.userExt, data.param, data.haroute);
        (info.Lobby, info.LobbyHost) = (data.lobby, data.lobbyHost);
        Report.ReportLoginServer(data.uid, 1, "", data.isNewDevice ? 1 : 0, data.isNewPlayer ? 1 : 0);
        if (data.isNewPlayer)
            Report.ReportLoginRegister();

        ILoginProcedure.IsLoginInvalid = false;
        // Without NeedSynData the type is OnlyLogin even for a guest, and ContinueAfterLogin
        // relies on that to skip LoginSynData.
        ILoginProcedure.accountType = !Owner.NeedSynData ? AccountType.OnlyLogin : info.IsTourist ? AccountType.Tourist : AccountType.Account;
        // Only a change from guest to account raises the question. A new account gets
        // ShowBindConfirmTips; an existing one gets ShowOldUserBindConfirmTips if
        // AllowOldPlayerBindTourist is set, or else continues without being asked. A guest logging
        // in again continues at once.
        var wasTourist = Owner.LastUseInfo is { IsTourist: true } && !info.IsTourist;
        if (wasTourist && data.isNewPlayer)
            Owner.ShowBindConfirmTips();
        else if (wasTourist && Owner.AllowOldPlayerBindTourist)
            Owner.ShowOldUserBindConfirmTips();
        else
            ContinueAfterLogin();
    }

    private void ContinueAfterLogin()
    {
        _isEntering = ILoginProcedure.accountType == AccountType.OnlyLogin;
        if (_isEntering)
            Enter();
        else
            Change<LoginSynData>();
    }

    // Waits until the end of the level, because the account may have different progress.
    private void Enter()
    {
        // On false, _isEntering is still set, so OnUpdate asks again until the account can be
        // entered.
        if (!GameDataVersionMgr.Instance.Enter(Owner.useInfo.Uid))
            return;
        Owner.HasSucceeded = true;
        Change<LoginSuccess>();
    }

    /// <summary>
    /// A refusal goes on with the account as it is, by the same way as a login without a question.
    /// </summary>
    private void OnLoginBindResult(bool isBound)
    {
        // The answer may belong to an earlier attempt.
        if (!_isAnswered)
            return;
        if (isBound)
            Change<CutoverLoginSynData>();
        else
            ContinueAfterLogin();
    }

    private void ServerLoginFailed()
    {
        Tell(User_LoginProgress.E_LoginServer_Failed);
        Report.ReportLoginServer(0, 0, "", 0, 0);
        Fail(LoginFailCode.LoginServer);
    }
}
