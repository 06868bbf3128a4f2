using Brevonet;
using CommonGameModule.Login;
using Diorama.Scenes;
using VyrSDK;

namespace Ternalis;

/// <summary>Logs the player in: when he wants it, and silently at the start when he has an account.</summary>
public sealed class LoginControl : ControlBase<LoginControl>
{
    /// <summary>Home comes first.</summary>
    private const float SecondsBeforeSilentLogin = 2;

    private bool _isSilentDue = true;
    private float _timeAtHome;

    /// <summary>Cleared: nobody logs in.</summary>
    public bool isEnabled { get; set; } = true;

    public MathLoginProcedure loginProcedure { get; private set; } = null!;

    private static bool IsAtBoard => Stage.SceneName == GloabalDesc.MatchSceneName;

    public override void OnInit()
    {
        loginProcedure = new MathLoginProcedure();
        loginProcedure.Init(ServerConst.GetLoginServersURL(), "");
        GameDataVersionMgr.Instance.MayReplace = static () => !IsAtBoard;
    }

    public override void Updata(float elapsed, float realElapsed)
    {
        if (!_isSilentDue || !MineGameMain.EnterGame)
            return;
        _timeAtHome += elapsed;
        if (_timeAtHome < SecondsBeforeSilentLogin)
            return;
        _isSilentDue = false;
        if (IsBindAccount() && !loginProcedure.IsBusy && Util.ReadLoginUserInfo() is not null)
            Check(null, isSilent: true);
    }

    /// <summary>Logs in as soon as the server answers.</summary>
    /// <param name="callback">Is called instead of the login.</param>
    public void CheckServerConnection(Action? callback) => Check(callback, isSilent: false);

    public void Login() => loginProcedure.Login();

    /// <summary>Silently, with the account that was used last.</summary>
    public void LoginSoon() => (_isSilentDue, _timeAtHome) = (true, 0);

    /// <summary>To another account.</summary>
    public void CutoverLogin()
    {
        loginProcedure.IsSilent = false;
        loginProcedure.CutoverLogin();
    }

    /// <summary>As the player calls himself, or what a guest is called.</summary>
    public string PlayerName => (loginProcedure.SdkUser ?? Util.ReadLoginUserInfo())?.userName is { Length: > 0 } name ? name : GameFrameEntry.GetModule<LangModule>().Get("Guest");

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
