/*
 * Holds the guild views in one window, where the ViewCtrl state decides which of them is visible.
 * A click on a tab runs through Choose and SelectTab, which set the page; the Changed event then
 * refreshes it. Guild messages refresh only the visible page, and a change of membership rebuilds
 * the tabs in RefreshView. The views are created in InitData and shared by all later calls.
 */
using Brevonet;
using Brevonet.Console;
using Diorama.Motion;
using Diorama.Ui;

namespace Ternalis.UI.MainMenu;

/// <summary>The guild page of the tab bar. It shows the data in <see cref="GuildModel"/> without waiting for the server.</summary>
public sealed class FGuildHallUI : GuildPageUI
{
    private const int TabWidth = 326;
    private const float TabTime = 0.18f;

    private StateSet _view = null!;
    private StateSet _hadJoin = null!;
    private RowList _tabs = null!;
    private List<GuildTabInfo> _pages = [];
    private GuildListView _guilds = null!;
    private GuildJoinView _members = null!;
    private GuildChatView _requests = null!;

    public FGuildHallUI() => (pkgName, resName) = ("Guild", "GuildHallUI");

    /// <summary>
    /// The page that the back button leads to, and on which that button is hidden.
    /// </summary>
    private static string FirstPage => Guilds.HaveGuild() ? "GuildJoinView" : "GuildListView";

    /// <param name="page">The page of one of the player's tabs; null: the members or the list of guilds.</param>
    public static void Open(string? page = null)
    {
        if (page is null)
            FUIManager.Instance.Show<FGuildHallUI>();
        else
            FUIManager.Instance.Show<FGuildHallUI>(page);
    }

    /// <summary>Opens the guild tab from anywhere at home.</summary>
    public static void GoTo(string? page = null)
    {
        // Brings up the guild tab first. If a page is given, Open then passes its name on to
        // OnShow.
        HomeMessages.ChoosePage.Send(nameof(FGuildHallUI));
        if (page is not null)
            Open(page);
    }

    protected override void BindFrame()
    {
        (_view, _hadJoin, _tabs) = (sceneObject.State("ViewCtrl")!, sceneObject.State("hadJoin")!, Get<RowList>("tb_menu"));
        base.BindFrame();
    }

    protected override void InitData()
    {
        base.InitData();
        _guilds = new GuildListView(this);
        _members = new GuildJoinView(this);
        _requests = new GuildChatView(this);
        var founding = new GuildCreateView(this);
        // The price of founding and the pay for helps both depend on the purse, so both views
        // follow each change of coins.
        Listen(PurseMessages.CoinsChanged, () =>
        {
            founding.ShowCoins();
            _requests.ShowPay();
        });
        Listen(PlayerMessages.Replaced, founding.ShowCoins);
        _tabs.AddItemRender(ShowTab);
        // The rows are in the order of _pages, so a row's index finds its page.
        _tabs.RowClicked += (index, _) => Choose(_pages[index].ctrName);
        // Runs on each change of page, so a search ends when the player moves on.
        _view.Changed += _ =>
        {
            _guilds.EndSearch();
            ShowPage();
        };
        Get<Button>("BtnBack").AddClick(() => Choose(FirstPage));
        Listen(GuildMessages.MembershipChanged, RefreshView);
        Listen(GuildMessages.RequestsChanged, ShowPage); // the members' page shows how many lives are waiting
        Listen(GuildMessages.NumbersChanged, RefreshNumbers);
        // A lost request for the list is only reported while there are no guilds to show.
        // Otherwise the list already loaded stays in view.
        Listen(FrameMessages.RequestLost, static request =>
        {
            if (Guilds.GetGuildLists().Count == 0 && request.Address?.Contains(GuildConsts.guildList) == true)
                Toast.Instance.Refuse("Guild.NoAnswer");
        });
        Listen(FrameMessages.WindowClosed, _members.Refresh); // in the settings the language may have changed
        NLogger.Log("RankControl.I.GetSelfNickName()***");
    }

    // Takes the name of a page as its argument.
    protected override void OnShow(object?[] args)
    {
        GuildNetControl.I.GuildListRequest();
        GuildNetControl.I.UserGuildRequest();
        RefreshView();
        // _pages must be current here, so RefreshView runs first. A name that isn't among the
        // player's tabs is ignored, and the first page stays.
        if (args is [string page, ..] && _pages.Exists(tab => tab.ctrName == page))
            Choose(page);
    }

    protected override void UnregisterEvents()
    {
        // _requests only exists after InitData, so a window that never loaded has nothing to end.
        if (IsLoaded)
            _requests.End();
    }

    private void RefreshView()
    {
        _pages = Guilds.GetMenuTabs();
        _tabs.Count = _pages.Count;
        _hadJoin.Page = Guilds.HaveGuild() ? "Join" : "noJoin";
        // A member starts on the second tab, a player without a guild on the first.
        SelectTab(Guilds.HaveGuild() ? 1 : 0, FirstPage);
        // Called directly, so that the content is refreshed even if the page's name stays the
        // same.
        ShowPage();
    }

    private void SelectTab(int tab, string page)
    {
        _tabs.Selected = tab;
        // Tab 0 puts the plate at x = 10, tab 1 at 10 + 326 = 336.
        Get<UiNode>("Plate").MoveSpot(new(10 + tab * TabWidth, 3), TabTime).With(Ease.OutCubic);
        // Set last, because it triggers the refresh, which should find the new tab selected.
        _view.Page = page;
    }

    private void Choose(string page)
    {
        NLogger.Log(page);
        SelectTab(_pages.FindIndex(tab => tab.ctrName == page), page);
    }

    private void ShowTab(int index, UiNode row)
    {
        UILangText.Of(row.Named<Label>("Word")!).Show(_pages[index].tabName);
        UILangText.Of(row.Named<Label>("ChosenWord")!).Show(_pages[index].tabName);
        row.State("Chosen")!.Page = index == _tabs.Selected ? "yes" : "no";
    }

    private void ShowPage()
    {
        Get<Button>("BtnBack").Active = _view.Page != FirstPage;
        RefreshNumbers();
        RefreshRequests();
    }

    /// <summary>
    /// Kept apart from RefreshNumbers, so that a mere change of numbers doesn't rebuild the list of
    /// requests.
    /// </summary>
    private void RefreshRequests()
    {
        if (_view.Page == "GuildChatView")
            _requests.Refresh();
    }

    /// <summary>
    /// Pages without a case here, such as the requests, don't react to new numbers.
    /// </summary>
    private void RefreshNumbers()
    {
        switch (_view.Page)
        {
            case "GuildListView":
                _guilds.Refresh();
                break;
            case "GuildSerarchView":
                _guilds.ShowSearchResult();
                break;
            case "GuildJoinView":
                _members.Refresh();
                break;
        }
    }
}
