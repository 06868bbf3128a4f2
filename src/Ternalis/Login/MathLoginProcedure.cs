/*
 * Connects the general login procedure to this game: what follows a server check, which messages
 * the player sees, and how his data is loaded. LoginControl sets IsSilent and the callback before
 * each check. When the server answers, either the callback runs or the login starts.
 * LoginProcedureBase calls the overrides here at the end of a login or when it needs an answer
 * from the player.
 */
using Brevonet;
using Brevonet.Console;
using Ternalis;

namespace CommonGameModule.Login;

public sealed class MathLoginProcedure : LoginProcedureBase
{
    private Action? _connectionServerCallback;

    public bool IsSilent { get; set; } // not requested by the player; shows no messages

    public void ConnectionServerCall(Action? callback) => _connectionServerCallback = callback; // called once instead of a login when the server answers

    public override void SuccessToConnectionServer()
    {
        NLogger.Log("服务器验证成功");
        if (IsSucssLogin)
            return;

        NLogger.Log("当前登录状态为未登录");
        var callback = _connectionServerCallback;
        // Cleared before the call, so that a callback set during it isn't lost and the old one
        // can't run twice.
        _connectionServerCallback = null;
        if (callback is not null)
            callback();
        else
            LoginControl.I.Login();
    }

    public override void FailToConnectionServer(LoginFailCode code)
    {
        // A lost connection also arrives here, through base.LoginFail, but LoginFail below shows
        // its message. Reacting to it here would show the message twice.
        if (code == LoginFailCode.CheckConnectionOften)
            TellFailure();
    }

    /// <summary>
    /// The base class resets the attempt first. The message then follows LastFailure, not the code
    /// passed in, and the request to update appears even after a silent login.
    /// </summary>
    public override void LoginFail(LoginFailCode code)
    {
        base.LoginFail(code);
        // No message if the player has closed the device's login screen himself.
        if (LastFailure is LoginFailCode.NewerVersion)
            Toast.Instance.Refuse(Texts.Get("Login.Update"));
        else if (LastFailure is not (LoginFailCode.LoginSDK or LoginFailCode.SDKCutoverLogin))
            TellFailure();
    }

    /// <summary>
    /// The login stays interrupted until one of the two buttons sends its answer to the state
    /// machine.
    /// </summary>
    public override void ShowBindConfirmTips()
    {
        NLogger.Log("是否绑定用户");
        ConfirmTips.ShowConfirm(Texts.Get("Login.Keep"), () => AnswerBinding(true), () => AnswerBinding(false));
    }

    public override void ShowOldUserBindConfirmTips()
    {
        // The base method only writes a warning to the log; the question is the same as for a new
        // account.
        base.ShowOldUserBindConfirmTips();
        ShowBindConfirmTips();
    }

    /// <summary>
    /// Called by LoginComplete after the account has been stored on the device.
    /// </summary>
    public override void LoginSuccess()
    {
        NLogger.Log("登录成功");
        GameControl.I.Set_RegesterState(true);
        GameControl.I.LoadUserData(true);
    }

    // Name and progress that the player would lose.
    public override IReadOnlyDictionary<string, string> DescribePlayer()
    {
        var name = LoginControl.I.PlayerName;
        return new Dictionary<string, string>
        {
            ["TxtName1"] = name,
            ["TxtName2"] = name,
            ["TxtName3"] = name,
            ["TxtDelete"] = Texts.Get("Logout.Delete").Replace("XX", name),
            ["TxtLevel"] = Texts.Number(Player.CurLevel),
            ["TxtCoins"] = Texts.Number(Player.Coins),
            ["TxtHelpers"] = Texts.Number(HelperKind.All.Sum(static kind => Player.GetPropCount(kind.Prop))),
            ["TxtCards"] = Texts.Number(Cards.SystemList.Sum(system => system.cardList.Sum(card => card.num))),
        };
    }

    private void TellFailure()
    {
        if (!IsSilent)
            Toast.Instance.Refuse(BrevonetLang.Get(BrevonetLangKey.Login_LoginTimeOut).Trim());
    }
}
