/*
 * Offers a login and runs the caller's action when the window is disposed. Both login buttons
 * start the same check in LoginControl; progress events switch the page between busy and idle, and
 * PlayerMessages.Replaced closes the window.
 */
using Brevonet;
using CommonGameModule.Login;
using Diorama.Ui;

namespace Ternalis.UI.MineGameMain;

public sealed class GameRegisterUI : BaseUI
{
    private Action? _action;

    public GameRegisterUI() => UINode = EUINode.UIPopup;

    public static void Open(Action? closed = null) => Windows.Show<GameRegisterUI>(closed);

    public override void OnInitialized()
    {
        CLog.LogByColor(LogTAG.GameTAG1, "00FF00", "打开登陆界面");
        _action = GetArg<Action>();
        Get<Button>("BtnClose").AddClick(CloseSelf);
        foreach (var name in new[] { "Facebook", "Google" })
            Get<Button>(name).AddClick(Begin);
        // Of the progress events, only a failed login makes the window idle again.
        Listen(LoginEvent.Progress, args => ShowBusy(args is not [User_LoginProgress.E_LoginSDK_Failed, ..]));
        Listen(PlayerMessages.Replaced, CloseSelf);
    }

    public override void Dispose()
    {
        base.Dispose();
        _action?.Invoke(); // with or without a new account
    }

    private void Begin()
    {
        if (LoginControl.I.loginProcedure.IsBusy)
            return;
        LoginControl.I.CheckServerConnection(null);
        // Asks again, as the call need not have left a login running.
        ShowBusy(LoginControl.I.loginProcedure.IsBusy);
    }

    private void ShowBusy(bool isBusy) => sceneObject.State("Login")!.Page = isBusy ? "busy" : "idle";
}
