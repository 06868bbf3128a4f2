/*
 * Tests the monthly festival: when it is open, what its exchanges cost and how often they are
 * allowed, and how its windows behave beside the other pages. The clock given to Game decides
 * whether the festival runs, and Restart with a time span moves it to another month while the
 * player's data stays. Exchanges are made through a real item built by Open, or recorded directly
 * in ExchangeModel where only the counting matters.
 */
using Diorama;
using Diorama.Tools;
using Ternalis.Tests.Windows;
using Ternalis.UI.MainMenu;
using Ternalis.UI.MineGameMain;

namespace Ternalis.Tests.Events;

public sealed class FestivalTests
{
    /// <summary>
    /// Lies inside the week from the 10th to the 16th, and a shift of 31 days leads to 12 April,
    /// inside the next festival.
    /// </summary>
    private static readonly DateTimeOffset DuringFestival = new(2027, 3, 12, 10, 0, 0, TimeSpan.Zero);

    [Fact]
    public void Exchanges_take_their_price_once_up_to_their_limit_and_begin_anew_with_the_next_festival()
    {
        using var game = new Game(DuringFestival);
        var row = ExchangeConfigManager.Instance.GetExchangeListByCostProp(GameHelper.FestivalProp, ExchangeChannel.Currency)[0];
        // One short of the price, so the first click must change neither count.
        Game.Player.AddProp(GameHelper.FestivalProp, row.CostPropCount - 1);
        var owned = Game.Player.GetPropCount(row.AwardPropID);

        var item = Open(row);
        item.sceneObject.Named<Diorama.Ui.Button>("Button")!.Click();
        Assert.Equal((owned, row.CostPropCount - 1), (Game.Player.GetPropCount(row.AwardPropID), Game.Player.GetPropCount(GameHelper.FestivalProp)));

        // With the cost - 1 already owned, this makes cost * (max + 1). At a cost of 10 and a
        // limit of 3, that is 9 + 31 = 40: four clicks could be paid, three succeed and 10 remain.
        // The last click thus fails because of the limit and not for want of props.
        Game.Player.AddProp(GameHelper.FestivalProp, row.CostPropCount * row.ExchangeMax + 1);
        for (var i = 0; i < row.ExchangeMax + 1; i++)
        {
            item.sceneObject.Named<Diorama.Ui.Button>("Button")!.Click();
            App.Advance(0.5);
            // An exchange may open this window; it is closed so that the next round starts from
            // the same state.
            Game.Window<UsePropUI>()?.CloseSelf();
            App.Advance(0.5);
        }
        Assert.Equal((owned + row.AwardPropCount * row.ExchangeMax, row.CostPropCount), (Game.Player.GetPropCount(row.AwardPropID), Game.Player.GetPropCount(GameHelper.FestivalProp)));

        game.Restart(TimeSpan.FromDays(31));
        Assert.Equal(0, Models.Get<ExchangeModel>().GetProductExchangeTimes(row.ExchangeID));

        // Correcting a clock that was a month ahead doesn't allow all exchanges again.
        game.Restart(TimeSpan.FromDays(-31));
        Assert.Equal(row.ExchangeMax, Models.Get<ExchangeModel>().GetProductExchangeTimes(row.ExchangeID));
    }

    /// <summary>
    /// The new exchange is stored before any count is read, so storing itself must leave last
    /// month's counts behind. If it only noted the new festival, the used-up product 1 would count
    /// as exchanged again.
    /// </summary>
    [Fact]
    public void The_first_exchange_of_a_festival_brings_no_used_up_limit_back()
    {
        using var game = new Game(DuringFestival);
        Models.Get<ExchangeModel>().StorageExchangeProduct(1);
        App.Advance(0.1);

        game.Restart(TimeSpan.FromDays(31));
        var exchanges = Models.Get<ExchangeModel>();
        exchanges.StorageExchangeProduct(2);

        Assert.Equal((0, 1), (exchanges.GetProductExchangeTimes(1), exchanges.GetProductExchangeTimes(2)));
    }

    [Fact]
    public void A_double_click_for_more_offers_buys_none_of_them()
    {
        using var game = Game.AtHome(12, start: DuringFestival);
        Game.Player.AddProp(GameHelper.FestivalProp, 100);
        var more = Screen.Open(ExchangeUI.Open()).Get("BtnMoreExchange");
        // The place is kept because the first tap hides the button. The second tap goes to the
        // same spot on the screen, where something else may lie by then.
        var place = more.ToScreen(more.Rect.Center);
        Pilot.Tap(place);
        App.Advance(0.1);
        Pilot.Tap(place);
        App.Advance(1);
        Assert.Equal((false, 100), (more.Active, Game.Player.GetPropCount(GameHelper.FestivalProp)));
    }

    [Fact]
    public void The_shop_doesn_t_cover_the_page_of_another_tab()
    {
        using var game = Game.AtHome(12, start: DuringFestival);
        Screen.WaitFor<TagUI>();
        HomeMessages.ChoosePage.Send("ShopUI");
        // Fetched while the shop is open, then checked after the exchange window has been opened
        // from home and the shop chosen again. A null reason means that a tap would reach the
        // button.
        var button = Screen.Get<UI.MainMenu.ShopUI, Diorama.Ui.UiNode>("BtnPass");
        HomeMessages.ChoosePage.Send("");
        Screen.Open(ExchangeUI.Open());
        App.Advance(0.3);
        HomeMessages.ChoosePage.Send("ShopUI");
        App.Advance(0.1);
        Assert.Null(Pilot.WhyNotTappable(button));
    }

    [Fact]
    public void A_level_won_after_the_festival_shows_no_firecrackers_since_it_pays_none()
    {
        // Seven days on is 19 March, three days after the end. The count of 2 is set by hand, so
        // there would be firecrackers to show and pay if the date weren't checked.
        using var game = Game.InLevel(20, start: DuringFestival.AddDays(7));
        Game.Control.FirecrackersCount = 2;
        Game.Control.OnGameSuccess();
        App.Advance(1);
        Assert.Equal((false, 0), (Game.Window<GameStarUI>()!.Get("Firecrackers").Active, Game.Player.GetPropCount(GameHelper.FestivalProp)));
    }

    /// <summary>
    /// The rows hold both edges of the week, the 10th and the 16th, with the closed days next to
    /// them. The last row expects a closed festival on a 12th, so the day of the month alone
    /// doesn't decide.
    /// </summary>
    [Theory]
    [InlineData("2027-03-09", false)]
    [InlineData("2027-03-10", true)]
    [InlineData("2027-03-16", true)]
    [InlineData("2027-03-17", false)]
    [InlineData("2028-11-12", true)]
    [InlineData("2041-02-12", false)]
    public void The_festival_comes_every_month_for_a_week(string day, bool isOpen)
    {
        // The festival starts at the same moment in all time zones.
        using var game = new Game(DateTimeOffset.Parse($"{day}T12:00:00Z", System.Globalization.CultureInfo.InvariantCulture).ToLocalTime());
        Assert.Equal(isOpen, GameHelper.IsActivityOpen((int)ActivityCategory.Spring));
    }

    // The table may name a day that some months don't have.
    [Fact]
    public void A_festival_from_the_31st_on_begins_on_the_last_day_of_a_shorter_month()
    {
        using var game = new Game(new DateTimeOffset(2027, 4, 30, 12, 0, 0, TimeSpan.Zero));
        var festival = ConfigMgr.Instance.dicActivity[(int)ActivityCategory.Spring];
        festival.StartTimeStamp = (int)new DateTimeOffset(2027, 3, 31, 0, 0, 0, TimeSpan.Zero).ToUnixTimeSeconds();
        // Ends with the last second of the same day, which makes the festival one day long. April
        // has no 31st, so that day must fall on the 30th, the date of this game.
        festival.EndTimeStamp = festival.StartTimeStamp + 24 * 3600 - 1;
        Assert.True(GameHelper.IsFestival);
    }

    /// <summary>
    /// Builds an item of its own from the window's template and fills it with the given row, so a
    /// test clicks exactly that offer wherever the list would show it.
    /// </summary>
    private static ExchangePropItem Open(ExchangeConfig row)
    {
        var shop = Screen.Open(ExchangeUI.Open());
        var item = new ExchangePropItem();
        item.Instantiate(shop.Get("ExchangePropItem"), shop.Get("ExchangeList"));
        item.setExchangeData(row);
        return item;
    }
}
