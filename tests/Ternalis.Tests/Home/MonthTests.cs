/*
 * Plays thirty days in a row and keeps a second set of books beside the game's. Expect enters a
 * reward or a cost from the tables into _owned, _endless or _cards, and Compare checks these
 * against the player. A day consists of three wins, the windows that open after them, the wheel
 * and, during the festival, the exchange; then the game restarts one day later. Rewards have to be
 * entered before the next Compare, or it reports a difference. The count of windows in _met also
 * selects table rows, so a window that is missed or met twice shifts what is expected later.
 */
using System.Globalization;
using Brevonet;
using Diorama;
using Diorama.Tools;
using Diorama.Ui;
using Ternalis.Tests.Match;
using Ternalis.Tests.Windows;
using Ternalis.UI.MainMenu;
using Ternalis.UI.MineGameMain;
using static Brevonet.BaseConfig;

namespace Ternalis.Tests.Home;

/// <summary>A player plays every day. After each step, the test compares what he owns with the sum of all rewards in the tables.</summary>
public sealed class MonthTests
{
    /// <summary>
    /// The run starts on the first of the month, so the number of the day in the loop equals the
    /// day of the month that IsFestival reads.
    /// </summary>
    private const int Days = 30;
    private const int LevelsADay = 3;

    private const int Found = 10; // coins or other finds in a level
    private const int Exchanges = 4; // exchanges that the festival's levels always pay for
    private const double Frame = 0.1; // seconds; long, because nothing has to look smooth

    private static readonly DateTimeOffset Monday = new(2027, 3, 1, 10, 0, 0, TimeSpan.Zero);

    /// <summary>
    /// Windows met so far, by type name. Meet uses the counts as table keys that start at 1, and
    /// the end of the test compares them all.
    /// </summary>
    private readonly Dictionary<string, int> _met = [];
    /// <summary>
    /// Exchanges still to be made, in table order. An offer leaves the queue once it is paid for.
    /// </summary>
    private readonly Queue<ExchangeConfig> _wishes = [];
    /// <summary>
    /// Expected count by prop id, with the coins under their own id. Lives and cards are kept in
    /// _endless and _cards instead.
    /// </summary>
    private Dictionary<int, int> _owned = [];
    private DateTime _endless;
    /// <summary>
    /// The sign-in window that was entered last, so that the same one isn't entered twice.
    /// </summary>
    private SignUI? _signIn;
    private int _signIns;
    private int _wins;
    private int _cards;
    /// <summary>
    /// Boxes of the current coin hunt, set back to zero on Mondays.
    /// </summary>
    private int _coinBoxes;

    private static ConfigMgr Tables => ConfigMgr.Instance;

    private static bool IsFestival => TimeUtil.GameNow.Day is >= 10 and <= 16; // in UTC, the same in all time zones

    [Fact]
    public void A_month_of_play_pays_what_the_tables_say()
    {
        using var game = Game.AtHome(Consts.SignLevel, Game.WatchVideos, Monday);
        Game.Player.SignDay_Lock = 0;
        // The toys of all levels have been announced, so the next call starts again with the first.
        Game.Player.SetNextModelLevel();
        (_owned, _endless) = (Owned(), Game.Player.InfiniteHpEnd);
        // Only offers that cost the festival's prop and use the currency channel qualify, and the
        // first four of them are queued.
        Tables.dicExchange.Values.Where(row => row.CostPropID == GameHelper.FestivalProp && row.ExchangeChannel == (int)ExchangeChannel.Currency).Take(Exchanges).ToList().ForEach(_wishes.Enqueue);
        for (var day = 1; day <= Days; day++)
        {
            // True for days 1, 8, 15, 22 and 29, hence the five wheel chests in the final count.
            var isMonday = day % 7 == 1;
            // The first box of a coin hunt has its own table row.
            _coinBoxes = isMonday ? 0 : _coinBoxes;
            for (var level = 0; level < LevelsADay; level++)
            {
                // Win ends with the tap that leaves the level, so the windows it has earned are
                // waiting at home for MeetAll.
                Win(IsFestival);
                MeetAll();
            }
            SpinWheel(all: isMonday);
            Assert.Equal(IsFestival, Entry("BtnFestival") is not null);
            if (IsFestival)
                Exchange();
            if (day == Days)
                VisitAlbum();
            // Coins reach the label later than the balance, so time passes before the two are
            // compared.
            App.Advance(2, Frame);
            Assert.Equal($"{Game.Player.Coins:N0}", Screen.Text<MainMenuUI>("TxtCoin"));
            game.Restart(TimeSpan.FromDays(1));
            Game.Until(() => Game.Window<MainMenuUI>() is not null);
            // Catches whatever the restart failed to keep, and enters the gift of the new day if
            // its window is already open.
            Compare("the next start");
        }

        // The keys must match as well, so a window of an unlisted kind fails the test. Three wins
        // a day make 90, and 90 / 3 gives the 30 rewards for wins. Windows that Meet taps away
        // inside another one, such as the CommonRewardUI after a coin box, aren't counted.
        Assert.Equal(
            new Dictionary<string, int>
            {
                [nameof(SignUI)] = 30,
                [nameof(StarBoxOpenUI)] = 9,
                [nameof(LevelBoxOpenUI)] = 9,
                [nameof(CoinCollectUI)] = 9,
                [nameof(ModelCollectRewardUI)] = 32,
                [nameof(TurnTableBoxUI)] = 5,
                [nameof(FlipCardUI)] = 9,
                [nameof(GiftOpenUI)] = 10,
                // The reward for every third win.
                [nameof(CommonRewardUI)] = 30,
            },
            _met);
        Assert.Empty(_wishes);
        // The background was chosen on the last day, before the last restart, so this also shows
        // that the choice was saved.
        Assert.Equal(BgGetType.AD, Models.Get<BgModel>().GetCurrentBgItem().bgGetType);
    }

    /// <summary>
    /// Builds a new dictionary at each call, so the copy in _owned can be changed without touching
    /// the player's props.
    /// </summary>
    private static Dictionary<int, int> Owned()
    {
        var owned = Game.Player.OwnedProps.ToDictionary(prop => prop.PropId, prop => prop.Count);
        owned[(int)PropType.Coin] = Game.Player.Coins;
        return owned;
    }

    private void Win(bool isFestival)
    {
        // Read before the level starts, because a win has to leave the number of lives as it was.
        // While unlimited lives run, the player has MAX_HP instead.
        var lives = Game.Player.HpValue;
        Game.Control.StartGame();
        Assert.True(App.AdvanceUntil(() => Game.IsInLevel && Game.Window<LodingUI>() is null, frame: Frame), Pilot.Dump());
        // The finds are set directly instead of being picked up. They stay at zero while the
        // activity is closed, so that nothing is credited to it.
        Game.Control.CoinCollectCount = Activities.IsOpenCoinCollect() ? Found : 0;
        Game.Control.ModelCollectCount = Activities.IsOpenModelCollect() ? Found : 0;
        if (isFestival)
            Expect(GameHelper.FestivalProp, PickFirecrackers());
        Expect((int)PropType.Coin, Game.Player.CurLeveCfg.coin);
        // Otherwise the toys keep falling behind the next windows, which takes half of the test's time.
        Board.Clear();
        Game.Control.OnGameSuccess();
        // The counter is raised first, so wins 3, 6, 9 and so on bring the extra reward.
        if (++_wins % ActivityModel.WinsForReward == 0)
            Expect(Activities.GetRewardConfig(Activities.ContinuousRewardBoxId).ActivityReward);
        // Comes before the tap on GameStarUI, so the rewards have to be paid by the win itself and
        // not by leaving the window.
        Compare("a win");
        Assert.Equal(_endless > TimeUtil.DeviceNow ? Game.Player.MAX_HP() : lives, Game.Player.HpValue);
        Tap<GameStarUI>("BtnStart");
    }

    private static int PickFirecrackers()
    {
        // The board fills over several frames. Counting earlier could miss some of the
        // firecrackers.
        Game.Until(() => ThribleAssetLoad.Instance is { IsComplete: true });
        var firecrackers = Board.Items.Where(item => item.myName == Consts.Spring_Activity_Model_Name).ToList();
        Assert.InRange(firecrackers.Count, 3, 5);
        firecrackers.ForEach(item => Board.Slots.MoveItemToSlot(item));
        App.Advance(2, Frame);
        Assert.Equal($"{firecrackers.Count}", Screen.Text<GamePlayUI>("TxtFirecrackers"));
        return firecrackers.Count;
    }

    // Handles all windows that open by themselves at home.
    private void MeetAll()
    {
        // Ends after 16 quiet rounds of 0.3 seconds, about 4.8 seconds, since one window may open
        // only some time after another has gone. A window sets the count back, and the loop then
        // raises it to 1, so 15 more quiet rounds follow. GameStarUI is left out because Win
        // closes it itself.
        for (var quiet = 0; quiet < 16; quiet++)
        {
            App.Advance(0.3, Frame);
            if (GameFrameEntry.GetModule<UIModule>().UIList.Values.FirstOrDefault(window => window.UINode is (EUINode.UIPopup or EUINode.UITip) && window is not GameStarUI) is not { } window)
                continue;
            quiet = 0;
            var name = window.GetType().Name;
            // Counted before Meet is called, which needs the first window of a kind to be number
            // 1.
            _met[name] = _met.GetValueOrDefault(name) + 1;
            Game.Until(() => window.Await().IsCompleted);
            Meet(window);
            Compare(name);
            Assert.True(App.AdvanceUntil(() => window.IsDisposed, frame: Frame), name);
        }
    }

    private void Meet(BaseUI window)
    {
        // Windows with a gift of their own enter it and are closed by their button. The default
        // case enters nothing: the reward for every third win is already in the books, and any
        // other gain would show in the Compare that follows.
        switch (window)
        {
            case SignUI:
                NoteSignIn();
                Tap<SignUI>("CloseDayBtn");
                break;
            case StarBoxOpenUI:
                // Once the table's rows are used up, the last one repeats: with n rows, box n + 1
                // pays row n again. The level boxes below have no such limit and need a row for
                // every box.
                Expect(Tables.dicStarBox[Math.Min(_met[nameof(StarBoxOpenUI)], Tables.dicStarBox.Count)].Gift);
                Tap<StarBoxOpenUI>("BtnClose");
                break;
            case LevelBoxOpenUI:
                Expect(Tables.dicLevelBox[_met[nameof(LevelBoxOpenUI)]].Gift);
                Tap<LevelBoxOpenUI>("BtnClose");
                break;
            case TurnTableBoxUI:
                TakeChest(window);
                break;
            case CoinCollectUI:
                // The first box since Monday pays row 1, the later ones row 2.
                Expect(Tables.dicCoinCollect[_coinBoxes++ == 0 ? 1 : 2].Gift);
                Tap<CoinCollectUI>("BtnContinue");
                Tap<CommonRewardUI>("collectBtn");
                Tap<CoinCollectUI>("BtnClose");
                break;
            case ModelCollectRewardUI:
                Expect([Activities.ModelCollectConfig.Gift[Activities.ModelCollectTargetCountIndex]]);
                Tap<ModelCollectRewardUI>("BtnClose");
                break;
            case FlipCardUI:
                TakeCard(window);
                break;
            default:
                App.Advance(0.5);
                window.CloseSelf();
                break;
        }
    }

    // The daily gift is given when its window opens, which can happen while another one closes.
    private void NoteSignIn()
    {
        // Both Meet and Compare call this, so whichever sees the window first enters the gift and
        // the other one returns here.
        if (Game.Window<SignUI>() is not { } window || window == _signIn)
            return;
        _signIn = window;
        // The seven rows repeat: gifts 1 to 7 use rows 1 to 7, and gift 8 uses row 1 again.
        var gift = Tables.dicSignConfig[_signIns++ % 7 + 1];
        var (prop, count) = (int.Parse(gift.AwardID, CultureInfo.InvariantCulture), int.Parse(gift.Count, CultureInfo.InvariantCulture));
        // Unlimited lives are multiplied by 60 because Expect takes minutes.
        Expect(prop, prop == (int)PropType.HP ? count * 60 : count);
    }

    // The first card is free and holds one of the prizes.
    private void TakeCard(BaseUI window)
    {
        var prizes = Activities.GetFlipRewardConfig().ActivityReward;
        Button? Card() => window.sceneObject.All<Button>().FirstOrDefault(button => button.Name == "ClickBtn" && Pilot.WhyNotTappable(button) is null);
        App.AdvanceUntil(() => Card() is not null, frame: Frame);
        // Noted before the tap, because a pack of cards can only be recognised by the album having
        // grown.
        var album = Game.AlbumCards;
        Pilot.Tap(Card()!);
        App.Advance(2, Frame);
        var owned = Owned();
        // The card is random, so the prize is found by what changed. If the books say 3 of a prop
        // and the player has 5, the prize with that id and count 2 fits. Single fails when no
        // prize or more than one fits.
        Expect([prizes.Single(prize => prize.datas[0] == ActivityModel.CardPack
            ? Game.AlbumCards > album
            : owned.GetValueOrDefault(prize.datas[0]) == _owned.GetValueOrDefault(prize.datas[0]) + prize.datas[1])]);
        Tap<FlipCardUI>("BtnClose");
    }

    // The first spin of a day is free. The others cost a video each and fill the chest.
    private void SpinWheel(bool all)
    {
        TapEntry("BtnTurnTable");
        Game.Until(() => FUIManager.Instance.Get<FTurntableUI>() is { IsLoaded: true });
        var wheel = FUIManager.Instance.Get<FTurntableUI>()!;
        // No tap comes before this, because the free spin starts with the opening of the wheel.
        NoteAward(spins: 1);
        for (var spins = 2; all && spins <= Tables.settingConfig.OpenBoxNeeded; spins++)
        {
            TapWhenReady(wheel.sceneObject.Named<Button>("btnVideo")!);
            NoteAward(spins);
        }
        if (all)
        {
            // The last spin fills the chest and its window opens. MeetAll then finds it and passes
            // it to TakeChest.
            Screen.WaitFor<TurnTableBoxUI>();
            MeetAll();
        }
        else
        {
            wheel.CloseUI();
        }
        App.Advance(1, Frame);
    }

    private void NoteAward(int spins)
    {
        Game.Until(() => Models.Get<TurntableModel>().TodayLuckDrawNumber == spins, 3);
        // The key is a position in the table's order, not a row id. Single requires that just one
        // award was drawn.
        var award = Tables.dicTurntableAward.Values.ElementAt(Models.Get<TurntableModel>().indexDic.Keys.Single());
        // An award with prop id 0 is paid in coins.
        Expect(award.propID == 0 ? (int)PropType.Coin : award.propID, award.coinAward);
        Compare("the wheel");
    }

    // Takes each offer once, as soon as the player can pay for it.
    private void Exchange()
    {
        TapEntry("BtnFestival");
        var shop = Screen.WaitFor<ExchangeUI>();
        Tap<ExchangeUI>("BtnMoreExchange");
        // Stops at the first offer that is too expensive, even if a later one is cheaper; the rest
        // wait for another festival day. The offer is removed only after the body has run, when
        // its cost is already entered.
        for (; _wishes.TryPeek(out var offer) && offer.CostPropCount <= _owned.GetValueOrDefault(offer.CostPropID); _wishes.Dequeue())
        {
            // The buttons are in the order of ExchangeID, which starts at 1.
            TapWhenReady(shop.Get("ExchangeList").All<Button>().Where(button => button.Name == "Button").ElementAt(offer.ExchangeID - 1));
            Expect(offer.CostPropID, -offer.CostPropCount);
            // The table gives unlimited lives in seconds here: 1800 becomes 30 minutes.
            Expect(offer.AwardPropID, offer.AwardPropID == (int)PropType.HP ? offer.AwardPropCount / 60 : offer.AwardPropCount);
            Screen.WaitFor<UsePropUI>().CloseSelf();
            App.Advance(1, Frame);
            Compare($"exchange {offer.ExchangeID}");
        }
        Tap<ExchangeUI>("BtnClose");
    }

    // The contents are random within limits, and must match the numbers shown.
    private void TakeChest(BaseUI window)
    {
        App.Advance(2, Frame);
        // The chest has paid by now, so its contents are the difference between the player's props
        // and the books. They are checked against the labels and limits first and entered
        // afterwards, so that the next Compare agrees.
        var gains = Owned().Select(prop => (Id: prop.Key, Count: prop.Value - _owned.GetValueOrDefault(prop.Key))).Where(gain => gain.Count != 0).ToList();
        Assert.Equal(gains.Select(gain => $"+{gain.Count}").Order(), window.Get("PnlProp").All<Label>().Where(label => label.Name == "Text").Select(label => label.Text).Order());
        Assert.InRange(gains.Count, 2, 3);
        Assert.All(gains, gain => Assert.InRange(gain.Count, 1, gain.Id == (int)PropType.Coin ? 200 : 2));
        gains.ForEach(gain => Expect(gain.Id, gain.Count));
        Tap<TurnTableBoxUI>("collectBtn");
    }

    private void VisitAlbum()
    {
        Pilot.Tap(Screen.WaitFor<TagUI>().sceneObject.All<Toggle>().First(tab => tab.Tag == nameof(CollectAlbumUI)));
        TakePage();
        Assert.False(Screen.Shows<CollectAlbumUI>("ToggleBuild"));
        Screen.Tap<CollectAlbumUI>("ToggleBg");
        ChooseBackground();
        // Choosing a background leads on to GameReadyUI, which would otherwise cover home.
        Screen.WaitFor<GameReadyUI>().CloseSelf();
    }

    // Completes the first page of cards and takes all its rewards.
    private void TakePage()
    {
        Cards.AddAllCard();
        // Taken from the game, because AddAllCard gives out cards that no table reward accounts
        // for.
        _cards = Game.AlbumCards;
        var (row, page) = (Cards.cardDic[0], Cards.GetSystemBySystemID(0));
        // A card pays once for every full set, by integer division: 7 copies with 3 needed give 2
        // rewards. The reward for the whole page follows once.
        foreach (var card in page.cardList)
            for (var due = card.num / row.NumList[card.id]; due > 0; due--)
                Expect(Activities.GetRewardConfig(row.RewardList[card.id]).ActivityReward);
        Expect(Activities.GetRewardConfig(row.FullReward).ActivityReward);

        while (Cards.IsSystemHasReward_Group(page) || Cards.IsSystemHasReward_Slef(page))
        {
            // Follows the red dots, as a player would. A dot sits either on the button itself or
            // next to a BtnReward under the same parent.
            var badge = Screen.WaitFor<CardAlbumUI>().Get("TopPanel").All<UiNode>().First(node => node.Name == "RedDot" && node.IsActiveInTree);
            TapWhenReady(badge.Parent as Button ?? (Button)badge.Parent!.Find("BtnReward")!);
            Tap<CommonRewardUI>("collectBtn");
        }
        Compare("the album");
    }

    // Chooses the first background that costs videos.
    private static void ChooseBackground()
    {
        var album = Screen.WaitFor<BgAlbumUI>();
        // Buttons of pages out of view can't be tapped and are skipped, so a null result means
        // that the current page has no such button.
        Button? Find(string name) => album.Get("TopPanel").All<Button>().FirstOrDefault(button => button.Name == name && Pilot.WhyNotTappable(button) is null);
        while (Find("BtnAD") is null)
        {
            TapWhenReady(album.Get<Button>("BtnRight"));
            App.Advance(1, Frame);
        }
        // The button disappears once enough videos have been watched, so the number needed isn't
        // assumed.
        while (Find("BtnAD") is { } video)
        {
            Pilot.Tap(video);
            App.Advance(1, Frame);
        }
        Pilot.Tap(Find("BtnSelect")!);
    }

    private static Button? Entry(string name) => Screen.Get<MainMenuUI, UiNode>("RightContent").All<Button>().FirstOrDefault(button => button.Name == name);

    private static void TapEntry(string name)
    {
        Game.Until(() => Entry(name) is { } entry && Pilot.WhyNotTappable(entry) is null, 3);
        Pilot.Tap(Entry(name)!);
    }

    private static void Tap<T>(string name) where T : BaseUI
    {
        // Time passes on both sides of the tap, so that opening and closing animations don't get
        // in its way.
        App.Advance(0.6, Frame);
        TapWhenReady(Screen.Get<T, Button>(name));
        App.Advance(0.6, Frame);
    }

    private static void TapWhenReady(Button button)
    {
        // The message is built after the waiting has ended, so it names what still blocks the
        // button at that moment.
        Assert.True(App.AdvanceUntil(() => Pilot.WhyNotTappable(button) is null, frame: Frame), $"{button.Name}: {Pilot.WhyNotTappable(button)}");
        Pilot.Tap(button);
    }

    private void Expect(IEnumerable<ListArrayInt> gifts)
    {
        foreach (var gift in gifts)
            Expect(gift.datas[0], gift.datas[1]);
    }

    /// <param name="count">For lives: minutes without limit.</param>
    private void Expect(int prop, int count)
    {
        // Time is added to the current end if that lies ahead, otherwise to now: with 30 minutes
        // left, a gift of 15 makes 45, and with none left it makes 15.
        if (prop == (int)PropType.HP)
            _endless = (_endless > TimeUtil.DeviceNow ? _endless : TimeUtil.DeviceNow).AddMinutes(count);
        else if (prop == ActivityModel.CardPack)
            _cards++;
        else
            _owned[prop] = _owned.GetValueOrDefault(prop) + count;
    }

    private void Compare(string after)
    {
        // Has to come first, because the sign-in gift may have been paid since the last step.
        NoteSignIn();
        Assert.Equal((after, Text(_owned)), (after, Text(Owned())));
        // The books and the game read the clock at slightly different moments, and these
        // differences add up over several gifts.
        Assert.Equal(_endless, Game.Player.InfiniteHpEnd, TimeSpan.FromSeconds(20));
        Assert.Equal(_cards, Game.AlbumCards);

        // Props with count zero are dropped, so one that was spent completely equals one that was
        // never owned. Sorting by id makes the texts comparable, as in "2001:3 3001:1".
        static string Text(Dictionary<int, int> owned) => string.Join(" ", owned.Where(prop => prop.Value != 0).OrderBy(prop => prop.Key).Select(prop => $"{prop.Key}:{prop.Value}"));
    }
}
