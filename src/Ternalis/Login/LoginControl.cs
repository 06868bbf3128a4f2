using Brevonet;
using CommonGameModule.Login;
using Diorama.Scenes;
using VyrSDK;

namespace Ternalis;

/// <summary>Logs the player in: when he wants it, and silently when he has an account but no login.</summary>
public sealed class LoginControl : ControlBase<LoginControl>
{
    /// <summary>Home comes first.</summary>
    private const float SecondsBeforeSilentLogin = 2;

    /// <summary>Computers often find their network only after a while.</summary>
    private const float SecondsBetweenSilentLogins = 60;

    private float _wait = SecondsBeforeSilentLogin;
    private bool _hasTried;

    /// <summary>Cleared: nobody logs in.</summary>
    public bool isEnabled { get; set; } = true;

    public MathLoginProcedure loginProcedure { get; private set; } = null!;

    /// <summary>Progress from another computer has arrived, or won't for now: the first silent login is over, or there is no account.</summary>
    public bool HasCaughtUp => !IsBindAccount() || loginProcedure.IsSucssLogin || _hasTried && !loginProcedure.IsBusy && SinceLastTry > 1;

    /// <summary>A login that has just been asked for isn't under way yet.</summary>
    private float SinceLastTry => SecondsBetweenSilentLogins - _wait;

    /// <summary>From the moment the player starts a level until its scene is gone.</summary>
    private static bool IsInLevel => GameControl.I.SceneState == SceneState.Game || Stage.SceneName is GloabalDesc.MatchSceneName or GloabalDesc.RingSceneName;

    public override void OnInit()
    {
        loginProcedure = new MathLoginProcedure();
        loginProcedure.Init(ServerConst.GetLoginServersURL(), "");
        GameDataVersionMgr.Instance.MayReplace = static () => !IsInLevel;
    }

    public override void Updata(float elapsed, float realElapsed)
    {
        // The server ends a login when the player logs in on another device. Once he plays here again, he is logged in again soon.
        if (loginProcedure.IsSucssLogin)
            _wait = SecondsBeforeSilentLogin;
        // Another try would fail in the same way until the game is updated, and tell the player so every minute.
        if (loginProcedure.IsSucssLogin || !MineGameMain.EnterGame || loginProcedure is { LastFailure: LoginFailCode.NewerVersion, SdkLoginType: SdkLoginType.Login })
            return;
        _wait -= elapsed;
        if (_wait > 0)
            return;
        _wait = SecondsBetweenSilentLogins;
        if (IsBindAccount() && !loginProcedure.IsBusy && Util.ReadLoginUserInfo() is not null)
            Check(null, isSilent: true);
        _hasTried = true;
    }

    /// <summary>Logs in as soon as the server answers.</summary>
    /// <param name="callback">Is called instead of the login.</param>
    public void CheckServerConnection(Action? callback) => Check(callback, isSilent: false);

    public void Login() => loginProcedure.Login();

    /// <summary>To another account.</summary>
    public void CutoverLogin()
    {
        loginProcedure.IsSilent = false;
        loginProcedure.CutoverLogin();
    }

    /// <summary>What the player sees of himself: the name he has chosen, else "You". Others see <see cref="RankControl.GetSelfNickName"/>.</summary>
    public string PlayerName => (loginProcedure.SdkUser ?? Util.ReadLoginUserInfo())?.userName is { Length: > 0 } name ? name : Texts.Get("You");

    /// <summary>The progress on this device belongs to an account.</summary>
    public bool IsBindAccount() => GlobalData.LoginUserID.Length > 0;

    private void Check(Action? callback, bool isSilent)
    {
        if (!isEnabled)
            return;
        loginProcedure.IsSilent = isSilent;
        loginProcedure.ConnectionServerCall(callback);
        loginProcedure.CheckServerConnection();
    }
}
