/*
 * Lets one simulated player live through days on the game's shared state in Player, Activities and
 * GameControl. LiveThroughDay signs in, takes the free coins, plays until the day's wins are
 * reached, then spins the wheel and watches videos. Play takes the end of a level from
 * RecordedGames and passes it on to Win or Lose. The caller must start the session first and set
 * the clock for each new day.
 */
using Brevonet;
using Diorama;
using Diorama.Tools;
using Diorama.Ui;
using Ternalis;

namespace Workshop.Days;

/// <summary>Simulates a player for weeks with the game's own models and tables, but without boards and windows: levels end like recorded games.</summary>
internal sealed class Life(Habit habit, RecordedGames games)
{
    // The game's timers run once per second.
    private const double Moment = 1.1;

    // The chance to win a lost level with a helper, and after paying to continue.
    private const float LuckWithHelper = 0.2f;
    private const float LuckAfterRescue = 0.5f;

    /// <summary>
    /// Ends the day's play for someone who keeps losing, since the wins alone might never be
    /// reached.
    /// </summary>
    private const int MostLosses = 25;

    // Most expensive first.
    private static readonly string[] CoinPacks = ["VEMORA.coins5", "VEMORA.coins4", "VEMORA.coins3"];

    private static readonly (PropType Prop, VideoLimitType Video)[] Helpers =
        [(PropType.NOTICE, VideoLimitType.Notice), (PropType.BACK, VideoLimitType.Back), (PropType.CLOCK, VideoLimitType.Clock), (PropType.Fan, VideoLimitType.Reform), (PropType.Thunder, VideoLimitType.Thunder)];

    private static TurntableModel Wheel => Models.Get<TurntableModel>();

    public static int HelpersOwned => Player.allPropList.Sum(row => Player.GetPropCount(row.id));

    public int Won { get; private set; }

    public int Lost { get; private set; }

    public void LiveThroughDay()
    {
        App.Advance(Moment);
        if (!habit.PlaysOn(Clock.Wall.ToLocalTime().DayOfWeek))
            return;
        SignIn();
        TakeFreeCoins();
        // The counts are kept from before the first level: with Won at 30 and 3 wins per day, it
        // plays until 33. HasLife comes last because it may buy lives.
        for (var (won, lost) = (Won, Lost); Won < won + habit.Wins && Lost < lost + MostLosses && HasLife();)
            Play();
        SpinWheel();
        if (habit.WatchesVideos)
            WatchVideos();
        App.Advance(Moment);
    }

    public static void BuyCoins()
    {
        foreach (var pack in CoinPacks)
        {
            Models.Get<PurchaseModel>().RequestBuyProduct(pack, "", true, false);
            App.Advance(1);
            // Takes the last child of the system layer as the purchase window. It buys if the
            // state Sale is on the page "open", else it cancels.
            var box = (UiNode)UiRoot.Of(UiLayer.System).Children[^1];
            Pilot.Tap(box.Named<Button>(box.State("Sale")!.Page == "open" ? "BtnBuy" : "BtnCancel")!);
            App.Advance(1);
        }
    }

    private bool HasLife() => Player.HpValue > 0 || (habit.IsHelped && GameControl.I.GoldBuyHP(true));

    private void Play()
    {
        Player.ReduceHp();
        var level = GameControl.ChooseLevel();
        var end = games.Play(level, habit.Hand);
        // A helper or paid time is gone even if luck fails, and after a failed helper the rescue
        // is still tried. Without helpers, a Rescues of 0.5 and enough coins turn about 0.5 × 0.5
        // = 25 % of lost levels into wins, with one second left.
        if (end is null && (habit.IsHelped && UseHelper() && Happens(LuckWithHelper) || Happens(habit.Rescues) && BuyTime() && Happens(LuckAfterRescue)))
            end = level.duration - 1;
        if (end is { } seconds)
            Win(level, seconds);
        else
            Lose();
    }

    private static bool Happens(float chance) => Rng.Game.Next(0f, 1f) < chance;

    /// <summary>
    /// Uses the first helper he owns, in the order of Helpers. Without one, FirstOrDefault gives a
    /// default tuple, which the test for PropType.None is there to sort out.
    /// </summary>
    private static bool UseHelper() => Helpers.FirstOrDefault(helper => Player.GetPropCount((int)helper.Prop) > 0) is { Prop: not PropType.None } owned && Player.UseProp((int)owned.Prop);

    private static bool BuyTime() => Player.CoinChange(false, ConfigMgr.Instance.settingConfig.TimeReviveCoin);

    private void Win(IndentLvConfig level, int seconds)
    {
        Won++;
        // There is no board, so the results of the level are set by hand before PayForWin.
        // GameProgressTime gets the seconds left: a level of 120 won after 80 gives 40.
        var control = GameControl.I;
        (control.GameDuration, control.GameProgressTime) = (level.duration, level.duration - seconds);
        control.StarCount = level.Toys.Sum(toy => toy.Groups);
        control.CoinCollectCount = Activities.IsOpenCoinCollect() ? Activities.GetCoinCollectCreateNum() : 0;
        control.ModelCollectCount = Activities.IsOpenModelCollect() ? Activities.GetModelCollectCreateNum() : 0;
        LevelMessages.Won.Send();
        control.PayForWin();
        OpenBoxes();
        if (Player.HasFlipCards)
            TurnCard();
    }

    private void Lose()
    {
        Lost++;
        Player.MagicBoxLevel = Activities.CurrentContinuousCount = 0;
    }

    private void OpenBoxes()
    {
        // Read before the claims below, so that a video repeats the gift that was on offer before
        // them.
        var (stars, levels) = (Activities.StarBox.Gift, Activities.LevelBox.Gift);
        if (Activities.GetStarReward())
            Double(stars, VideoLimitType.StarChest);
        if (Activities.GetLevelBoxReward())
            Double(levels, VideoLimitType.LevelChest);
        Activities.ReceiveCoinCollectReward();
        Activities.GetModelCollectReward();
    }

    private void Double(IEnumerable<BaseConfig.ListArrayInt> gift, VideoLimitType video)
    {
        if (Watch(video))
            Activities.AddReward(gift);
    }

    // The first card is free.
    private static void TurnCard()
    {
        var cards = Activities.GetFlipRewardConfig().ActivityReward;
        Activities.AddReward(cards[Rng.Game.Next(0, cards.Count)]);
        Player.FlipLevel++;
        Player.HasFlipCards = false;
    }

    private static void SignIn()
    {
        if (!GameControl.I.IsSignInDue)
            return;
        var today = TimeUtil.TheTrueDay();
        // Last signed in on day 100, he counts one up on day 101, but begins again at 1 on day
        // 103. SignDay_Lock must be read here before it is set to today.
        Player.ContinuousSignDay = today - Player.SignDay_Lock == 1 ? Player.ContinuousSignDay + 1 : 1;
        Player.SignDay_Lock = today;
        GameControl.I.GetSignData(Player.ContinuousSignDay)!.Gift.Give();
    }

    private static void TakeFreeCoins()
    {
        // The filter has an effect of its own, as it calls ShowFreeGift with take set, so it must
        // run only once per row.
        foreach (var row in ConfigMgr.Instance.dicShopMessage.Values.Where(row => row.Kind == ShopType.FreeCoins && Player.ShowFreeGift(row.id, take: true)))
            Player.CoinChange(true, row.coinCount);
    }

    private void SpinWheel()
    {
        // Relies on Spin to use up the spins. Without videos, only the free ones are played.
        while (Wheel.FreeSpins > 0 || (habit.WatchesVideos && Wheel.SpinsLeft > 0))
            Wheel.Spin();
        foreach (var prize in Wheel.OpenBox())
            Reward.Of(prize.PropId, prize.Count).Give();
    }

    private void WatchVideos()
    {
        // LookVideoGetCoin has to count the view itself, as the loop ends only when the limit is
        // reached.
        while (Player.GetVideoLimit(VideoLimitType.AddCoin, perDay: true))
            GameControl.I.LookVideoGetCoin();
        // Each video adds as many helpers as the first number in wholesalePrice, until Watch
        // returns false.
        foreach (var (prop, video) in Helpers)
            while (Watch(video))
                Player.AddProp((int)prop, Player.getPropConfig((int)prop)!.wholesalePrice[0]);
    }

    /// <summary>
    /// Returns true if he watched, and then counts the view against the day's limit.
    /// </summary>
    private bool Watch(VideoLimitType video)
    {
        if (!habit.WatchesVideos || !Player.GetVideoLimit(video, perDay: true))
            return false;
        Player.SetVideoLimit(video, 1, perDay: true);
        return true;
    }
}
