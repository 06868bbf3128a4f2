/*
 * Checks which offer opens at which moment, how often it may come, and what ends it. Most tests
 * start a game with KeepOffers, which silences the other greetings, then report a moment to the
 * model through CallEvent and let time pass, because windows open later and not within the call.
 * OpenOffers then lists the offer windows that are open, while GetPopGiftItem gives the counters
 * that the model keeps for a bundle. Time limits are tested by moving the wall clock, followed by
 * a short advance in which the game can react.
 */
using Brevonet;
using Diorama;
using Diorama.Tools;
using Diorama.Ui;
using Ternalis.Tests.Windows;
using Ternalis.UI;
using Ternalis.UI.MainMenu;
using Ternalis.UI.MineGameMain;
using VyrSDK;

namespace Ternalis.Tests.Offers;

public sealed class OfferTests
{
    /// <summary>
    /// Product IDs as the shop's tables spell them. They stand for purchases that an offer's turn
    /// depends on: at level 26, NormalGiftUI comes once the daily bundle is bought.
    /// </summary>
    private const string Daily = "VEMORA.limitedbundle";
    private const string Starter = "VEMORA.starter";
    private const string ToyBox = "VEMORA.bundle1";

    /// <summary>
    /// Looked up at each use and not kept in a field, since every test that needs it starts another
    /// game.
    /// </summary>
    private static PopGiftModel Offers => Models.Get<PopGiftModel>();

    /// <param name="bought">Products that the player has bought before. The toy box also counts as a purchase of coins.</param>
    /// <param name="window">The window that opens at home; null: none.</param>
    [Theory]
    [InlineData(PopMomentType.BackHome_Active, 15, null)]
    [InlineData(PopMomentType.BackHome_Active, 16, nameof(DayGiftUI))]
    [InlineData(PopMomentType.BackHome_Active, 25, null, Daily)]
    [InlineData(PopMomentType.BackHome_Active, 26, nameof(NormalGiftUI), Daily)]
    [InlineData(PopMomentType.BackHome_Active, 36, nameof(CoinGiftUI), Daily, Starter, ToyBox)]
    [InlineData(PopMomentType.BackHome_UnActive, 40, null)]
    [InlineData(PopMomentType.Balance, 40, null)]
    [InlineData(PopMomentType.AD_Remove, 40, nameof(ADGiftUI))]
    [InlineData(PopMomentType.AttachGift, 40, nameof(AttachGiftUI))]
    public void Each_moment_shows_the_first_offer_that_is_due(PopMomentType moment, int level, string? window, params string[] bought)
    {
        using var game = Game.AtHome(level, KeepOffers);
        // Purchases are entered before the moment is reported, as the choice of the offer depends
        // on them.
        foreach (var product in bought)
            Offers.ResetGiftConfigByShop(product);
        Offers.HasBuy_LittlePig = bought.Contains(ToyBox);
        Game.Player.ADSstate = ADS_GiftType.LostEfficacy;

        // Only every fifth ad break counts.
        for (var i = 0; i < (moment == PopMomentType.AD_Remove ? 5 : 1); i++)
        {
            // Checked before each call, so for ad breaks this also proves that the first four
            // opened nothing.
            Assert.Empty(OpenOffers());
            Offers.CallEvent(moment);
            App.Advance(2);
        }
        // Compares the whole list: a second window beside the expected one fails too.
        Assert.Equal(window is null ? [] : [window], OpenOffers());
    }

    /// <param name="video">The offer for a video after declining.</param>
    [Theory]
    [InlineData(PropType.Fan, BundleType.Fan, BundleType.VideoProp_Fan)]
    [InlineData(PropType.HP, BundleType.HP, BundleType.VideoProp_Hp)]
    [InlineData(PropType.ICE, null, null)]
    public void Offers_for_missing_props_wait_in_the_gift_menu(PropType prop, BundleType? offer, BundleType? video)
    {
        using var game = Game.AtHome(12, KeepOffers);
        // The missing prop is passed as the event's argument and decides the bundle. ICE has none,
        // so its list stays empty and the test ends early.
        Offers.CallEvent(PopMomentType.Prop_Less, (int)prop);
        App.Advance(2);
        Assert.Empty(OpenOffers());
        Assert.Equal(offer is { } bundle ? [bundle] : [], Offers.GetGiftMenuRequestList());
        if (offer is null)
            return;

        Screen.Open<GiftMenuUI>();
        var close = (UiNode)Game.Window<GiftMenuUI>()!.sceneObject.Find("CloseDayBtn")!;
        // Null means that nothing keeps the player from tapping the button.
        Assert.Null(Pilot.WhyNotTappable(close));
        Pilot.Tap(close);
        // The page shrinks with its window.
        App.Advance(0.05);
        // After 0.05 seconds the page must still exist, as closing is animated. If it were gone at
        // once, the player would not see it shrink.
        Assert.True(close.IsAlive);
        App.Advance(2);
        // Closing the menu without buying counts as declining and brings the video offer, which is
        // then counted as shown once.
        Assert.Equal([nameof(VideoGiftUI)], OpenOffers());
        Assert.Equal(1, Offers.GetPopGiftItem(video!.Value)!.count);
    }

    /// <param name="shown">How often it was shown on the first day.</param>
    /// <param name="priority">From 5 on, an offer can be bought only once.</param>
    [Theory]
    [InlineData(1, 0, false, 0, true)]
    [InlineData(2, 0, false, 0, false)]
    [InlineData(2, 1, false, 0, true)]
    [InlineData(1, 0, true, 0, false)]
    [InlineData(1, 1, true, 0, true)]
    [InlineData(0, 1, true, 5, false)]
    public void An_offer_comes_twice_a_day_and_once_after_it_was_bought(int shown, int daysLater, bool isBought, int priority, bool mayCome)
    {
        var noon = new DateTime(2027, 1, 4, 12, 0, 0);
        // Two showings a day, one after a purchase. Shown once, the offer may come again if it was
        // not bought (1 of 2) but not if it was (1 of 1). The next day, both counts start anew,
        // except that a bought offer with level 5 stays away even with a count of 0.
        var offer = new PopGiftItem { firstTime = noon, count = shown, countMax = 2, countMax_Purchased = 1, isParchased_ever = isBought, level = priority };

        Assert.Equal(mayCome, offer.MayCome(noon.AddDays(daysLater)));
    }

    [Fact]
    public void Offers_wait_for_the_end_of_the_level()
    {
        using var game = Game.InLevel(16, KeepOffers);
        // The same moment and level open DayGiftUI at home. In a level the request must be kept,
        // not dropped, until the player is back.
        Offers.CallEvent(PopMomentType.BackHome_Active);
        App.Advance(5);
        Assert.Empty(OpenOffers());

        Game.Control.GoBackHomeUI(false);
        Screen.WaitFor<DayGiftUI>();
        Assert.Equal([nameof(DayGiftUI)], OpenOffers());
    }

    [Fact]
    public void Only_its_own_product_closes_an_offer_and_time_ends_it()
    {
        using var game = Game.AtHome(40, KeepOffers);
        Offers.CallEvent(PopMomentType.VideoGift, (int)PropType.Coin);
        Screen.WaitFor<VideoGiftUI>();
        // Delivers a product that is not the offer's own, so the window must stay and the offer
        // must not count as bought.
        ShopMessages.Delivered.Send(new("VEMORA.coins1", IapConst.IapProductType.comsumer));
        App.Advance(2);
        Assert.Equal([nameof(VideoGiftUI)], OpenOffers());
        Assert.False(Offers.GetPopGiftItem(BundleType.VideoCoin)!.isParchased_ever);

        // An offer lasts about a day, so 25 hours are enough to close its window.
        Clock.SetWall(Clock.Wall.AddHours(25));
        App.Advance(2);
        Assert.Empty(OpenOffers());

        // The gift menu closes with its last offer. Until then, those that have ended can't be bought.
        Offers.GetGiftConfig(BundleType.Fan);
        // The hour between the two requests makes the offers end one after the other. After
        // another 23.5 hours, Fan is 24.5 hours old and has ended, while Thunder still runs; one
        // more hour ends Thunder too.
        Clock.SetWall(Clock.Wall.AddHours(1));
        Offers.GetGiftConfig(BundleType.Thunder);
        var menu = Screen.Open<GiftMenuUI>();
        Clock.SetWall(Clock.Wall.AddHours(23.5));
        App.Advance(2);
        // The buttons come in the order of the requests: Fan's is disabled, Thunder's is not.
        Assert.Equal([false, true], menu.sceneObject.All<Button>().Where(static button => button.Name == "Buy_Btn").Select(static button => button.Interactable));
        Clock.SetWall(Clock.Wall.AddHours(1));
        App.Advance(2);
        Assert.True(menu.IsDisposed);
    }

    [Fact]
    public void A_watched_video_pays_the_offer_and_counts_for_the_day()
    {
        using var game = Game.AtHome(40, KeepOffers);
        Game.WatchVideos();
        // Counts one video as already watched today. The offer's own video is then the one that
        // uses up the limit, which the last assertion checks.
        Game.Player.SetVideoLimit(VideoLimitType.FanGift, 1, perDay: true);
        var fans = Game.Player.GetPropCount((int)PropType.Fan);
        Offers.CallEvent(PopMomentType.VideoGift, (int)PropType.Fan);
        var offer = Screen.Open(Screen.WaitFor<VideoGiftUI>()).Get("Offer");

        Pilot.Tap(offer.Named<UiNode>("VideoBtn")!);
        App.Advance(3);

        Assert.Empty(OpenOffers());
        // Compared with the stock read before the event, so the helpers that a new game starts
        // with don't matter.
        Assert.Equal(fans + 2, Game.Player.GetPropCount((int)PropType.Fan));
        Assert.True(Offers.GetPopGiftItem(BundleType.VideoProp_Fan)!.isParchased_ever);
        Assert.False(Game.Player.GetVideoLimit(VideoLimitType.FanGift, perDay: true));
    }

    [Fact]
    public void A_pass_and_a_used_up_video_count_without_a_window()
    {
        using var game = Game.AtHome(40, KeepOffers);
        var row = new PopBundleConfig { ID = (int)BundleType.PassGift, BundleMainType = (int)BundleMainType.DayGiftType, ProductID = Starter, CountMax = 1 };
        // Placed first in the list so that it is the first candidate for the day's offer.
        Offers.PopGiftList.Insert(0, PopGiftItem.Of(row, TimeUtil.DeviceNow));
        // Far above the daily limit, so no video for fans is left.
        Game.Player.SetVideoLimit(VideoLimitType.FanGift, 1000, perDay: true);

        // The pass reports success and the video does not, yet both get a count of 1. Without that
        // count they would be due again at each moment and block the offers behind them.
        Assert.Equal((true, false), (Offers.ShowDayGift(), Offers.ShowVideoGiftByType(BundleType.VideoProp_Fan)));
        Assert.All([BundleType.PassGift, BundleType.VideoProp_Fan], static bundle => Assert.Equal(1, Offers.GetPopGiftItem(bundle)!.count));
        Assert.Empty(OpenOffers());
    }

    [Fact]
    public void A_row_of_the_gift_menu_reports_taps()
    {
        using var game = Game.AtHome(12, KeepOffers);
        var button = new Button { Size = new(100) };
        var taps = 0;
        var row = new GiftMenuItem.GCTestItem { onClick = _ => taps++ };
        // Binds the row to an existing button instead of creating one. A single tap must reach
        // onClick exactly once.
        row.InstantiateNoNewItem(button);
        Pilot.Tap(button);
        App.Advance(1);
        Assert.Equal(1, taps);
    }

    // Nothing else opens at home by itself.
    private static void KeepOffers()
    {
        // Runs while the game boots, before home can greet. The type is found by its name, so
        // renaming OfferGreeting would remove it as well, and no offer would open at home.
        HomeGreeting.All.RemoveAll(static greeting => greeting.GetType().Name != "OfferGreeting");
        // Reports ads as ready, since the removal of ads is sold only to players who can see them.
        AndroidClass.Answer("isInterstitialReadyStatic", static (string game, string kind) => true);
    }

    /// <summary>
    /// Only windows derived from OfferUI count, so the gift menu's host page and other screens
    /// don't disturb the comparison. Names are used because the test data can hold them as
    /// constants.
    /// </summary>
    private static string[] OpenOffers() => [.. GameFrameEntry.GetModule<UIModule>().UIList.Values.OfType<OfferUI>().Select(window => window.GetType().Name)];
}
