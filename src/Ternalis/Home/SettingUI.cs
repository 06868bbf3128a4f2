/*
 * Runs the settings window: sound and vibration toggles, a help page, the account and links to
 * other pages. OnInitialized sets each toggle from its stored value before attaching the handler,
 * then ShowAccount and BindPages wire the rest. Begin sets _hasBegunLogin and starts a login,
 * ShowBusy clears the flag once nothing is busy, and EndLogin reads it to choose between closing
 * the window and only showing the new account.
 */
using System.Numerics;
using Brevonet;
using CommonGameModule.Login;
using Diorama.Ui;
using VyrSDK;

namespace Ternalis.UI.MainMenu;

public sealed class SettingUI : BaseUI
{
    private const float TileGap = 16;
    private const float WidestTile = 392;

    private bool _hasBegunLogin;

    private static MathLoginProcedure Login => LoginControl.I.loginProcedure;

    public SettingUI() => (UINode, OpenAnim, CloseAnim, OwesCloseAction) = (EUINode.UIPopup, EUIAnim.ScaleIn, EUIAnim.ScaleOut, true);

    public override void OnInitialized()
    {
        var mute = Get<Toggle>("AudioToggle");
        mute.On = AudioManager.Instance.IsMuted;
        mute.AddChange(static (isMute, _) => AudioManager.Instance.IsMuted = isMute);
        // The device's own settings can open above this window, and have separate volumes.
        Listen(FrameMessages.VolumeChanged, () => mute.On = AudioManager.Instance.IsMuted);
        var still = Get<Toggle>("vibrates");
        // The toggle is inverted: it is on when Vibration is 0, and switching it off stores 1.
        still.On = GlobalData.Vibration == 0;
        still.AddChange(static (isStill, _) =>
        {
            GlobalData.Vibration = isStill ? 0 : 1;
            CLog.Log("这是震动");
        });

        Get<Button>("HelpBtn").AddClick(() => TurnTo("help", "HelpInBg"));
        Get<Button>("closeHelp_Btn").AddClick(() => TurnTo("settings", "InBg"));
        Get<Button>("closeSetting_Btn").AddClick(CloseSelf);
        ShowAccount();
        BindPages();
    }

    // Updates the name, because "Guest" depends on the language, which can be changed from here.
    public override void Refresh() => Get<Label>("TxtName").Text = LoginControl.I.PlayerName;

    private void ShowAccount()
    {
        ShowWho();
        Get<Button>("FaceBook").AddClick(() => Begin(() => LoginControl.I.CheckServerConnection(null), "这是登录脸书"));
        Get<Button>("Google").AddClick(() => Begin(LoginControl.I.CutoverLogin, "这是登录Google邮箱"));
        Get<Button>("BtnDelete").AddClick(() =>
        {
            CloseSelf();
            Login.LogOut();
        });
        // Anything but a failure counts as busy, even a message without arguments, so here only a
        // failure clears _hasBegunLogin.
        Listen(LoginEvent.Progress, args => ShowBusy(args is not [User_LoginProgress.E_LoginSDK_Failed, ..]));
        Listen(PlayerMessages.Replaced, EndLogin);
    }

    private void ShowWho()
    {
        sceneObject.State("Account")!.Page = ILoginProcedure.accountType > AccountType.None ? "own" : "guest";
        ShowBusy(Login.IsBusy);
        if (Player.IsIOS)
            Get("hint").Active = Get("FaceBook").Active = Get("Google").Active = false;
        Refresh();
    }

    // Only closes the window after a login started here. The game also logs players in silently after the start.
    private void EndLogin()
    {
        if (_hasBegunLogin)
            CloseSelf();
        else
            ShowWho();
    }

    private void BindPages()
    {
        Get<Button>("ShareBtn").AddClick(() =>
        {
            Windows.Show<ShareUI>();
            CloseSelf();
        });
        var more = Get<Button>("MoreSetting");
        more.Active = SDKToolManager.Instance.IsShowMoreSettingStatic();
        more.AddClick(static () => SDKToolManager.Instance.StartSettingStatic_M(""));
        SDKExtension.BindFunctionBtn(SDKOpenFunction.ShowFeedback, Get<Button>("Event"));
        SDKExtension.BindFunctionBtn(SDKOpenFunction.ShowPolicy, Get<Button>("Game_Guide"));
        SDKExtension.BindFunctionBtn(SDKOpenFunction.ShowUserProtocol, Get<Button>("team_Guide"));
        SDKExtension.BindFunctionBtn(SDKOpenFunction.GDPRUser, Get<Button>("GDPRUser"));
        SDKExtension.BindFunctionBtn(SDKOpenFunction.GDPRUser, Get<Button>("GDPR_Guide"));

        // The visible tiles share the full width.
        var tiles = Get("Tiles").Children.OfType<UiNode>().Where(tile => tile.Active).ToList();
        // Between n tiles lie n - 1 gaps: in a width of 800, three tiles get (800 - 32) / 3 = 256
        // each, while a single one is held at 392. Without visible tiles the float division gives
        // infinity, and the loop has nothing to resize.
        var width = Math.Min(WidestTile, (Get("Tiles").Size.X - TileGap * (tiles.Count - 1)) / tiles.Count);
        foreach (var tile in tiles)
            tile.Size = new Vector2(width, tile.Size.Y);
    }

    private void Begin(Action login, string note)
    {
        if (Login.IsBusy)
            return;
        // Set before the call, because a login that finishes within it reaches EndLogin at once
        // and must find the flag.
        _hasBegunLogin = true;
        login();
        CLog.Log(note);
        // If the call leaves no login running, this clears the flag again.
        ShowBusy(Login.IsBusy);
    }

    private void ShowBusy(bool isBusy)
    {
        sceneObject.State("Login")!.Page = isBusy ? "busy" : "idle";
        // This can only clear the flag, so a silent login that ShowWho finds running isn't
        // mistaken for one started here.
        _hasBegunLogin &= isBusy;
    }

    private void TurnTo(string page, string frame)
    {
        sceneObject.State("Page")!.Page = page;
        UIModule.UIAnim(Get(frame), EUIAnim.ScaleIn);
    }
}
