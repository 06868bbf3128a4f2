/*
 * Decides who logs in and hands that user to LoginServer in a new useInfo. A plain login takes the
 * saved user if there is one, then the guest if there is no login screen or guests are the
 * default, and otherwise shows the screen; a change of accounts goes straight to the device's
 * login. The game is paused while that login is awaited, until the callback, the time limit or
 * leaving the state ends the pause.
 */
using Brevonet;
using VyrSDK;

namespace CommonGameModule.Login;

/// <summary>Determines the account: the last one used, one chosen on the device's login screen, or the guest account with the device's id.</summary>
public sealed class LoginSDK : LoginStateBase
{
    /// <summary>
    /// In real seconds, since the pause is counted with realElapsed.
    /// </summary>
    private const float LongestPause = 60;
    private const int Success = 1;

    private SdkLoginType _loginType;
    private bool _isPauseGame;
    private float _pauseTimeLeft;

    protected override void OnInit(IFsm<LoginProcedureBase> fsm)
    {
        base.OnInit(fsm);
        SubscribeEvent(LoginFSMEvent.LoginCallback, (_, _, userData) => OnSdkLoginCallback((SdkLoginCallBackInfo)userData!));
    }

    protected override void OnEnter(IFsm<LoginProcedureBase> fsm)
    {
        base.OnEnter(fsm);
        Tell(User_LoginProgress.E_LoginSDK_Begin);
        _isPauseGame = false;
        _loginType = Owner.SdkLoginType;
        if (_loginType == SdkLoginType.Login)
            StartLogin();
        else
            StartCutoverLogin();
    }

    protected override void OnUpdate(IFsm<LoginProcedureBase> fsm, float elapsed, float realElapsed)
    {
        // The timeout stands still during the pause. A player who doesn't answer gets 60 real
        // seconds and then another 10 of game time before Fail.
        if (_isPauseGame)
        {
            _pauseTimeLeft -= realElapsed;
            if (_pauseTimeLeft <= 0)
                ResetPauseGameStatus();
        }
        else if (IsOver(elapsed))
        {
            Fail(_loginType == SdkLoginType.Login ? LoginFailCode.LoginSDK : LoginFailCode.SDKCutoverLogin);
        }
    }

    protected override void OnLeave(IFsm<LoginProcedureBase> fsm, bool isShutdown)
    {
        base.OnLeave(fsm, isShutdown);
        ResetPauseGameStatus();
    }

    private void StartLogin()
    {
        if (Util.ReadLoginUserInfo() is { } user)
        {
            CLog.Log(LogTAG.Login, "Login:本地保存了用户信息，跳过SDK登陆 UserID=***");
            LoginWithUser(user);
            return;
        }

        CLog.Log(LogTAG.Login, "Login:用户本地信息为null，主动拉起登陆");
        var hasLogin = AppUserManager.Instance.ShowLogin_Override();
        if (!hasLogin)
            CLog.Log(LogTAG.Login, "Login:渠道没有登陆，采用默认游客登陆");
        if (Owner.IsDefaultTouristLogin)
            CLog.Log(LogTAG.Login, "Login:默认的登陆方式是游客");
        if (!hasLogin || Owner.IsDefaultTouristLogin)
        {
            LoginWithUser(LoginHelper.Tourist());
            return;
        }
        // Pauses before the call, because a callback arriving within it would otherwise find no
        // pause to end.
        StartPauseGameStatus();
        AppUserManager.Instance.Login((int)_loginType);
    }

    private void StartCutoverLogin()
    {
        StartPauseGameStatus();
        AppUserManager.Instance.LoginComStatic((int)_loginType);
        LoginEvent.ChangesAccount.Send();
    }

    private void OnSdkLoginCallback(SdkLoginCallBackInfo info)
    {
        ResetPauseGameStatus();
        Report.ReportLoginSdk(info.Code == Success ? 1 : 0, "");
        // A success without a user id counts as a failure. In a change of accounts, LastFailure
        // then holds LoginSDK, while LoginFail gets SDKCutoverLogin.
        if (info.Code == Success && Util.ResolveUserInfo(info.UserData) is { userId.Length: > 0 } user)
            LoginWithUser(user);
        else
            Fail(LoginFailCode.LoginSDK);
    }

    private void LoginWithUser(LoginUserData user)
    {
        ResetPauseGameStatus();
        // A fresh object, so that no uid or token of the previous account remains. It must be in
        // place before the change, as LoginServer reads sdkUserData on entering.
        Owner.useInfo = new LoginUseInfo { sdkUserData = user };
        Change<LoginServer>();
    }

    private void StartPauseGameStatus()
    {
        if (_isPauseGame)
            return;
        CLog.LogByColor(LogTAG.Login, "FF0000", $"StartPauseGameStatus GamePauseStatus=: {_isPauseGame}");
        (_pauseTimeLeft, _isPauseGame) = (LongestPause, true);
        GlobalData.PauseGame(true);
    }

    /// <summary>
    /// One pause may be ended from several places, such as the callback, LoginWithUser and OnLeave.
    /// The check keeps the calls of PauseGame in pairs.
    /// </summary>
    private void ResetPauseGameStatus()
    {
        if (!_isPauseGame)
            return;
        CLog.LogByColor(LogTAG.Login, "FF0000", $"reset GamePausestatus: GamePauseStatsu= {_isPauseGame}");
        (_pauseTimeLeft, _isPauseGame) = (0, false);
        GlobalData.PauseGame(false);
    }
}
