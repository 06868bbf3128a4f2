using Brevonet;
using Brevonet.Console;
using Diorama;
using Diorama.Motion;
using Diorama.Ui;

namespace Ternalis.UI.MainMenu;

/// <summary>What a tab of the bar shows: home itself, unless a subclass says otherwise.</summary>
internal class TabPage(Toggle tab)
{
    public Toggle Tab => tab;

    public bool IsHome => GetType() == typeof(TabPage);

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

    /// <summary>The tab has been chosen. Windows out of packages would lie above its page.</summary>
    public virtual void Show() => UITool.ChangeToCanvas();

    /// <summary>Another tab has been chosen.</summary>
    public virtual void Leave() { }

    /// <summary>Ends when the page can be seen.</summary>
    public virtual Task Await() => Task.CompletedTask;

    /// <summary>Comes from a package, and closes when it is left.</summary>
    private sealed class GuildPage(Toggle tab) : TabPage(tab)
    {
        public override void Show()
        {
            NLogger.Log($"OnCtrValueChange {Tab.Tag}");
            FGuildHallUI.Open();
        }

        public override void Leave() => FUIManager.Instance.CloseAll();

        public override Task Await() => Wait.Until(static () => FUIManager.Instance.Get<FGuildHallUI>() is not { IsLoaded: false }, time: TimeKind.Always);
    }

    /// <summary>Is opened once, and then waits beside the screen.</summary>
    private sealed class WindowPage(Toggle tab, MultiWindows bar) : TabPage(tab)
    {
        private BaseUI? Window => Windows.GetUI(Tab.Tag);

        public override void Show()
        {
            base.Show();
            if ((Window ?? Windows.Open(bar.uiNameSpace, Tab.Tag)) is { } window)
                Place(window).Watch(Tab.Tag);
        }

        public override void Leave()
        {
            if (Window is { } window)
                Place(window).Watch(Tab.Tag);
        }

        public override Task Await() => Window?.Await() ?? Task.CompletedTask;

        /// <summary>The player may have gone on to another tab before the window was there.</summary>
        private async Task Place(BaseUI window)
        {
            await window.Await();
            if (!Tab.On && !bar.IsAtHome)
                await bar.AwaitNext();
            if (window.IsClosing)
                return;
            window.sceneObject.LocalPosition = new(Tab.On ? 0 : -View.UiSize.X, 0, 0);
            if (Tab.On)
                window.Refresh();
            else
                CLog.Log($"需要隐藏的界面 {window.sceneObject.Name}");
            // The albums are separate windows, which open and close with the album's page.
            if (Tab.Tag == nameof(CollectAlbumUI))
                (Tab.On ? AlbumMessages.PageOpened : AlbumMessages.PageClosed).Send();
        }
    }
}
