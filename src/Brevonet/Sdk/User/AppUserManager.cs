/*
 * Handles logging in, logging out and deleting the account, all of which the device answers later
 * through callbacks. OnAdded registers those callbacks and the listener for server errors, so it
 * must run before a login is started. A result from loginCallback goes to LoginProcedure and then
 * to the one waiting _afterLogin; a result of the 3.0 login goes only to LoginProcedure, with user
 * data that ReadServerUser fetches from the device. Logging out and deleting the account both end
 * in AskToForget, which clears local data and quits once the player agrees.
 */
using Brevonet;
using Diorama;

namespace VyrSDK;

/// <summary>The player's account on the device, and services such as sharing, feedback and consent.</summary>
public sealed partial class AppUserManager : SDKManager<AppUserManager>
{
    public const int LogIn = 1; // for LoginComStatic
    public const int SwitchAccount = 0; // for LoginComStatic

    /// <summary>
    /// The value of "type" in the 3.0 login result for which user data is read.
    /// </summary>
    private const int Success = 1;
    /// <summary>
    /// Account type that makes the device's id serve as the user's id, see ReadServerUser.
    /// </summary>
    private const string Tourist = "0";

    // Server codes for a login that is no longer valid.
    private static readonly int[] LoginRefused = [HttpErrorCode.TOKEN_NO, HttpErrorCode.TOKEN_INVALID, HttpErrorCode.TOKEN_Replaced];

    private static readonly NativeCalls Native = new(LogTAG.SDK);

    /// <summary>
    /// Holds one callback at a time: a second LoginComStatic_Override before the answer replaces
    /// the first, which is then not called.
    /// </summary>
    private Action<int, string>? _afterLogin;

    public ILoginProcedure? LoginProcedure { get; set; } // null until the game's login has started

    /// <summary>
    /// Reads a static value, so it can be asked even while LoginProcedure is null.
    /// </summary>
    public bool IsUseServer => ILoginProcedure.IsUseServer; // progress is also stored on the game's server

    public bool ShowLogin() => Native.Ask<bool>("showLogin");
    /// <summary>
    /// In a version package this is false without asking the device.
    /// </summary>
    public bool ShowLogin_Override() => !AppSetting.IsVersionPackage && ShowLogin();
    public void LoginComStatic(int inOrOut) => Native.Tell("loginComStatic", inOrOut);
    public void Login(int inOrOut) => LoginComStatic(inOrOut);
    public int LoginServerStateStatic() => Native.Ask<int>("loginServerStateStatic");
    public void LoginAppServerStatic() => Native.Tell("loginAppServerStatic");
    public void LoginUploadUserDataStatic(string keyInfo, string valueInfo) => Native.Tell("loginUploadUserDataStatic", keyInfo, valueInfo);
    public void LoginGetUserDataStatic(string keyInfo) => Native.Tell("loginGetUserDataStatic", keyInfo);
    public string LoginGetCurrentUserInfo() => Native.Ask<string>("loginGetCurrentUserInfo");
    public void LoginDismissDialog() => Native.Tell("loginDismissDialog");

    public void ServerLoginAppStatic() => Native.Tell("serverLoginAppStatic");
    public void ServerLoginAppOtherTypeStatic(int atype) => Native.Tell("serverLoginAppOtherTypeStatic", atype);
    public void ServerNoUiLoginAppStatic(string atype, string openId, string unionPassword) => Native.Tell("serverNoUiLoginAppStatic", atype, openId, unionPassword);
    public void ServerLoginShowUserCenterStatic() => Native.Tell("serverLoginShowUserCenterStatic");
    public void ServerLoginSupportItemInfoStatic() => Native.Tell("serverLoginSupportItemInfoStatic");
    public void ServerLoginGetUnionCodeStatic(string atype, string enumber) => Native.Tell("serverLoginGetUnionCodeStatic", atype, enumber);
    public void ServerLoginExitStatic() => Native.Tell("serverLoginExitStatic");
    public void ServerLoginStateStatic() => Native.Tell("serverLoginStateStatic");
    public string ServerLoginGetUserInfoStatic() => Native.Ask<string>("serverLoginGetUserInfoStatic");

    public void LoginComStatic_Override(int inOrOut, Action<int, string> loginCallBack)
    {
        // Stored before the device is called, so the callback is in place however quickly the
        // answer comes.
        _afterLogin = loginCallBack;
        LoginComStatic(inOrOut);
    }

    /// <summary>
    /// Receives the device's answer to a login, including one started without a waiting callback.
    /// Data that can't be parsed is only logged, and the method goes on, so the waiting caller
    /// still gets an answer.
    /// </summary>
    public void loginCallback(string data)
    {
        // The data contains account details, so it goes through Secrets.Hide before it is logged.
        CLog.SDKLog($"Login:收到登陆回调{Secrets.Hide(data)}");
        var payload = Util.DataParse(data);
        var (code, user) = (payload.Number("code"), payload["userInfo"]);
        if (!payload.IsObject)
            Log.Warn("登录回调数据解析异常");
        // Taken out and cleared before anything else runs. If the procedure or the callback starts
        // another login, the new callback is stored in the empty field and isn't wiped afterwards.
        var answer = _afterLogin;
        _afterLogin = null;
        if (LoginProcedure is { } procedure)
            Guard.Run(() => procedure.loginCallback(code, user));
        else
            Log.Warn("登录流程为null");
        // Called last, after the procedure has handled the result, and also when there is no
        // procedure.
        answer?.Invoke(code, user);
    }

    public void serverLoginResultCallBack(string data)
    {
        CLog.SDKLog($"Login:收到3.0登陆回调{Secrets.Hide(data)}");
        var result = Util.DataParse(data).Number("type");
        // The user is read only for result 1; other results pass null. Without a LoginProcedure,
        // the ?. skips the arguments too, so the device isn't asked for the user.
        LoginProcedure?.loginCallback3p0(result, result == Success ? ReadServerUser() : null);
    }

    public void serverLoginStateExitCallBack(string data = "")
    {
        CLog.DefaultLog("收到登出回调：serverLoginStateExitCallBack");
        // Null, because after a plain logout the procedure is not told before the data is cleared.
        AskToForget(null);
    }

    public void serverLoginUserOverCallBack(string data = "")
    {
        CLog.DefaultLog("收到注销回调：serverLoginUserOverCallBack");
        // Here the procedure is handed over, so its SdkLinginOutCallBack runs once the player
        // confirms. It is the procedure of this moment, even if the property changes while the
        // question is open.
        AskToForget(LoginProcedure);
    }

    /// <summary>Handles rejected logins. Must be called again after all listeners were removed.</summary>
    public void ListenToServer() => Listen(GlobalEventType.HttpServerErrorCode, HttpServerErrorCode);

    public void HttpServerErrorCode(object[] args)
    {
        // A login in progress handles this itself. If it fails, the previous login is still valid.
        if (args is not [int code, _, ..] || !LoginRefused.Contains(code) || LoginProcedure is { IsLogining: true })
            return;
        // Set before the procedure is told, so its handlers already see the login as invalid. It
        // is set even if there is no procedure.
        ILoginProcedure.IsLoginInvalid = true;
        LoginProcedure?.LoginInvalid();
        // Both overloads are called, first the one without the code, so an implementation has to
        // expect two calls for one error.
        LoginProcedure?.LoginInvalid(code);
    }

    protected override void OnAdded()
    {
        SDKMessage.Receive(loginCallback);
        SDKMessage.Receive(serverLoginResultCallBack);
        SDKMessage.Receive(serverLoginStateExitCallBack);
        SDKMessage.Receive(serverLoginUserOverCallBack);
        ListenToServer();
    }

    /// <summary>
    /// Undoes ListenToServer with the same event and method.
    /// </summary>
    protected override void OnRemoved() => MsgDispatcher.RemoveEventListener(GlobalEventType.HttpServerErrorCode, HttpServerErrorCode);

    // Ends the game afterwards, because nothing can be saved any more.
    private static void AskToForget(ILoginProcedure? procedure) => ConfirmTips.ShowConfirm(
        BrevonetLang.Get("GF.ForgetUser"),
        () =>
        {
            // The order matters: the procedure is told while the local data still exists, then the
            // folders are cleared, and quitting comes last.
            procedure?.SdkLinginOutCallBack();
            LocalFileCrypt.ClearLocalDataFolders();
            App.Quit();
        },
        null);

    /// <summary>
    /// Builds the login user from the device's JSON. Only the first account counts. With no
    /// account, an error is logged, but a user is still returned, with its type left at the
    /// default.
    /// </summary>
    private LoginUserData ReadServerUser()
    {
        var info = Json.Instance.ToObject<SDKLoginInfo>(ServerLoginGetUserInfoStatic());
        CLog.Log("Login:解析SDK用户信息");
        var user = new LoginUserData { deviceId = info?.userInfo?.deviceId };
        if (info?.accountInfo is [var account, ..])
            user.type = TypeOf(account);
        else
            CLog.Error("Login:登录异常，SDK返回的accountInfo账号信息为空");
        if (user.type == Tourist)
            CLog.Log("Login:当前账号是游客，设备ID作为userid");
        // An account (5, 0) becomes type "0" and gets deviceId as userId. An account (2, 2)
        // becomes type "1" and keeps the userId from the SDK, as does one whose pair is unknown.
        user.userId = user.type == Tourist ? user.deviceId : info?.userId;
        // Logs a mask in place of both ids; only the type is shown.
        CLog.Log($"Login:登录用户信息 type[{user.type}]  userId[{Secrets.Mask}]  deviceId[{Secrets.Mask}]");
        return user;
    }

    /// <summary>
    /// Both numbers are needed, and the result can't be computed from them: (2, 1) gives "2" but
    /// (2, 2) gives "1". A pair not listed gives null, which is not treated as a tourist.
    /// </summary>
    private static string? TypeOf(SDKLoginAccountInfo account) => (account.type, account.subType) switch
    {
        (2, 1) => "2",
        (2, 2) => "1",
        (2, 3) => "7",
        (2, 7) => "8",
        (2, 8) => "11",
        (5, 0) => Tourist,
        _ => null,
    };
}
