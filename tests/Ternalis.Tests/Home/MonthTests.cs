using System.Globalization;
using Brevonet;
using Diorama;
using Diorama.Tools;
using Diorama.Ui;
using Ternalis.Tests.Windows;
using Ternalis.UI.MainMenu;
using Ternalis.UI.MineGameMain;
using static Brevonet.BaseConfig;

namespace Ternalis.Tests.Home;

/// <summary>A player who comes every day. What he owns is kept in a second book, by the tables, and compared after every step.</summary>
public sealed class MonthTests
{
    private const int Days = 30;

    /// <summary>Of everything that lies on a level's board.</summary>
    private const int Found = 10;

    /// <summary>Nobody looks at the board.</summary>
    private const double Frame = 0.1;

    private static readonly DateTimeOffset Monday = new(2027, 3, 1, 10, 0, 0, TimeSpan.Zero);

    private readonly Dictionary<string, int> _met = [];
    private Dictionary<int, int> _owned = [];
    private DateTime _endless;
    private SignUI? _signIn;
    private int _signIns;
    private int _wins;

    private static ActivityModel Activities => Models.Get<ActivityModel>();

    private static int AlbumCards => Models.Get<CardModel>().SystemList.Sum(group => group.cardList.Sum(card => card.num));

    private static ConfigMgr Tables => ConfigMgr.Instance;

    [Fact]
    public void A_month_of_play_pays_what_the_tables_say()
    {
        using var game = Game.AtHome(Consts.SignLevel, start: Monday);
        Game.Player.SignDay_Lock = 0;
        (_owned, _endless) = (Owned(), Game.Player.InfiniteHpEnd);
        for (var day = 1; day <= Days; day++)
        {
            Win(IsFestival(day));
            MeetAll();
            SpinWheel();
            Assert.Equal(IsFestival(day), Entry("BtnFestival") is not null);
            if (IsFestival(day))
                Exchange();
            Assert.Equal($"{Game.Player.Coins:N0}", Screen.Text<MainMenuUI>("TxtCoin"));
            game.Restart(TimeSpan.FromDays(1));
            Game.Until(() => Game.Window<MainMenuUI>() is not null);
            Compare("the next start");
        }

        Assert.Equal(
            new Dictionary<string, int>
            {
                [nameof(SignUI)] = 30,
                [nameof(StarBoxOpenUI)] = 4,
                [nameof(LevelBoxOpenUI)] = 3,
                [nameof(CoinCollectUI)] = 4,
                [nameof(ModelCollectRewardUI)] = 8,
                [nameof(FlipCardUI)] = 3,
                // What every third win pays.
                [nameof(CommonRewardUI)] = 10,
            },
            _met);
    }

    private static bool IsFestival(int day) => day is >= 10 and <= 16;

    private static Dictionary<int, int> Owned()
    {
        var owned = Game.Player.OwnedProps.ToDictionary(prop => prop.PropId, prop => prop.Count);
        owned[(int)PropType.Coin] = Game.Player.Coins;
        return owned;
    }

    private void Win(bool isFestival)
    {
        var lives = Game.Player.HpValue;
        Game.Control.StartGame();
        Assert.True(App.AdvanceUntil(() => Game.Control.GetGameState() == nameof(GamePlayState) && Game.Window<LodingUI>() is null, frame: Frame), Pilot.Dump());
        Game.Control.CoinCollectCount = Activities.IsOpenCoinCollect() ? Found : 0;
        Game.Control.ModelCollectCount = Activities.IsOpenModelCollect() ? Found : 0;
        Game.Control.FirecrackersCount = Found;
        Expect((int)PropType.Coin, Game.Player.CurLeveCfg.coin);
        Game.Control.OnGameSuccess();
        if (isFestival)
            Expect(GameHelper.FestivalProp, Found);
        if (++_wins % ActivityModel.WinsForReward == 0)
            Expect(Activities.GetRewardConfig(Activities.ContinuousRewardBoxId).ActivityReward);
        Compare("a win");
        Assert.Equal(lives, Game.Player.HpValue);
        Tap<GameStarUI>("BtnStart");
    }

    /// <summary>Takes what opens at home by itself, until nothing more comes.</summary>
    private void MeetAll()
    {
        for (var quiet = 0; quiet < 12; quiet++)
        {
            App.Advance(0.3, Frame);
            if (GameFrameEntry.GetModule<UIModule>().UIList.Values.FirstOrDefault(window => window.UINode is (EUINode.UIPopup or EUINode.UITip) && window is not GameStarUI) is not { } window)
                continue;
            quiet = 0;
            var name = window.GetType().Name;
            _met[name] = _met.GetValueOrDefault(name) + 1;
            Game.Until(() => window.Await().IsCompleted);
            Meet(window);
            Compare(name);
            Assert.True(App.AdvanceUntil(() => window.IsDisposed, frame: Frame), name);
        }
    }

    private void Meet(BaseUI window)
    {
        switch (window)
        {
            case SignUI:
                NoteSignIn();
                Tap<SignUI>("CloseDayBtn");
                break;
            case StarBoxOpenUI:
                Expect(Tables.dicStarBox[_met[nameof(StarBoxOpenUI)]].Gift);
                Tap<StarBoxOpenUI>("BtnClose");
                break;
            case LevelBoxOpenUI:
                Expect(Tables.dicLevelBox[_met[nameof(LevelBoxOpenUI)]].Gift);
                Tap<LevelBoxOpenUI>("BtnClose");
                break;
            case CoinCollectUI:
                Expect(Tables.dicCoinCollect[1].Gift);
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

    /// <summary>The gift of the day is paid as its window opens, which may be while another one closes.</summary>
    private void NoteSignIn()
    {
        if (Game.Window<SignUI>() is not { } window || window == _signIn)
            return;
        _signIn = window;
        var gift = Tables.dicSignConfig[_signIns++ % 7 + 1];
        var (prop, count) = (int.Parse(gift.AwardID, CultureInfo.InvariantCulture), int.Parse(gift.Count, CultureInfo.InvariantCulture));
        Expect(prop, prop == (int)PropType.HP ? count * 60 : count);
    }

    /// <summary>The first card is free and holds one of the prizes.</summary>
    private void TakeCard(BaseUI window)
    {
        var prizes = Activities.GetFlipRewardConfig().ActivityReward;
        Button? Card() => window.sceneObject.All<Button>().FirstOrDefault(button => button.Name == "ClickBtn" && Pilot.WhyNotTappable(button) is null);
        App.AdvanceUntil(() => Card() is not null, frame: Frame);
        var album = AlbumCards;
        Pilot.Tap(Card()!);
        App.Advance(2, Frame);
        var owned = Owned();
        Expect([prizes.Single(prize => prize.datas[0] == ActivityModel.CardPack
            ? AlbumCards > album
            : owned.GetValueOrDefault(prize.datas[0]) == _owned.GetValueOrDefault(prize.datas[0]) + prize.datas[1])]);
        Tap<FlipCardUI>("BtnClose");
    }

    /// <summary>The free spin of the day.</summary>
    private void SpinWheel()
    {
        TapEntry("BtnTurnTable");
        Game.Until(() => FUIManager.Instance.Get<FTurntableUI>() is { IsLoaded: true });
        var award = Tables.dicTurntableAward.Values.ElementAt(Models.Get<TurntableModel>().indexDic.Keys.Single());
        Expect(award.propID == 0 ? (int)PropType.Coin : award.propID, award.coinAward);
        Assert.Equal(1, Models.Get<TurntableModel>().TodayLuckDrawNumber);
        Compare("the wheel");
        FUIManager.Instance.Get<FTurntableUI>()!.CloseUI();
        App.Advance(1);
    }

    /// <summary>A day's finds of the festival pay for its first offer, as long as there is any left of it.</summary>
    private void Exchange()
    {
        TapEntry("BtnFestival");
        var offer = Tables.dicExchange.Values.First();
        var button = Screen.WaitFor<ExchangeUI>().Get("ExchangeList").All<Button>().First(button => button.Name == "Button");
        App.Advance(1);
        if (Models.Get<ExchangeModel>().GetProductExchangeTimes(offer.ExchangeID) < offer.ExchangeMax)
        {
            Pilot.Tap(button);
            Expect(offer.CostPropID, -offer.CostPropCount);
            Expect(offer.AwardPropID, offer.AwardPropCount);
            Screen.WaitFor<UsePropUI>().CloseSelf();
            App.Advance(1);
        }
        Compare("the festival's shop");
        Tap<ExchangeUI>("BtnClose");
    }

    private static Button? Entry(string name) => Screen.Get<MainMenuUI, UiNode>("RightContent").All<Button>().FirstOrDefault(button => button.Name == name);

    private static void TapEntry(string name)
    {
        Game.Until(() => Entry(name) is { } entry && Pilot.WhyNotTappable(entry) is null, 3);
        Pilot.Tap(Entry(name)!);
    }

    private static void Tap<T>(string name) where T : BaseUI
    {
        var button = Screen.Get<T, Button>(name);
        App.Advance(0.6, Frame);
        Assert.True(App.AdvanceUntil(() => Pilot.WhyNotTappable(button) is null, frame: Frame), $"{typeof(T).Name}.{name}");
        Pilot.Tap(button);
        App.Advance(0.6, Frame);
    }

    private void Expect(IEnumerable<ListArrayInt> gifts)
    {
        foreach (var gift in gifts)
            Expect(gift.datas[0], gift.datas[1]);
    }

    /// <param name="count">Lives are minutes without limit.</param>
    private void Expect(int prop, int count)
    {
        if (prop == (int)PropType.HP)
            _endless = (_endless > TimeUtil.DeviceNow ? _endless : TimeUtil.DeviceNow).AddMinutes(count);
        else if (prop != ActivityModel.CardPack)
            _owned[prop] = _owned.GetValueOrDefault(prop) + count;
    }

    private void Compare(string after)
    {
        NoteSignIn();
        Assert.Equal((after, Text(_owned)), (after, Text(Owned())));
        Assert.Equal(_endless, Game.Player.InfiniteHpEnd, TimeSpan.FromSeconds(20));

        static string Text(Dictionary<int, int> owned) => string.Join(" ", owned.Where(prop => prop.Value != 0).OrderBy(prop => prop.Key).Select(prop => $"{prop.Key}:{prop.Value}"));
    }
}
