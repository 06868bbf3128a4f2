using Brevonet;
using Brevonet.Console;
using Diorama;
using Diorama.Motion;
using Diorama.Ui;

namespace Ternalis.UI.MainMenu;

// The page of a tab. This base class shows the home screen.
internal class TabPage(Toggle tab)
{
    public Toggle Tab => tab;

    public bool IsHome => Tab.Tag.Length == 0;

    public static TabPage Of(Toggle tab, MultiWindows bar) => tab.Tag switch
    {
        "" => new TabPage(tab),
        nameof(FGuildHallUI) => new GuildPage(tab),
        _ => new WindowPage(tab, bar),
    };

    public WindowCtrs Describe()
    {
        var parts = Tab.Children.OfType<Picture>().ToList();
        return new(Tab.Tag, Tab, parts.Find(static part => part.Sprite is not null), parts.Find(static part => part.Name.EndsWith("RedDot", StringComparison.Ordinal)));
    }

    public virtual void Show() => UITool.ChangeToCanvas(); // package windows would cover the page

    public virtual void Leave() { }

    public virtual Task Await() => Task.CompletedTask; // until the page is visible

    // A package window, which the next page closes.
    private sealed class GuildPage(Toggle tab) : TabPage(tab)
    {
        public override void Show()
        {
            NLogger.Log($"OnCtrValueChange {Tab.Tag}");
            FGuildHallUI.Open();
        }

        public override Task Await() => Wait.Until(static () => FUIManager.Instance.Get<FGuildHallUI>() is not { IsLoaded: false }, time: TimeKind.Always);
    }

    // Opened once and then kept off-screen.
    private sealed class WindowPage(Toggle tab, MultiWindows bar) : TabPage(tab)
    {
        private BaseUI? Window => Windows.GetUI(Tab.Tag);

        public override void Show()
        {
            if ((Window ?? Windows.Open(bar.uiNameSpace, Tab.Tag)) is { } window)
                Place(window).Watch(Tab.Tag);
        }

        public override void Leave()
        {
            if (Window is { } window)
                Place(window).Watch(Tab.Tag);
        }

        public override Task Await() => Window?.Await() ?? Task.CompletedTask;

        // Places the window once it has loaded. The player may have chosen another tab in the meantime.
        private async Task Place(BaseUI window)
        {
            await window.Await();
            if (!Tab.On && !bar.IsAtHome)
                await bar.AwaitNext();
            if (window.IsClosing)
                return;
            window.sceneObject.LocalPosition = new(Tab.On ? 0 : -View.UiSize.X, 0, 0);
            if (Tab.On)
            {
                base.Show();
                window.Refresh();
            }
            else
                CLog.Log($"需要隐藏的界面 {window.sceneObject.Name}");
            // Albums are separate windows that open and close with the album page.
            if (Tab.Tag == nameof(CollectAlbumUI))
                (Tab.On ? AlbumMessages.PageOpened : AlbumMessages.PageClosed).Send();
        }
    }
}
