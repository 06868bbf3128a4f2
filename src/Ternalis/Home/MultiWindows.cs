using Brevonet;
using Diorama;
using Diorama.Motion;
using Diorama.Scenes;
using Diorama.Ui;
using VyrSDK;

namespace Ternalis.UI.MainMenu;

/// <summary>Tabs that switch pages. Each toggle in the piece of the layout is tagged with the class of its page, that of home with nothing.</summary>
public sealed class MultiWindows : Component
{
    private TabPage[] _pages = [];
    private Action? _afterShop;

    /// <summary>That of the pages' windows.</summary>
    public string uiNameSpace { get; set; } = typeof(MultiWindows).Namespace!;

    /// <summary>In the order of the bar.</summary>
    public WindowCtrs[] windowCtrs => [.. _pages.Select(static page => page.Describe())];

    public bool IsAtHome => Chosen is null or { IsHome: true };

    private TabPage? Chosen => Array.Find(_pages, static page => page.Tab.On);

    /// <param name="page">A class, or nothing for home. A page without a tab changes nothing.</param>
    public void Choose(string page)
    {
        if (Array.Find(_pages, known => known.Tab.Tag == page) is { } chosen)
            chosen.Tab.On = true;
    }

    /// <param name="then">Runs when the player goes home from the shop; another tab drops it.</param>
    public void OpenShop(Action? then)
    {
        Choose(nameof(ShopUI));
        _afterShop = then;
    }

    protected override void OnAdded()
    {
        _pages = [.. Node.All<Toggle>().Select(tab => TabPage.Of(tab, this))];
        foreach (var page in _pages)
        {
            page.Tab.Active = !IsShop(page) || !Player.GetNeiGouModel();
            page.Tab.AddChange((isOn, _) => Switch(page, isOn));
        }
    }

    /// <summary>A page stays until the next one is there: home would be seen between the two.</summary>
    internal async Task AwaitNext()
    {
        // The next page is opened later in this same frame.
        await Wait.Frame(time: TimeKind.Always);
        await (Chosen?.Await() ?? Task.CompletedTask);
    }

    private static bool IsShop(TabPage page) => page.Tab.Tag == nameof(ShopUI);

    private void Switch(TabPage page, bool isOn)
    {
        if (CLog.IsShowLog)
            CLog.Log($"切换界面：{page.Tab.Tag} isOn {isOn}");
        if (IsShop(page))
        {
            if (isOn)
                AppUserManager.Instance.CloseAntiAddiction();
            else
                LeaveShop();
        }
        if (isOn)
            page.Show();
        else
            page.Leave();
    }

    private void LeaveShop()
    {
        var then = _afterShop;
        _afterShop = null;
        if (Chosen is { IsHome: true })
            then?.Invoke();
    }
}
