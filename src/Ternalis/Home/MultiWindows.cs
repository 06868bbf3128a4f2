using Brevonet;
using Brevonet.Console;
using Diorama;
using Diorama.Motion;
using Diorama.Scenes;
using Diorama.Ui;
using VyrSDK;

namespace Ternalis.UI.MainMenu;

/// <summary>
/// Tabs that switch pages. Each toggle in the piece of the layout is tagged with the class of its page, that of home with nothing. A page is opened once
/// and then waits beside the screen; that of the guild comes from a package and is closed instead.
/// </summary>
public sealed class MultiWindows : Component
{
    private const string Home = "";
    private const string Shop = "ShopUI";
    private const string Albums = "CollectAlbumUI";
    private const string Space = "Ternalis.UI.MainMenu";

    private Toggle[] _tabs = [];
    private Action? _afterShop;

    public bool IsAtHome => Array.Find(_tabs, static tab => tab.On)?.Tag is null or Home;

    /// <param name="page">A class, or nothing for home. A page without a tab changes nothing.</param>
    public void Choose(string page)
    {
        if (Array.Find(_tabs, tab => tab.Tag == page) is { } chosen)
            chosen.On = true;
    }

    /// <param name="then">Runs when the player goes home from the shop; another tab drops it.</param>
    public void OpenShop(Action? then)
    {
        Choose(Shop);
        _afterShop = then;
    }

    protected override void OnAdded()
    {
        foreach (var tab in Node.All<Toggle>())
            tab.Active = tab.Tag != Shop || !Player.GetNeiGouModel();
        _tabs = [.. Node.All<Toggle>()];
        foreach (var tab in _tabs)
            tab.AddChange((_, it) => Switch(it));
    }

    private void Switch(Toggle tab)
    {
        if (CLog.IsShowLog)
            CLog.Log($"切换界面：{tab.Tag} isOn {tab.On}");
        if (tab.Tag == Home)
            return;
        if (tab.Tag == nameof(FGuildHallUI))
        {
            if (tab.On)
            {
                NLogger.Log($"OnCtrValueChange {tab.Tag}");
                FGuildHallUI.Open();
            }
            else
            {
                FUIManager.Instance.CloseAll();
            }
            return;
        }
        if (tab.Tag == Shop)
        {
            if (tab.On)
                AppUserManager.Instance.CloseAntiAddiction();
            else
                LeaveShop();
        }
        if ((Windows.GetUI(tab.Tag) ?? (tab.On ? Windows.Open(Space, tab.Tag) : null)) is { } page)
            Place(page, tab).Watch(tab.Tag);
    }

    private void LeaveShop()
    {
        var then = _afterShop;
        _afterShop = null;
        if (_tabs.Any(tab => tab.Tag == Home && tab.On))
            then?.Invoke();
    }

    /// <summary>The player may have gone on to another tab before the page was there.</summary>
    private async Task Place(BaseUI page, Toggle tab)
    {
        await page.Await();
        if (!tab.On && !IsAtHome)
            await AwaitNext();
        if (page.IsClosing)
            return;
        page.sceneObject.LocalPosition = new(tab.On ? 0 : -View.UiSize.X, 0, 0);
        if (tab.On)
            page.Refresh();
        else
            CLog.Log($"需要隐藏的界面 {page.sceneObject.Name}");
        // The albums are separate windows, which open and close with the album's page.
        if (tab.Tag == Albums)
            (tab.On ? AlbumMessages.PageOpened : AlbumMessages.PageClosed).Send();
    }

    /// <summary>A page stays until the next one is there: home would be seen between the two.</summary>
    private async Task AwaitNext()
    {
        // The next page is opened later in this same frame.
        await Wait.Frame(time: TimeKind.Always);
        var next = Array.Find(_tabs, static tab => tab.On)?.Tag ?? Home;
        if (next == nameof(FGuildHallUI))
            await Wait.Until(static () => FUIManager.Instance.Get<FGuildHallUI>() is not { IsLoaded: false }, time: TimeKind.Always);
        else if (Windows.GetUI(next) is { } page)
            await page.Await();
    }
}
