using Brevonet;
using Diorama;
using Diorama.Motion;
using Diorama.Scenes;
using Diorama.Ui;
using VyrSDK;

namespace Ternalis.UI.MainMenu;

/// <summary>A tab bar that switches pages. Each toggle's tag is the class name of its page; empty for home.</summary>
public sealed class MultiWindows : Component
{
    private TabPage[] _pages = [];
    private Action? _afterShop;

    public string uiNameSpace { get; set; } = typeof(MultiWindows).Namespace!; // of the pages' classes
    public WindowCtrs[] windowCtrs => [.. _pages.Select(static page => page.Describe())];

    public bool IsAtHome => Chosen is null or { IsHome: true };

    private TabPage? Chosen => Array.Find(_pages, static page => page.Tab.On);

    public void Choose(string page)
    {
        if (Array.Find(_pages, known => known.Tab.Tag == page) is { } chosen)
            chosen.Tab.On = true;
    }

    public void OpenShop(Action? then) // the action runs if the player returns home, not if he changes to another tab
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

    // Keeps the old page until the next one is visible; otherwise home would flash between the two.
    internal async Task AwaitNext()
    {
        // The next page opens later in the same frame.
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
