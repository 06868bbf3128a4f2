using System.Numerics;
using Brevonet;
using Diorama;
using Diorama.Content;
using Diorama.Scenes;
using Diorama.Ui;
using VyrSDK;

namespace CommonGameModule.Login;

/// <summary>The window for deleting the account: a notice with a minimum reading time, two questions and the result.</summary>
public sealed class LoginOutUI : Component
{
    private const float ReadingTime = 15;
    private const float TipGap = 40;
    private const string UninstallText = "Logout.uninstall";

    private static readonly string[] Pages = ["LogoutProtocolPanel", "confirmPanel1", "confirmPanel2", "LogoutSuc", "LogoutFail"];

    private Action? _onConfirm;
    private UiNode?[] _pages = [];
    private Toggle? _agree;
    private UiNode? _timer;
    private Label? _timerText;
    private Button? _logout;
    private UiNode? _loading;
    private float _timeLeft;
    private float _waitLeft;

    private UiNode Root => (UiNode)Node;

    /// <param name="onConfirm">Runs when the player has confirmed everything. Call <see cref="LoginOutComplete"/> with the result.</param>
    /// <param name="texts">Texts about the player, by name of their label.</param>
    public void Show(Action onConfirm, IReadOnlyDictionary<string, string>? texts = null)
    {
        _onConfirm = onConfirm;
        _timeLeft = ReadingTime;
        _waitLeft = 0;
        Turn(_loading, false);
        if (_agree is not null)
            _agree.On = false;
        foreach (var label in Root.All<Label>(inactive: true))
            if (texts?.TryGetValue(label.Name, out var text) == true)
                label.Text = text;
        ShowPage(0);
        Count(0);
        RefreshLogoutButton();
    }

    public void LoginOutComplete(bool ok)
    {
        _waitLeft = 0;
        Turn(_loading, false);
        ShowPage(ok ? 3 : 4);
    }

    protected override void OnAdded()
    {
        _agree = Get<Toggle>("ToggleChoise");
        _timer = Get<UiNode>("LogoutTimer");
        _timerText = Get<Label>("LogoutTimerText");
        _logout = Get<Button>("BtnLogout");
        _loading = Get<UiNode>("LoginUIRoot");
        // Another build's window only has a place for the cover.
        if (_loading is { Children.Count: 0 })
            Assets.Now<Template>("ui/brevonet/loadingui")?.Create(_loading);

        _pages = [.. Pages.Select(Get<UiNode>)];

        if (_agree is not null)
            _agree.Changed += (_, _) => RefreshLogoutButton();
        OnClick("BtnLogout", () => ShowPage(1));
        OnClick("BtnConfirmPanel1True", () => ShowPage(2));
        OnClick("BtnConfirmPanel2Logout", Confirm);
        OnClick("BtnQuitGame", App.Quit);
        foreach (var name in new[] { "BtnCancel", "BtnConfirmPanel1Cancel", "BtnConfirmPanel2Cancel", "BtnLogoutFailClose" })
            OnClick(name, () => Node.Active = false);
        if (Get<Button>("Btnyszc") is { } policy)
            SDKExtension.BindFunctionBtn(SDKOpenFunction.ShowPolicy, policy);
        if (!AppSetting.IsPortrait)
            SpreadTips();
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
        if (_timerText is not null)
            _timerText.Text = _timeLeft > 0 ? $"{text}({(int)_timeLeft})" : text;
        if (_timeLeft <= 0)
            RefreshLogoutButton();
    }

    private void RefreshLogoutButton()
    {
        var mayGoOn = _timeLeft <= 0 && _agree is not { On: false };
        Turn(_logout, mayGoOn);
        Turn(_timer, !mayGoOn);
    }

    private void Confirm()
    {
        Turn(_loading, true);
        // Wait as long as the request can take. A request given up earlier might still delete the account.
        _waitLeft = WebRequestManager.Instance.Timeout + 1;
        _onConfirm?.Invoke();
    }

    private void ShowPage(int page)
    {
        for (var i = 0; i < _pages.Length; i++)
            Turn(_pages[i], i == page);
    }

    // Tips are short in these languages, so they get more space between them.
    private void SpreadTips()
    {
        if (LangModule.LangTypeStatic is ELangType.ZH_CN or ELangType.ZH_TW or ELangType.KO && Get<UiNode>("TipsgGroup") is { Arrange: { } arrange } tips)
            tips.Arrange = arrange with { Gap = new Vector2(TipGap) };
    }

    private static void Turn(UiNode? part, bool isOn)
    {
        if (part is not null)
            part.Active = isOn;
    }

    private void OnClick(string name, Action action)
    {
        if (Get<Button>(name) is { } button)
            button.Clicked += action;
    }

    // Returns null if this build's window lacks the element.
    private T? Get<T>(string name) where T : class
    {
        var found = Root.Named<T>(name);
        if (found is null)
            CLog.Error($"未找到GameObject对象,请在UIOutlet中设置:{name}");
        return found;
    }
}
