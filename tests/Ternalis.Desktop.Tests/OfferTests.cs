/*
 * Plays eighty random rounds of offers from a given seed and then compares the player's coins and
 * helpers with what the paid orders should have brought. ComeHome restarts the game and lets an
 * offer open, and Answer reacts to whichever offer window is found. The test reads its starting
 * totals after the first visit home and sums the shop rows of the paid orders at the end, so goods
 * that are lost, doubled or given without payment break the equation.
 */
using Brevonet;
using Diorama;
using Diorama.Inputs;
using Diorama.Tools;
using Diorama.Ui;
using Ternalis.UI;
using Ternalis.UI.MainMenu;
using Ternalis.UI.MineGameMain;

namespace Ternalis.Desktop.Tests;

public sealed class OfferTests
{
    private const double Frame = 0.05; // seconds; long, because nothing has to look smooth

    // Props that may run out.
    private static readonly int[] Short = [2001, 2002, 3002, 3004, 3005, 3006, 3007];

    private static GameModel Player => Models.Get<GameModel>();

    private static PopGiftModel Offers => Models.Get<PopGiftModel>();

    private static UIModule Windows => GameFrameEntry.GetModule<UIModule>();

    /// <summary>
    /// SingleOrDefault throws when two of these windows are open together, so reading this also
    /// checks that offers don't pile up.
    /// </summary>
    private static BaseUI? Offer => Windows.UIList.Values.SingleOrDefault(window => window is OfferUI or GiftMenuUI);

    // Random offers that are bought, declined, left until they expire, or interrupted by a kill.
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void Goods_match_the_ledger_after_an_evening_of_random_offers(int seed)
    {
        using var game = new DesktopGame(money: 1_000_000);
        Player.CurLevel = 40;
        Player.OnSave();
        Offers.HasBuy_LittlePig = true;
        Offers.OnSave();
        ComeHome(game);
        var random = new Random(seed);
        // Read after the first visit home, so that nothing given on the way there counts as
        // bought.
        var start = (Player.Coins, DesktopGame.Helpers);
        for (var i = 0; i < 80; i++)
        {
            // Next(7) yields 0 to 6, and the second argument picks the prop that is said to run
            // short.
            Offers.CallEvent((PopMomentType)random.Next(7), Short[random.Next(Short.Length)]);
            App.Advance(2, Frame);
            // With no offer window open but offers waiting in the menu, the menu is opened so that
            // they can be answered as well.
            if (Offer is null && GiftMenuUI.Offers.Count > 0)
                Windows.Show<GiftMenuUI>();
            App.Advance(1, Frame);
            Answer(random);
            App.Advance(random.NextDouble() * 3, Frame);
            // Home opens one offer a visit.
            if (random.Next(2) == 0)
                ComeHome(game, random.Next(30));
        }
        ComeHome(game);

        var paid = game.Paid;
        // Guards the test itself: with fewer than five purchases the sums below would prove
        // little.
        Assert.InRange(paid.Count, 5, 50);
        ShopMessageConfig[] rows = [.. paid.Select(order => ShopConfigManager.Instance.GetShopMessageConfigByProductID((string?)order!["Product"])!)];
        Assert.Equal(
            (start.Coins + rows.Sum(row => row.coinCount + row.NoAdsCoins), start.Helpers + rows.Sum(row => row.GetProp.Sum(prop => prop.datas[1]))),
            (Player.Coins, DesktopGame.Helpers));
        // A product that was paid for must be marked as bought wherever it occurs in the gift
        // list; entries of other products pass.
        Assert.All(rows, row => Assert.All(Offers.PopGiftList, item => Assert.True(item.productID != row.productID || item.isParchased_ever)));
    }

    private static void ComeHome(DesktopGame game, int hours = 0)
    {
        game.Restart(TimeSpan.FromHours(hours));
        // Other greetings would give rewards, too.
        HomeGreeting.All.RemoveAll(static greeting => greeting.GetType().Name != "OfferGreeting");
        Player.HasPlayedGame = true;
        App.Advance(2, Frame);
    }

    private static void Answer(Random random)
    {
        if (Offer is not { } offer)
            return;
        // 0 lets the offer expire, 1 presses Escape, and 2 and 3 tap the price, so about half of
        // the answers try to buy.
        var choice = random.Next(4);
        if (choice == 0)
            Clock.SetWall(Clock.Wall.AddHours(25));
        else if (choice == 1)
            Pilot.Hit(Key.Escape);
        else
            Pilot.Tap((UiNode)offer.sceneObject.Find("Buy_Btn")!);
        App.Advance(1, Frame);
        // A suspended game means that the payment box is open, as the last child of the system
        // layer. One in four purchases is cancelled there.
        if (App.IsSuspended)
            Pilot.Tap(((UiNode)UiRoot.Of(UiLayer.System).Children[^1]).Named<Button>(random.Next(4) == 0 ? "BtnCancel" : "BtnBuy")!);
    }
}
