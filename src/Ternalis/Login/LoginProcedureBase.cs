using Brevonet;
using Diorama;
using VyrSDK;
using LoggedIn = CommonGameModule.Login.LoginSuccess;

namespace CommonGameModule.Login;

/// <summary>
/// Logs the player in, step by step: the states of a machine do the work, and every failure ends where it began.
/// The player goes on playing meanwhile, and his progress is saved on the device as ever.
/// </summary>
public abstract class LoginProcedureBase : ILoginProcedure, IDisposable
{
    public const string TouristType = "0";

    private const double SecondsBetweenChecks = 10;

    private FsmManager? _fsmManager;
    private IFsm<LoginProcedureBase>? _fsm;
    private Logout? _logout;
    private AccountType _lastAccountType;
    private double _nextConnectionCheckTime;

    /// <summary>Never asks which account is meant.</summary>
    public bool IsDefaultTouristLogin { get; set; }

    public SdkLoginType SdkLoginType { get; set; } = SdkLoginType.Login;

    /// <summary>The present login, or the one under way.</summary>
    public LoginUseInfo useInfo { get; set; } = new();

    /// <summary>Who was logged in before a change of accounts.</summary>
    public LoginUseInfo? LastUseInfo { get; set; }

    /// <summary>The server's id of <see cref="LastUseInfo"/>; -1 after a log-out.</summary>
    public long LastUid { get; set; }

    /// <summary>Somebody has logged in in this run, and the server still accepts it.</summary>
    public bool IsSucssLogin { get; private set; }

    public virtual bool NeedSynData => true;

    /// <summary>Whether a tourist may take his progress into an account that has been played before.</summary>
    public virtual bool AllowOldPlayerBindTourist => false;

    public LoginUserData? SdkUser => useInfo.sdkUserData;
    public long Uid => useInfo.Uid;
    public bool IsNewDevice => useInfo.IsNewDevice;

    /// <summary>A login is under way, from the question whether the server answers on.</summary>
    public bool IsBusy => _fsm?.CurrentState is not (null or IdelState or ServerConnectionOver or LoggedIn);

    /// <summary>The account is the one that logged in last on this device.</summary>
    internal bool IsSameAccount => Util.ReadLoginUserInfo() is { } last && last.userId == SdkUser?.userId && last.type == SdkUser?.type;

    public LoginFailCode LastFailure { get; internal set; }

    /// <summary>Whether the machine comes to rest because a login was completed.</summary>
    internal bool HasSucceeded { get; set; }

    public override void Init(string baseUrl, string appVersion)
    {
        HttpManager.Instance.Init(baseUrl, null);
        DataManagerPool.Instance.Server = GameDataVersionMgr.Instance;
        LoginHelper.SetAppVersion(appVersion);
        AppUserManager.Instance.LoginProcedure = this;
        useInfo = new LoginUseInfo();
        _logout = new Logout(this);
        _fsmManager = GameFrameEntry.GetModule<FsmManager>();
        _fsm = _fsmManager.CreateFsm($"{GetHashCode()}", this, new IdelState(), new CheckServerConnection(), new ServerConnectionOver(), new LoginSDK(),
            new LoginServer(), new LoginSynData(), new CutoverLoginSynData(), new LoginSuccess());
        _fsm.Start<IdelState>();
    }

    /// <returns>False: the last try has just failed.</returns>
    public bool CheckServerConnection()
    {
        CLog.Log(LogTAG.Login, $"检查服务器连接时得状态：{_fsm?.CurrentState}");
        if (Clock.Now < _nextConnectionCheckTime)
        {
            FailToConnectionServer(LoginFailCode.CheckConnectionOften);
            return false;
        }
        if (_fsm?.CurrentState is ServerConnectionOver)
        {
            SuccessToConnectionServer();
            return true;
        }
        LoginEvent.Progress.Send([User_LoginProgress.E_CheckServerConnection_Begin]);
        Fire(LoginFSMEvent.GoCheckServerConnection);
        return true;
    }

    /// <summary>Goes on from a server that has answered.</summary>
    public void Login()
    {
        Report.ReportLoginRequest();
        if (_fsm?.CurrentState is not ServerConnectionOver)
            return;
        IsLogining = true;
        SdkLoginType = SdkLoginType.Login;
        Fire(LoginFSMEvent.GoLoginSdk);
    }

    /// <summary>To another account.</summary>
    public void CutoverLogin()
    {
        if (!AppUserManager.Instance.ShowLogin_Override())
        {
            CLog.Log(LogTAG.Login, "Login:当前渠道不支持登陆");
            return;
        }
        var stored = Util.ReadLoginUserInfo();
        useInfo.sdkUserData ??= stored;
        if (stored is null)
        {
            Log.Info("上一个用户未登录到SDK，不能进行切换登陆");
            return;
        }
        if (!long.TryParse(GlobalData.LoginUserID, out var lastUid))
        {
            Log.Info("上一个用户UID为空，不能进行切换登陆");
            return;
        }
        if (_fsm?.CurrentState is not (ServerConnectionOver or LoggedIn))
            return;

        (LastUseInfo, LastUid, _lastAccountType) = (useInfo, lastUid, accountType);
        IsLogining = true;
        SdkLoginType = SdkLoginType.CutoverLogin;
        Fire(LoginFSMEvent.GoCutoverLogin);
    }

    public override void loginCallback(int code, string userInfo) =>
        Fire(LoginFSMEvent.LoginCallback, new SdkLoginCallBackInfo { Code = code, UserData = userInfo });

    /// <summary>The server no longer accepts the login, mostly because the player has logged in on another device.</summary>
    public override void LoginInvalid()
    {
        (IsSucssLogin, accountType) = (false, AccountType.None);
        Fire(LoginFSMEvent.LoginOut);
    }

    public virtual void LoginFail(LoginFailCode code)
    {
        LoginComplete(false);
        if (code != LoginFailCode.ServerConnection)
            return;
        _nextConnectionCheckTime = Clock.Now + SecondsBetweenChecks;
        FailToConnectionServer(code);
    }

    public virtual void LoginComplete(bool ok)
    {
        if (ok)
        {
            IsLogining = false;
            IsSucssLogin = true;
            LastFailure = LoginFailCode.unknown;
            LastUseInfo = null;
            Util.SaveLoginUserInfo(useInfo.sdkUserData!);
            UserDataPrefs.OnSave();
            LoginSuccess();
            Report.ReportLoginSuccess();
            return;
        }

        // Nothing on the device has changed before the last step, so only this run has to forget the attempt.
        GameDataVersionMgr.Instance.Cancel();
        if (SdkLoginType == SdkLoginType.CutoverLogin)
            Restore();
        else
            (accountType, useInfo) = (AccountType.None, new LoginUseInfo());
        HttpManager.Instance.SetToken(useInfo.Token);
        GameDataVersionMgr.Instance.UploadChanges();
        IsLogining = false;
        Report.ReportLoginFail();
    }

    public abstract void SuccessToConnectionServer();

    public virtual void FailToConnectionServer(LoginFailCode code) { }

    /// <summary>A tourist has made an account: may it have his progress? <see cref="AnswerBinding"/> goes on.</summary>
    public virtual void ShowBindConfirmTips() => Log.Warn("Login:触发了游客绑定新账号逻辑，登录流程中断，请用户进行是否绑定选择");

    /// <inheritdoc cref="ShowBindConfirmTips"/>
    public virtual void ShowOldUserBindConfirmTips() => Log.Warn("Login:触发了游客绑定已有数据账号逻辑，登录流程中断，请用户进行是否绑定选择");

    public void AnswerBinding(bool isWanted) => Fire(LoginFSMEvent.LoginBindResult, isWanted);

    public abstract void LoginSuccess();

    /// <summary>Opens the window in which the player may delete his account.</summary>
    /// <param name="collection">Windows of this build; null: those that it brings, if any.</param>
    public void LogOut(ResourceCollection? collection = null) => _logout?.Open(collection);

    /// <summary>Texts for the window that deletes the account, by the names of its labels.</summary>
    public virtual IReadOnlyDictionary<string, string> DescribePlayer() => new Dictionary<string, string>();

    public void UploadUserExt(string text)
    {
        if (IsSucssLogin && !IsLogining)
            HttpManager.Instance.UploadUserExtNet(text);
        else
            CLog.Log(LogTAG.Login, "请先登录完");
    }

    public virtual void Dispose()
    {
        if (_fsm is not null)
            _fsmManager?.DestroyFsm(_fsm);
        (_fsm, _fsmManager) = (null, null);
        useInfo = new LoginUseInfo();
        _logout?.Dispose();
    }

    /// <summary>The account is gone, and with it everything that could speak for it.</summary>
    internal void Forget()
    {
        useInfo = new LoginUseInfo();
        (LastUseInfo, LastUid) = (null, -1);
        accountType = AccountType.None;
        IsSucssLogin = false;
        HttpManager.Instance.SetToken("");
        Util.DeleteLoginInfo();
        Fire(LoginFSMEvent.LoginOut);
    }

    private void Restore()
    {
        // The account may have been deleted meanwhile.
        (useInfo, accountType) = LastUseInfo is { } last ? (last, _lastAccountType) : (new LoginUseInfo(), AccountType.None);
        LastUseInfo = null;
        // Without an earlier login there is nothing to return to, so the states begin anew.
        if (!IsSucssLogin)
            Fire(LoginFSMEvent.LoginOut);
    }

    private void Fire(int eventId, object? userData = null) => _fsm?.FireEvent(this, eventId, userData);
}
