using Brevonet;
using CommonGameModule.Login;
using Diorama;
using Diorama.Scenes;
using VyrSDK;

namespace Ternalis;

/// <summary>Logs the player in: on request, and silently if he has an account but isn't logged in.</summary>
public sealed class LoginControl : ControlBase<LoginControl>
{
    // Lets the home screen load first.
    private const float SecondsBeforeSilentLogin = 2;

    // The network is often not available right after the start.
    private const float SecondsBetweenSilentLogins = 60;

    private float _wait = SecondsBeforeSilentLogin;
    private bool _hasTried;

    public bool isEnabled { get; set; } = true; // false disables all logins

    public MathLoginProcedure loginProcedure { get; private set; } = null!;

    /// <summary>True if no progress from another computer is expected for now.</summary>
    public bool HasCaughtUp => !IsBindAccount() || loginProcedure.IsSucssLogin || _hasTried && !loginProcedure.IsBusy;

    // True from starting a level until its scene has been left.
    private static bool IsInLevel => GameControl.I.SceneState == SceneState.Game || Stage.SceneName is GloabalDesc.MatchSceneName or GloabalDesc.RingSceneName;

    public override void OnInit()
    {
        loginProcedure = new MathLoginProcedure();
        loginProcedure.Init(ServerConst.GetLoginServersURL(), "");
        GameDataVersionMgr.Instance.MayReplace = static () => !IsInLevel;
        App.FocusChanged += AskOnReturn;
    }

    public override void Updata(float elapsed, float realElapsed)
    {
        // A login on another device ends this one. The player is logged in again soon after he returns here.
        if (loginProcedure.IsSucssLogin)
            _wait = SecondsBeforeSilentLogin;
        if (loginProcedure.IsSucssLogin || !MineGameMain.EnterGame)
            return;
        _wait -= elapsed;
        if (_wait > 0)
            return;
        _wait = SecondsBetweenSilentLogins;
        // Another attempt would fail until the game is updated, and show the player the same message every minute.
        var isTooOld = loginProcedure is { LastFailure: LoginFailCode.NewerVersion, SdkLoginType: SdkLoginType.Login };
        if (IsBindAccount() && !isTooOld && !loginProcedure.IsBusy && Util.ReadLoginUserInfo() is not null)
            Check(null, isSilent: true);
        _hasTried = true;
    }

    // A login that is still running when the game is left has failed. Otherwise requests would go on with the new account's token.
    public override void OnDispose()
    {
        App.FocusChanged -= AskOnReturn;
        if (loginProcedure.IsLogining)
            loginProcedure.LoginComplete(false);
    }

    /// <summary>Logs in once the server has answered, or calls the callback instead.</summary>
    public void CheckServerConnection(Action? callback) => Check(callback, isSilent: false);

    public void Login() => loginProcedure.Login();

    public void CutoverLogin() // changes to another account
    {
        loginProcedure.IsSilent = false;
        loginProcedure.CutoverLogin();
    }

    /// <summary>The name shown to the player himself. Others see <see cref="RankControl.GetSelfNickName"/>.</summary>
    public string PlayerName => (loginProcedure.SdkUser ?? Util.ReadLoginUserInfo())?.userName is { Length: > 0 } name ? name : Texts.Get("You");

    public bool IsBindAccount() => GlobalData.LoginUserID.Length > 0; // the progress on this device belongs to an account

    // If he has played on another computer, the server refuses any request. Otherwise he would only notice after his next level.
    private void AskOnReturn(bool hasFocus)
    {
        if (hasFocus && loginProcedure.IsSucssLogin)
            HttpManager.Instance.Send(HttpProtocolType.UserIsExists, null);
    }

    private void Check(Action? callback, bool isSilent)
    {
        if (!isEnabled)
            return;
        loginProcedure.IsSilent = isSilent;
        loginProcedure.ConnectionServerCall(callback);
        loginProcedure.CheckServerConnection();
    }
}
