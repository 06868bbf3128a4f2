/*
 * Operates the guild windows by tapping, as a player would, and checks both what they show and
 * what happens to coins, lives and membership. OpenHall leads from home to the guild hall, and Tap
 * and TapNode press elements after making sure that they can be reached. The hall has several
 * pages in one window; Page names the visible one. Some tests put gifts directly into Guilds
 * instead of waiting for friends. The windows change with time and answers, so the tests advance
 * the game between an action and its check.
 */
using Brevonet;
using Diorama;
using Diorama.Tools;
using Diorama.Ui;
using Ternalis.UI.MainMenu;
using Ternalis.UI.MineGameMain;

namespace Ternalis.Desktop.Tests;

public class GuildWindowTests
{
    private static GameModel Player => Models.Get<GameModel>();

    private static UIModule Windows => GameFrameEntry.GetModule<UIModule>();

    /// <summary>
    /// Null when the hall is closed, despite the operator. Tests that expect it to be closed ask
    /// FUIManager themselves.
    /// </summary>
    private static FGuildHallUI Hall => FUIManager.Instance.Get<FGuildHallUI>()!;

    [Fact]
    public void The_guild_is_found_joined_and_helped_by_tapping()
    {
        using var game = new LoginGame();
        OpenHall(game);
        Assert.Equal(("GuildListView", 30), (Page, Hall.Get<RowList>("list_guild").Count));

        GuildNetControl.I.ShowGuildDetail(GuildGame.Welcoming.id);
        Tap(FUIManager.Instance.Get<FGuildIDetailsUI>()!, "btn_join");
        game.Wait(Guilds.HaveGuild);
        // Joining closes the details and turns the hall to the page for members without another
        // tap.
        Assert.Equal(("GuildJoinView", null), (Page, FUIManager.Instance.Get<FGuildIDetailsUI>()));

        TapNode(Hall.Get<RowList>("tb_menu").Row(0)!);
        Tap(Hall, "btn_requestHP");
        Assert.Contains(Guilds.GetGuildRecord(), static request => request.isMine);
        // A second request can't be sent by tapping again.
        Assert.False(Hall.Get<Button>("btn_requestHP").Touchable);

        var coins = Player.Coins;
        Help();
        Assert.Equal(coins + 3, Player.Coins);

        // While the server is slow or silent, the player sees a waiting sign, but not forever.
        foreach (var (line, pay) in new[] { (Line.Slow, 3), (Line.Silent, 0) })
        {
            (game.Line, coins) = (line, Player.Coins);
            Help();
            // The sign must appear while the answer is pending. Ten seconds later it is gone in
            // both cases, but only the slow line has delivered the 3 coins.
            Assert.NotNull(Windows.GetUI<LodingUI>());
            App.Advance(10);
            Assert.Equal((null, coins + pay), (Windows.GetUI<LodingUI>(), Player.Coins));
        }
        game.Line = Line.Good;

        TapNode(Windows.GetUI<TagUI>()!.Get("BtnHome"));
        Assert.Null(FUIManager.Instance.Get<FGuildHallUI>());
    }

    /// <param name="tab">The list of guilds or the search.</param>
    [Theory]
    [InlineData(0)]
    [InlineData(2)]
    public void A_search_also_finds_a_guild_founded_since_the_hall_was_opened(int tab)
    {
        using var game = new LoginGame();
        OpenHall(game);
        TapNode(Hall.Get<RowList>("tb_menu").Row(tab)!);
        var guild = GuildGame.Welcoming;
        // Removing the guild from the game's own list makes it unknown here, as if it had just
        // been founded, so only the server can supply it.
        Guilds.GetGuildLists().Remove(guild.id);

        // Lower case, to show that the search ignores capitals.
        Hall.Get<TextField>("txt_serachName").Text = guild.name.ToLowerInvariant();
        Tap(Hall, "btn_serach");

        var list = Hall.Get<RowList>("list_guild");
        Assert.Equal((1, guild.name), (list.Count, list.Row(0)?.Named<Label>("txt_name")!.Text));
    }

    [Fact]
    public void The_form_founds_a_guild_once_it_can_be_named_and_paid()
    {
        using var game = new LoginGame();
        OpenHall(game);
        TapNode(Hall.Get<RowList>("tb_menu").Row(1)!);
        var (name, level) = (Hall.Get<TextField>("input_team"), Hall.Get<TextField>("LevelInput"));

        // The field keeps the first seven digits, ignores a letter and so keeps its former text,
        // and replaces an empty entry by 1.
        foreach (var (typed, kept) in new[] { ("12345678", "1234567"), ("x", "1234567"), ("", "1") })
        {
            level.Text = typed;
            Assert.Equal(kept, level.Text);
        }
        // The level is 1 here and can't go lower, so left changes nothing and right makes it 2.
        Tap(Hall, "btn_left");
        Tap(Hall, "btn_right");
        Assert.Equal("2", level.Text);
        // A key still works after the mouse has held the button, also if it was released beside it.
        var right = Hall.Get<Button>("btn_right");
        // The first place is on the button, the second outside it. Holding the mouse and the click
        // that follows bring the level from 2 to 6 over both rounds; a click swallowed after the
        // release would leave it lower.
        foreach (var place in new[] { right.Rect.Center, -right.Size })
        {
            Pilot.Press(right.ToScreen(right.Rect.Center));
            App.Advance(0.45);
            Pilot.MoveTo(right.ToScreen(place));
            Pilot.Release();
            App.Advance(0.1);
            right.Click();
        }
        Assert.Equal("6", level.Text);

        // One coin too few with a valid name, then enough coins without a name. Neither may found
        // a guild or cost anything.
        Player.Coins = 199;
        name.Text = "Starlight";
        Tap(Hall, "costBtn");
        Player.Coins = 200;
        name.Text = "";
        Tap(Hall, "costBtn");
        Assert.Equal((false, 200), (Guilds.HaveGuild(), Player.Coins));

        name.Text = "Starlight";
        Tap(Hall, "costBtn");
        game.Wait(Guilds.HaveGuild);
        Assert.Equal((0, "GuildJoinView", "Starlight"), (Player.Coins, Page, Hall.Get<Label>("userGuildName").Text));
    }

    [Fact]
    public void The_star_race_pays_once()
    {
        // A Monday, when the prize of the past race can be collected.
        using var game = new LoginGame(new DateTimeOffset(new DateTime(2026, 6, 8, 12, 0, 0, DateTimeKind.Local)));
        OpenHall(game);
        game.Join(GuildGame.Welcoming.id);
        // A waiting gift of lives must not keep the marks alight once the prize has been taken.
        Guilds.GetGuildReward().Add("gift", new GuildRewardInfo());
        App.Advance(1);
        Assert.Equal((true, true), PrizeMarks());
        Tap(Hall, "btn_season");
        var (race, coins) = (FUIManager.Instance.Get<FGuildBattleUI>()!, Player.Coins);
        // Places count from 1, while FindIndex counts from 0.
        var place = Guilds.GetGuildRank().FindIndex(static member => member.isMine) + 1;
        // The page names mean that the prize can be collected and, below, that it has been
        // collected.
        Assert.Equal("可领奖", race.sceneObject.State("battleType")!.Page);

        Tap(race, "btn_receive");
        Assert.Equal((coins + Guilds.GetRankReward(place)!.reward_coin, "已领奖"), (Player.Coins, race.sceneObject.State("battleType")!.Page));
        Assert.Equal((false, false), PrizeMarks());
        game.Restart();
        Assert.True(Guilds.curWeekHaveReward);

        static (bool InHall, bool OnTab) PrizeMarks() => (Hall.Get<UiNode>("Prize").Active, Windows.GetUI<TagUI>()!.Get("RacePrize").Active);
    }

    [Fact]
    public void A_window_that_was_open_at_the_end_of_the_star_race_pays_the_prize()
    {
        // One minute before Monday. The 80 seconds below lead past midnight while the window stays
        // open, and the button has to become usable without opening it again.
        using var game = new LoginGame(new DateTimeOffset(new DateTime(2026, 6, 7, 23, 59, 0, DateTimeKind.Local)));
        OpenHall(game);
        game.Join(GuildGame.Welcoming.id);
        Tap(Hall, "btn_season");
        var receive = FUIManager.Instance.Get<FGuildBattleUI>()!.Get<Button>("btn_receive");
        Assert.False(receive.Interactable);
        App.Advance(80);
        Assert.True(receive.Interactable);
    }

    // The player always has an alternative to waiting for lives.
    [Fact]
    public void Without_lives_a_gift_of_friends_leads_on()
    {
        using var game = new LoginGame();
        LoginGame.GoHome();
        Player.HpValue = 0;
        Guilds.GetGuildReward().Add("gift", new GuildRewardInfo());
        var window = GetHPUI.Open();
        App.Advance(1);
        // With no lives left, the window offers a video and points to the gifts of friends.
        Assert.Equal(("none", "yes", "gifts"), (window.sceneObject.State("Lives")!.Page, window.sceneObject.State("Video")!.Page, window.sceneObject.State("Friends")!.Page));

        TapNode(window.Get("RequestBtn"));
        Take();
        Assert.Equal((1, 0), (Player.HpValue, Guilds.GetWaitingGifts().Count));

        // Another one arrives while the list is open.
        Guilds.GetGuildReward().Add("later", new GuildRewardInfo());
        // The gift was put straight into the collection, so the open list has to be told of the
        // change.
        GuildMessages.RequestsChanged.Send();
        Take();
        Assert.Equal((2, 0), (Player.HpValue, Guilds.GetWaitingGifts().Count));

        // Single demands exactly one visible button, so a gift that was taken must also disappear
        // from the list.
        static void Take() => TapNode(Windows.GetUI<HpListUI>()!.Get("Panel").All<Button>().Single(static button => button is { Name: "GetBtn", IsActiveInTree: true }));
    }

    // The player keeps his guild if the new one rejects him.
    [Fact]
    public void Asking_to_join_a_closed_guild_keeps_the_player_in_his_own()
    {
        using var game = new LoginGame();
        OpenHall(game);
        // A high level, so that the required level is not what keeps him out.
        Player.CurLevel = 99;
        var (open, closed) = (Find("true"), Find("false"));
        game.Join(open);

        GuildNetControl.I.ShowGuildDetail(closed);
        Tap(FUIManager.Instance.Get<FGuildIDetailsUI>()!, "btn_join");
        // The question whether to leave his own guild must not even appear, as he couldn't enter
        // the other one.
        Assert.Null(FUIManager.Instance.Get<FAlertUI>());
        Assert.Equal(open, Guilds.GetUserInfo()!.guilId);

        static string Find(string isOpen) => Guilds.GetGuildLists().Values.First(guild => guild.numMember < 45 && guild.ext.Contains($"\"requiredOpen\":{isOpen}")).id;
    }

    /// <param name="changes">The player leaves for another guild.</param>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_member_leaves_his_guild_only_if_he_confirms_it(bool changes)
    {
        using var game = new LoginGame();
        OpenHall(game);
        Player.CurLevel = 99;
        var guilds = Guilds.GetGuildLists().Values.Where(static guild => guild.numMember < 45 && guild.ext.Contains("\"requiredOpen\":true")).Select(static guild => guild.id).Take(2).ToList();
        game.Join(guilds[0]);

        // First he declines and stays, then he agrees. Afterwards he is in the other guild or, if
        // he only leaves, in none.
        foreach (var (answer, expected) in new[] { ("btn_stay", guilds[0]), ("btn_leave", changes ? guilds[1] : "") })
        {
            // The same button serves both cases: in the details of his own guild it leaves, in
            // those of another it changes over.
            GuildNetControl.I.ShowGuildDetail(guilds[changes ? 1 : 0]);
            Tap(FUIManager.Instance.Get<FGuildIDetailsUI>()!, "btn_join");
            Tap(FUIManager.Instance.Get<FAlertUI>()!, answer);
            App.Advance(2);
            Assert.Equal(expected, Guilds.GetUserInfo()?.guilId ?? "");
        }
    }

    [Fact]
    public void Lives_from_friends_are_taken_one_by_one_until_all_are_there()
    {
        using var game = new LoginGame();
        LoginGame.GoHome();
        // One life is missing, but two gifts wait. The first tap fills the lives; the second must
        // leave the other gift untouched instead of wasting it.
        Player.HpValue = Player.MAX_HP() - 1;
        Guilds.GetGuildReward().Add("first", new GuildRewardInfo());
        Guilds.GetGuildReward().Add("second", new GuildRewardInfo());
        var window = FUIManager.Instance.Show<FGuildPhysicalUI>();
        App.Advance(1);

        for (var tap = 0; tap < 2; tap++)
        {
            TapNode(window.Get<RowList>("list_reward").Row(0)!.Named<Button>("btn_showDetail")!);
            Assert.Equal((Player.MAX_HP(), 1), (Player.HpValue, Guilds.GetWaitingGifts().Count));
        }

        // The guild hall isn't hidden below it.
        FGuildHallUI.GoTo();
        Assert.Null(FUIManager.Instance.Get<FGuildPhysicalUI>());
    }

    // While one help is being sent, a second one must not be shown and then lost.
    [Fact]
    public void Every_help_that_is_shown_pays()
    {
        using var game = new LoginGame(GuildGame.Wednesday);
        OpenHall(game);
        game.Join(GuildGame.Welcoming.id);
        TapNode(Hall.Get<RowList>("tb_menu").Row(0)!);
        App.Advance(1);
        var (coins, list) = (Player.Coins, Hall.Get<RowList>("list_Chat"));
        game.Line = Line.Slow;

        // The buttons are collected before the first tap, because the list can change after it.
        // Both taps follow within a fraction of a second, while the slow answer to the first is
        // still on its way.
        foreach (var button in list.All<Button>().Where(static button => button is { Name: "btn_help", IsActiveInTree: true, Interactable: true }).Take(2).ToArray())
        {
            Pilot.Tap(button);
            App.Advance(0.15);
        }
        App.Advance(4);

        var helps = Guilds.GetGuildRecord().Count(static request => request.items.Contains(GuildNetControl.I.GetDeviceId()));
        // The second tap must have no effect at all: one request shows his help, and three coins
        // were paid for it.
        Assert.Equal((1, coins + 3), (helps, Player.Coins));
    }

    // Otherwise home would flash between the two.
    [Fact]
    public void The_hall_stays_until_the_next_page_is_visible()
    {
        using var game = new LoginGame(GuildGame.Wednesday);
        OpenHall(game);
        App.Advance(0.6);
        Pilot.Tap(Windows.GetUI<TagUI>()!.sceneObject.All<Toggle>().First(static tab => tab.Tag == nameof(CollectAlbumUI)));
        game.Wait(static () => FUIManager.Instance.Get<FGuildHallUI>() is null);
        // At the moment the hall disappears, the album must already be loaded and have arrived at
        // its place, X = 0.
        Assert.Equal((true, 0), (Windows.GetUI<CollectAlbumUI>()!.Await().IsCompleted, Windows.GetUI<CollectAlbumUI>()!.sceneObject.LocalPosition.X));
    }

    private static string Page => Hall.sceneObject.State("ViewCtrl")!.Page;

    private static void OpenHall(LoginGame game)
    {
        LoginGame.GoHome();
        // The tab bar must be loaded before it can be tapped, and the hall is only useful to the
        // tests once all 30 guilds have arrived.
        game.Wait(static () => Windows.GetUI<TagUI>()?.Await().IsCompleted == true && Guilds.GetGuildLists().Count == 30);
        TapNode(Windows.GetUI<TagUI>()!.sceneObject.All<Toggle>().First(static tab => tab.Tag == nameof(FGuildHallUI)));
        game.Wait(static () => Hall.IsLoaded);
    }

    /// <summary>
    /// Goes through the rows until one has a usable help button and throws if there is none. First
    /// leaves that row in view, so the button can be tapped.
    /// </summary>
    private static void Help()
    {
        var list = Hall.Get<RowList>("list_Chat");
        var index = Enumerable.Range(0, list.Count).First(row => Open(list, row) is not null);
        TapNode(Open(list, index)!);
    }

    private static Button? Open(RowList list, int index)
    {
        // The row is scrolled into view and given a moment before its button is looked up and
        // judged.
        list.ShowRow(index);
        App.Advance(0.1);
        return list.Row(index)!.Named<Button>("btn_help") is { IsActiveInTree: true, Interactable: true } button ? button : null;
    }

    private static void Tap(FBaseUI window, string name)
    {
        // Windows load over several frames, and their elements can be looked up only afterwards.
        App.AdvanceUntil(() => window.IsLoaded, 10);
        TapNode(window.Get<UiNode>(name));
    }

    private static void TapNode(UiNode element)
    {
        App.Advance(0.6);
        // A reason returned here fails the test and is shown in the message, for instance when
        // something covers the element. The pauses around the tap give windows time to finish
        // moving.
        Assert.Null(Pilot.WhyNotTappable(element));
        Pilot.Tap(element);
        App.Advance(0.6);
    }
}
