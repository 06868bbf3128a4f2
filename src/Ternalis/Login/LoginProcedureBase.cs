using Brevonet;
using Diorama;
using VyrSDK;
using LoggedIn = CommonGameModule.Login.LoginSuccess;

namespace CommonGameModule.Login;

/// <summary>Logs the player in with a state machine. A failed login returns to the state before it.</summary>
public abstract class LoginProcedureBase : ILoginProcedure, IDisposable
{
    public const string TouristType = "0";

    private const double SecondsBetweenChecks = 10;

    private FsmManager? _fsmManager;
    private IFsm<LoginProcedureBase>? _fsm;
    private Logout? _logout;
    private AccountType _lastAccountType;
    private double _nextConnectionCheckTime;

    public bool IsDefaultTouristLogin { get; set; } // as a guest, without asking for another account

    public SdkLoginType SdkLoginType { get; set; } = SdkLoginType.Login;

    public LoginUseInfo useInfo { get; set; } = new(); // the current login, or the one in progress

    public LoginUseInfo? LastUseInfo { get; set; } // the login before a change of accounts

    public long LastUid { get; set; } // server id of LastUseInfo; -1 after logging out

    public bool IsSucssLogin { get; private set; } // logged in, and the server still accepts it

    public virtual bool NeedSynData => true;

    public virtual bool AllowOldPlayerBindTourist => false; // whether guests can transfer their progress to an account that already has some

    public LoginUserData? SdkUser => useInfo.sdkUserData;
    public long Uid => useInfo.Uid;
    public bool IsNewDevice => useInfo.IsNewDevice;

    public bool IsBusy => _fsm?.CurrentState is not (null or IdelState or ServerConnectionOver or LoggedIn);

    // Whether this account was also the last one used on this device.
    internal bool IsSameAccount => Util.ReadLoginUserInfo() is { } last && last.userId == SdkUser?.userId && last.type == SdkUser?.type;

    public LoginFailCode LastFailure { get; internal set; }

    internal bool HasSucceeded { get; set; } // for LoginSuccess, which is also entered after a failed change of accounts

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

    public void Login()
    {
        Report.ReportLoginRequest();
        if (_fsm?.CurrentState is not ServerConnectionOver)
            return;
        IsLogining = true;
        SdkLoginType = SdkLoginType.Login;
        Fire(LoginFSMEvent.GoLoginSdk);
    }

    public void CutoverLogin() // changes to another account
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
            Log.Warn("上一个用户未登录到SDK，不能进行切换登陆");
            return;
        }
        if (!long.TryParse(GlobalData.LoginUserID, out var lastUid))
        {
            Log.Warn("上一个用户UID为空，不能进行切换登陆");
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

    // Called when the server no longer accepts the login, usually because the player has logged in on another device.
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

        // Nothing on the device changes before the last step, so only the attempt itself has to be reset.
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

    /// <summary>Asks whether a guest's progress may be transferred to his new account. Continue with <see cref="AnswerBinding"/>.</summary>
    public virtual void ShowBindConfirmTips() => Log.Warn("Login:触发了游客绑定新账号逻辑，登录流程中断，请用户进行是否绑定选择");

    public virtual void ShowOldUserBindConfirmTips() => Log.Warn("Login:触发了游客绑定已有数据账号逻辑，登录流程中断，请用户进行是否绑定选择");

    public void AnswerBinding(bool isWanted) => Fire(LoginFSMEvent.LoginBindResult, isWanted);

    public abstract void LoginSuccess();

    /// <summary>Opens the window for deleting the account.</summary>
    public void LogOut(ResourceCollection? collection = null) => _logout?.Open(collection);

    // Texts for the window that deletes the account, by name of their label.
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
        // The former account may have been deleted in the meantime.
        (useInfo, accountType) = LastUseInfo is { } last ? (last, _lastAccountType) : (new LoginUseInfo(), AccountType.None);
        LastUseInfo = null;
        // Without a former login, the state machine starts again.
        if (!IsSucssLogin)
            Fire(LoginFSMEvent.LoginOut);
    }

    private void Fire(int eventId, object? userData = null) => _fsm?.FireEvent(this, eventId, userData);
}
