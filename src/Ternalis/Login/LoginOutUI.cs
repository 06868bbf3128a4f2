using Brevonet;
using Diorama;
using Diorama.Scenes;
using Diorama.Ui;
using Ternalis;
using VyrSDK;

namespace CommonGameModule.Login;

/// <summary>
/// The window in which a player deletes his account: a notice that he has to read for a while, two questions, and how it ended.
/// </summary>
public sealed class LoginOutUI : Component
{
    private const float ReadingTime = 15;
    private const string UninstallText = "Logout.uninstall";

    private static readonly string[] Pages = ["notice", "sure", "last", "done", "failed"];

    private Action? _onConfirm;
    private Toggle _agree = null!;
    private UiNode _timer = null!;
    private Label _timerText = null!;
    private Button _logout = null!;
    private UiNode _loading = null!;
    private float _timeLeft;
    private float _waitLeft;

    private UiNode Root => (UiNode)Node;

    /// <param name="onConfirm">Runs when the player has agreed to everything. <see cref="LoginOutComplete"/> tells how it ended.</param>
    public void Show(Action onConfirm)
    {
        _onConfirm = onConfirm;
        _timeLeft = ReadingTime;
        _waitLeft = 0;
        _loading.Active = false;
        _agree.On = false;
        Fill();
        ShowPage(0);
        Count(0);
        RefreshLogoutButton();
    }

    public void LoginOutComplete(bool ok)
    {
        _waitLeft = 0;
        _loading.Active = false;
        ShowPage(ok ? 3 : 4);
    }

    protected override void OnAdded()
    {
        _agree = Get<Toggle>("ToggleChoise");
        _timer = Get<UiNode>("LogoutTimer");
        _timerText = Get<Label>("LogoutTimerText");
        _logout = Get<Button>("BtnLogout");
        _loading = Get<UiNode>("LoginUIRoot");

        _agree.Changed += (_, _) => RefreshLogoutButton();
        _logout.Clicked += () => ShowPage(1);
        Get<Button>("BtnConfirmPanel1True").Clicked += () => ShowPage(2);
        Get<Button>("BtnConfirmPanel2Logout").Clicked += Confirm;
        Get<Button>("BtnQuitGame").Clicked += App.Quit;
        foreach (var name in new[] { "BtnCancel", "BtnConfirmPanel1Cancel", "BtnConfirmPanel2Cancel", "BtnLogoutFailClose" })
            Get<Button>(name).Clicked += () => Node.Active = false;
        SDKExtension.BindFunctionBtn(SDKOpenFunction.ShowPolicy, Get<Button>("Btnyszc"));
    }

    protected override void OnFrame(float delta)
    {
        if (_timeLeft > 0)
            Count(delta);
        if (_waitLeft <= 0)
            return;
        _waitLeft -= delta;
        if (_waitLeft <= 0)
            LoginOutComplete(false);
    }

    private void Count(float delta)
    {
        _timeLeft -= delta;
        var text = BrevonetLang.Get(UninstallText);
        _timerText.Text = _timeLeft > 0 ? $"{text}({(int)_timeLeft})" : text;
        if (_timeLeft <= 0)
            RefreshLogoutButton();
    }

    private void RefreshLogoutButton()
    {
        _logout.Active = _timeLeft <= 0 && _agree.On;
        _timer.Active = !_logout.Active;
    }

    private void Confirm()
    {
        _loading.Active = true;
        // As long as the request itself: given up before, it might still delete the account.
        _waitLeft = WebRequestManager.Instance.Timeout + 1;
        _onConfirm?.Invoke();
    }

    private void ShowPage(int page) => Root.State("Page")!.Page = Pages[page];

    private T Get<T>(string name) where T : class
    {
        if (Root.Named<T>(name) is { } found)
            return found;
        throw new BrevonetException($"未找到GameObject对象,请在UIOutlet中设置:{name}");
    }

    /// <summary>Names the player, and what he would lose.</summary>
    private void Fill()
    {
        var player = Player;
        var name = LoginControl.I.PlayerName;
        for (var i = 1; Root.Named<Label>($"TxtName{i}") is { } label; i++)
            label.Text = name;
        Get<Label>("TxtDelete").Text = Texts.Get("Logout.Delete").Replace("XX", name);
        Get<Label>("TxtLevel").Text = Texts.Number(player.CurLevel);
        Get<Label>("TxtCoins").Text = Texts.Number(player.Coins);
        Get<Label>("TxtHelpers").Text = Texts.Number(Enum.GetValues<PropType>().Sum(player.GetPropCount));
        Get<Label>("TxtCards").Text = Texts.Number(Models.Get<CardModel>().SystemList.Sum(system => system.cardList.Sum(card => card.num)));
    }
}
