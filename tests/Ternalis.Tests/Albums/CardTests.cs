/*
 * Checks the cards and backgrounds that players collect: how packs are drawn, what full bars and
 * complete groups pay, and how the album pages show it. The first half mostly sets counts in the
 * models directly and compares coins or lists. The page tests instead tap through the tab bar,
 * with Tab, TapVisible and TabOf waiting until a control can be reached. Arrive reloads a model
 * under an open page, after which items must be fetched from the model again.
 */
using Brevonet;
using Diorama;
using Diorama.Tools;
using Diorama.Ui;
using Ternalis.Tests.Match;
using Ternalis.Tests.Windows;
using Ternalis.UI.MainMenu;
using Ternalis.UI.MineGameMain;
using Testing;

namespace Ternalis.Tests.Albums;

public class CardTests
{
    /// <summary>
    /// Settings of group 0, the group whose cards and rewards the tests below use.
    /// </summary>
    private static CardConfig Row => Cards.cardDic[0];

    [Fact]
    public void Packs_draw_by_weight_or_hold_everything()
    {
        using var session = Headless.Start();
        CardRewardConfig[] table =
        [
            new() { Id = 1, Group = 1, Type = 1, Factor = 5 }, new() { Id = 2, Group = 1, Type = 1, Factor = 0 }, new() { Id = 3, Group = 1, Type = 1, Factor = 15 },
            new() { Id = 4, Group = 2, Type = 2 }, new() { Id = 5, Group = 2, Type = 2 },
        ];
        var packs = new CardPacks(table);

        // Weights 5, 0 and 15 give card 1 a quarter of the draws, about 100 of 400. The range of
        // 60 to 140 is more than four standard deviations wide on either side, so chance hardly
        // ever breaks it.
        var drawn = Enumerable.Range(0, 400).Select(_ => packs.Open(1).Single().Id).ToLookup(id => id);
        Assert.Empty(drawn[2]);
        Assert.InRange(drawn[1].Count(), 60, 140);
        // Type 2 ignores weights and returns all rows of the group in the order of the table.
        Assert.Equal([4, 5], packs.Open(2).Select(row => row.Id));
    }

    [Fact]
    public void A_pack_with_a_card_that_does_not_exist_leaves_nothing_of_itself_behind()
    {
        using var game = Game.AtHome();
        // Needs at least two rows, so that a valid card comes before the one that fails.
        var pack = ConfigMgr.Instance.dicCardReward.Values.GroupBy(row => row.Group).First(group => group.Count() > 1);
        // Type 2 gives all cards of a pack. The last one belongs to a page that doesn't exist.
        (pack.First().Type, pack.Last().SystemID) = (2, 99);

        Assert.ThrowsAny<Exception>(() => Cards.AddRewardByGroup(pack.Key));

        // The valid cards before the failure must not stay in the lists either, as these tell what
        // the last reward contained.
        Assert.Equal((0, 0), (Cards.lastRewardItemList.Count, Cards.lastAddNumList.Count));
    }

    [Fact]
    public void A_card_pays_for_each_full_bar_and_a_complete_group_once()
    {
        using var game = Game.AtHome(12);
        var card = Cards.GetCardItemByPos(0, 0);
        // A reward is a pair of kind and amount. The next line makes sure that it is coins,
        // otherwise the comparisons of the balance would prove nothing.
        var prize = Activities.GetRewardConfig(Row.RewardList[0]).ActivityReward[0].datas;
        Assert.Equal((int)PropType.Coin, prize[0]);
        var coins = Game.Player.Coins;

        // Two full bars and one card over. Three claims follow, of which the third must pay
        // nothing.
        card.num = Row.NumList[0] * 2 + 1;
        for (var i = 0; i < 3; i++)
            Cards.GetCardItemReward(card);
        Assert.Equal(coins + prize[1] * 2, Game.Player.Coins);

        // Only one card of the group has been collected so far, so this claim must leave the coins
        // alone.
        var group = Cards.GetSystemBySystemID(0);
        Cards.GetCardSystemReward(group);
        Assert.Equal(coins + prize[1] * 2, Game.Player.Coins);
        // Now the player has at least one of each card, which completes the group. Of the two
        // claims below only the first may pay.
        group.cardList.ForEach(card => card.num++);
        Assert.True(Cards.IsDataHasReward());
        Cards.GetCardSystemReward(group);
        Cards.GetCardSystemReward(group);
        Assert.Equal(coins + prize[1] * 2 + Activities.GetRewardConfig(Row.FullReward).ActivityReward[0].datas[1], Game.Player.Coins);
    }

    [Fact]
    public void The_tab_of_the_albums_tells_how_many_rewards_wait()
    {
        using var game = Game.AtHome(12);
        // The tab must have finished loading before a missing dot means anything.
        Game.Until(() => Game.Window<TagUI>()?.Await().IsCompleted == true);
        Assert.False(Screen.Shows<TagUI>("AlbumRedDot"));

        // Two rewards in all: the complete group 0 and one full bar in group 1.
        Cards.GetSystemBySystemID(0).cardList.ForEach(static card => card.num = 1);
        Cards.GetCardItemByPos(1, 0).num = Cards.cardDic[1].NumList[0];
        // The counts were set directly in the model. The badge is read after the settings have
        // covered the home page and closed again.
        Screen.Open<SettingUI>();
        Screen.Tap<SettingUI>("closeSetting_Btn");
        Assert.Equal((true, "2"), (Screen.Shows<TagUI>("AlbumRedDot"), Screen.Text<TagUI>("AlbumRedNum")));
    }

    [Fact]
    public void Packs_in_a_reward_give_their_cards_and_the_window_shows_these()
    {
        using var game = Game.AtHome(12);
        var gifts = new List<BaseConfig.ListArrayInt> { new() { datas = [ActivityModel.CardPack, 1] }, new() { datas = [(int)PropType.Coin, 5] } };
        Activities.AddReward(gifts);
        // Single also checks that the pack gave exactly one entry. The player had none of this
        // card, so the count added equals the count owned.
        var (card, count) = (Cards.lastRewardItemList.Single(), Cards.lastAddNumList.Single());
        Assert.Equal(count, card.num);

        Windows.Screen.Open(CommonRewardUI.Open(gifts));
        var places = Windows.Screen.Get<CommonRewardUI, UiNode>("BG_1").Children.OfType<UiNode>().ToList();
        // The places follow the order of the gifts: first the card, then the coins.
        Assert.Equal([false, true], places.Select(place => place.Named<UiNode>("LevelIcon")!.Active));

        // Again, as after a video.
        Cards.AddRewardByPreview();
        Assert.Equal(count * 2, card.num);
    }

    [Fact]
    public void The_albums_follow_their_toggles_and_come_back_with_the_page()
    {
        using var game = Game.AtHome(12);
        Tab("CollectAlbumUI");
        Windows.Screen.WaitFor<CardAlbumUI>();

        Windows.Screen.Tap<CollectAlbumUI>("ToggleBg");
        Windows.Screen.WaitFor<BgAlbumUI>();
        // The two albums replace each other, so choosing one must close the other.
        Assert.Null(Game.Window<CardAlbumUI>());

        // The tab bar stays above the pages.
        Windows.Screen.Tap<TagUI>("BtnHome");
        Assert.Null(Game.Window<BgAlbumUI>());
        Tab("CollectAlbumUI");
        // The page must come back with the album chosen last, not with the cards it showed at
        // first.
        Windows.Screen.WaitFor<BgAlbumUI>();

        // The player goes home while the page is still sliding in.
        Windows.Screen.Tap<TagUI>("BtnHome");
        Pilot.Tap(TabOf("CollectAlbumUI"));
        // Short enough to stop in the middle of the slide. Going home then must not leave an album
        // behind when the page has settled.
        App.Advance(0.05);
        HomeMessages.ChoosePage.Send("");
        App.Advance(2);
        Assert.Equal((null, null), (Game.Window<BgAlbumUI>(), Game.Window<CardAlbumUI>()));
        // Reaches the button only if nothing of the page still lies over the home screen.
        Windows.Screen.Tap<MainMenuUI>("BtnSetting");
    }

    [Fact]
    public void Open_albums_go_on_with_the_progress_of_another_computer()
    {
        using var game = Game.AtHome(12);
        Game.WatchVideos();
        Cards.GetCardItemByPos(0, 0).num = Row.NumList[0];
        Tab("CollectAlbumUI");
        Windows.Screen.WaitFor<CardAlbumUI>();
        // The page stays open while its data is replaced. The claim below must count on the card
        // now in the model, which is therefore looked up again.
        Arrive(Cards);
        TapVisible<CardAlbumUI>("BtnReward");
        Assert.Equal(1, Cards.GetCardItemByPos(0, 0).rewardNum);
        Windows.Screen.Tap<CommonRewardUI>("collectBtn");

        var backgrounds = Models.Get<BgModel>();
        var place = backgrounds.BgList.FindIndex(item => item.bgGetType == BgGetType.AD);
        Windows.Screen.Tap<CollectAlbumUI>("ToggleBg");
        // Turns to the background by its index in the list, so that its video button comes into
        // view.
        Windows.Screen.Get<BgAlbumUI, UiNode>("TopPanel").Get<FlipPanel>()!.OnButtonClick(place);
        Arrive(backgrounds);
        TapVisible<BgAlbumUI>("BtnAD");
        Assert.Equal(1, backgrounds.BgList[place].ADCount);
    }

    [Fact]
    public void Without_backgrounds_their_album_opens_empty()
    {
        using var game = Game.AtHome(12);
        Models.Get<BgModel>().BgList = [];

        Assert.Empty(Screen.Open<BgAlbumUI>().Get<ScrollBox>("TopPanel").Content.Children);
    }

    [Fact]
    public void Three_videos_uncover_a_background()
    {
        using var game = Game.AtHome(12);
        var backgrounds = Models.Get<BgModel>();
        var background = backgrounds.BgList.First(item => item.bgGetType == BgGetType.AD);

        // One of three videos uncovers a third of the tiles and leaves the background locked.
        // Uncovered tiles are ones in mapList, so the sum counts them.
        backgrounds.CountVideo(background, 3);
        Assert.Equal((false, background.mapList.Count / 3), (background.unlock, background.mapList.Sum()));
        // One video more than needed must change nothing.
        for (var i = 0; i < 3; i++)
            backgrounds.CountVideo(background, 3);
        Assert.Equal((true, background.mapList.Count), (background.unlock, background.mapList.Sum()));
    }

    [Fact]
    public void In_a_row_that_matches_a_background_toys_are_smaller()
    {
        using var game = Game.AtHome(13);
        var backgrounds = Models.Get<BgModel>();
        // Picks a background that has a panel of its own, since 0 from GetPanelId means none and
        // the toys would not be tested against one.
        backgrounds.ID = backgrounds.BgList.First(item => backgrounds.GetPanelId(item.id) != 0).id;
        Game.Control.StartGame();
        Game.Until(() => Game.IsInLevel);
        App.Advance(4);

        var toy = Board.Top();
        // Measured before the move, because the expected size is 0.4 of the toy's own scale on the
        // board.
        var size = toy.Node.LocalScale.X;
        Board.Slots.MoveItemToSlot(toy);
        App.Advance(1);

        Assert.Equal(0.4f * size, toy.Node.LocalScale.X, tolerance: 0.01f);
    }

    /// <summary>
    /// Stands for progress from another computer: saves the model, loads it again and announces the
    /// change. Items taken from the model before may no longer belong to it.
    /// </summary>
    private static void Arrive(DataManagerBase model)
    {
        model.OnSave();
        model.UpdataData(fromServer: false);
        PlayerMessages.Replaced.Send();
    }

    /// <summary>
    /// Several buttons can share a name, for example one per card. WhyNotTappable returns null for
    /// a button without any hindrance, and the first such button is taken.
    /// </summary>
    private static void TapVisible<T>(string name) where T : BaseUI
    {
        App.Advance(1);
        Pilot.Tap(Windows.Screen.WaitFor<T>().sceneObject.All<Button>().First(button => button.Name == name && Pilot.WhyNotTappable(button) is null));
        App.Advance(1);
    }

    /// <summary>
    /// Waits until the tab can be tapped, as a window or a movement may still block it, and then
    /// lets the page slide in.
    /// </summary>
    private static void Tab(string page)
    {
        Game.Until(() => Pilot.WhyNotTappable(TabOf(page)) is null, 5);
        Pilot.Tap(TabOf(page));
        App.Advance(1);
    }

    private static Toggle TabOf(string page) => Windows.Screen.WaitFor<TagUI>().sceneObject.All<Toggle>().First(tab => tab.Tag == page);
}
