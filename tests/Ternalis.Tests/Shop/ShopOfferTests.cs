/*
 * Checks which offers the shops show, at what price, and when free coins return. The rules for
 * prices without ads are tested alone through NoAdsRules, the rest in the windows of a running
 * game. Those tests open a shop, change the clock, the festival or the player's props, and look
 * for buttons by the text on them. CountButtons and FindButton ignore what is hidden, so they tell
 * what the player could tap.
 */
using System.Globalization;
using Brevonet;
using Diorama;
using Diorama.Tools;
using Diorama.Ui;
using Ternalis.Tests.Windows;
using Ternalis.UI.MainMenu;

namespace Ternalis.Tests.Shop;

public sealed class ShopOfferTests
{
    /// <summary>
    /// The two intervals differ in their last field alone, which decides between otherwise equal
    /// rows below.
    /// </summary>
    private const string Usual = "2880;1440;¤ 4.99;1000;1";
    private const string Reduced = "2880;1440;¤ 4.99;1000;0";

    /// <summary>
    /// In the phase Efficacy the reduced row is offered and the usual one is not, unless the player
    /// owns the offer; in LostEfficacy the usual one is. The kinds can exclude a type: Short leaves
    /// out NoAds, and Long leaves out NoAdsForADay. A day that is already active is not sold again,
    /// and a Bundle is never offered in these cases.
    /// </summary>
    [Theory]
    [InlineData(ShopType.NoAds, Reduced, ADGiftType.Both, ADS_GiftType.Efficacy, false, false, true)]
    [InlineData(ShopType.NoAds, Usual, ADGiftType.Both, ADS_GiftType.Efficacy, false, false, false)]
    [InlineData(ShopType.NoAds, Usual, ADGiftType.Both, ADS_GiftType.Efficacy, true, true, true)]
    [InlineData(ShopType.NoAds, Usual, ADGiftType.Both, ADS_GiftType.LostEfficacy, false, false, true)]
    [InlineData(ShopType.NoAds, Usual, ADGiftType.Short, ADS_GiftType.LostEfficacy, false, false, false)]
    [InlineData(ShopType.NoAdsForADay, Usual, ADGiftType.Short, ADS_GiftType.LostEfficacy, false, false, true)]
    [InlineData(ShopType.NoAdsForADay, Reduced, ADGiftType.Both, ADS_GiftType.Efficacy, false, false, true)]
    [InlineData(ShopType.NoAdsForADay, Usual, ADGiftType.Long, ADS_GiftType.LostEfficacy, false, false, false)]
    [InlineData(ShopType.NoAdsForADay, Usual, ADGiftType.Both, ADS_GiftType.LostEfficacy, false, true, false)]
    [InlineData(ShopType.Bundle, Usual, ADGiftType.Both, ADS_GiftType.LostEfficacy, false, false, false)]
    public void One_price_without_ads_is_on_offer_at_a_time(ShopType type, string interval, ADGiftType kinds, ADS_GiftType phase, bool isOwned, bool isActive, bool isOffered)
    {
        var row = new ShopMessageConfig { Type = (int)type, Interval = interval, InMarketing = true };
        var rules = new NoAdsRules(kinds, phase, isOwned, isActive);
        Assert.Equal((isOffered, isOffered), (rules.Offers(row, inSmallShop: false), rules.Offers(row, inSmallShop: true)));
    }

    [Fact]
    public void Free_coins_are_paid_once_and_come_back_after_their_time()
    {
        using var game = Game.AtHome(12);
        var row = ConfigMgr.Instance.dicShopMessage.Values.First(row => row.Kind == ShopType.FreeCoins);
        var coins = Game.Player.Coins;
        var shop = Open();

        var button = FindButton(shop, "Free")!;
        Pilot.Tap(button);
        // The second tap comes before any time has passed. It must not pay again, so the balance
        // grows by one coinCount.
        Pilot.Tap(button);
        App.Advance(1);
        Assert.Equal(coins + row.coinCount, Game.Player.Coins);
        Assert.Null(FindButton(shop, "Free"));

        // The interval is in minutes. One minute before its end nothing is due; two more minutes
        // lead past it.
        Clock.SetWall(Clock.Wall.AddMinutes(int.Parse(row.Interval, CultureInfo.InvariantCulture) - 1));
        // With take: false this is a question and doesn't start a new wait.
        Assert.False(Game.Player.ShowFreeGift(row.id, take: false) || Game.Player.IsCanGetFreeCoin);
        Clock.SetWall(Clock.Wall.AddMinutes(2));
        // The shop has stayed open, so the button must return by itself within this time.
        App.Advance(1.1);
        Assert.NotNull(FindButton(shop, "Free"));
        Assert.True(Game.Player.IsCanGetFreeCoin);
    }

    [Fact]
    public void The_small_shop_begins_with_a_few_offers_and_shows_all_on_request()
    {
        using var game = Game.InLevel(8);
        var shop = Screen.Open(Little_ShopUI.Open(back: null));
        // At first the small shop holds as many buttons as there are rows with Lite set to 1.
        var rows = ConfigMgr.Instance.dicShopMessage.Values.Count(row => row.Lite == 1);
        Assert.Equal(rows, CountButtons(shop));

        Screen.Tap<Little_ShopUI>("moreBtn");
        Assert.False(Screen.Shows<Little_ShopUI>("moreItem"));
        Assert.True(CountButtons(shop) > rows);
        // A refresh builds on the extended list and must not fold it up again.
        ShopMessages.Refresh.Send();
        Assert.True(CountButtons(shop) > rows);
    }

    [Fact]
    public void Prices_in_an_open_shop_follow_the_festival()
    {
        using var game = Game.AtHome(12, start: new DateTimeOffset(2027, 3, 12, 12, 0, 0, TimeSpan.Zero));
        var festival = ConfigMgr.Instance.dicActivity[(int)ActivityCategory.Spring];
        // The coupon is owned from the beginning, yet without the festival the full price must be
        // shown.
        Game.Player.AddProp(PropConfigManager.Instance.GetCouponPropByProductKey("VEMORA.coins1")!.id, 1);
        festival.OpenStatus = 0;
        App.Advance(2);
        var shop = Open();
        Assert.NotNull(FindButton(shop, "¤  0.99"));

        festival.OpenStatus = 1;
        App.Advance(2);
        // 20% off 0.99 is 0.792, shown as 0.79. The sign with the percentage is not part of the
        // button, so it is looked up from the button's parent.
        Assert.Equal(("¤  0.99", "−20%"), (FindButton(shop, "¤  0.79")?.Named<Label>("Price")?.Text, ((UiNode)FindButton(shop, "¤  0.79")!.Parent!.Find("Sale")!).Named<Label>("Off")?.Text));

        festival.OpenStatus = 0;
        App.Advance(2);
        // The end of the festival must take the reduced price away again, without the shop being
        // opened anew.
        Assert.Null(FindButton(shop, "¤  0.79"));
    }

    private static ShopUI Open()
    {
        // The bar of pages has to be there before a page is chosen, or nothing would react to the
        // message. The second at the end gives the shop time to settle.
        Screen.WaitFor<TagUI>();
        HomeMessages.ChoosePage.Send("ShopUI");
        var shop = Screen.WaitFor<ShopUI>();
        App.Advance(1);
        return shop;
    }

    private static int CountButtons(BaseUI shop) => shop.Get("Content").All<Button>().Count(button => button.Name == "Buy_Btn" && button.IsActiveInTree);

    /// <summary>
    /// The text must match exactly, including the two spaces after the currency sign. The result is
    /// null when no visible label has it or the label belongs to no button, which the tests use to
    /// show that an offer is gone.
    /// </summary>
    private static Button? FindButton(BaseUI shop, string text) =>
        shop.Get("Content").All<Label>().FirstOrDefault(label => label.Text == text && label.IsActiveInTree)?.GetAbove<Button>();
}
