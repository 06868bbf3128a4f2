/*
 * Buys passes and ad removals in a simulated game, then changes the computer, the account or the
 * clock to see what is left of them. Each test creates a LoginGame, pays through the purchase
 * window with Buy and reads the result with IsStillSubscriber, HasPass or HasAds. These helpers
 * work on whatever game is running at that moment, so they must be called after the MoveTo or
 * SwitchTo whose effect they check. The spans given to MoveTo shift the clock and add up from call
 * to call.
 */
using Diorama;
using Diorama.Tools;
using Diorama.Ui;
using VyrSDK;

namespace Ternalis.Desktop.Tests;

/// <summary>Passes and ad-free periods last as long as paid for: on two computers, for two players, and with wrong clocks.</summary>
public sealed class BoughtTimeTests
{
    /// <summary>
    /// In hundredths, like Money in the ledger, thus 30.00. It has to cover the purchases of a
    /// whole test.
    /// </summary>
    private const int Plenty = 3000;
    private const string Week = "VEMORA.week";
    private const string Month = "VEMORA.month";
    private const string NoAdsForADay = "VEMORA.TemporaryRemoveADFull";

    private static bool HasPass => Models.Get<GameModel>().VIP_Buy_Coin_Mult;

    private static bool HasAds => !AdsManager.Instance.IsOpenRemoveAds_Override();

    [Fact]
    public void A_pass_runs_and_ends_on_another_computer_too()
    {
        using var game = new LoginGame(money: Plenty) { Account = 1 };
        LoginGame.LogIn();
        Buy(Week);
        game.MoveTo(1);
        LoginGame.LogIn();
        Assert.True(IsStillSubscriber());

        game.MoveTo(1, TimeSpan.FromDays(8));
        Assert.False(IsStillSubscriber());
        Assert.True(Models.Get<PurchaseModel>().PruductCanBuy(Week));
    }

    // Both computers have changed the record of purchases since the last login there.
    [Fact]
    public void A_pass_is_not_lost_to_a_purchase_made_offline_on_another_computer()
    {
        using var game = new LoginGame(money: Plenty) { Account = 1 };
        game.MoveTo(1);
        LoginGame.LogIn();
        game.Line = Line.NoNetwork;
        // The ledger is replaced by one with money only, so the next purchase can be paid while no
        // earlier order is listed.
        game.Kill(() => File.WriteAllText(game[DesktopGame.Ledger], $$"""{"Money":{{Plenty}}}"""));
        Buy(IapConst.RemoveAds);

        game.Line = Line.Good;
        game.MoveTo(0);
        LoginGame.LogIn();
        Buy(Month);
        game.MoveTo(1);
        LoginGame.LogIn();
        Assert.Equal((true, true), (IsStillSubscriber(), Models.Get<PurchaseModel>().HasRemovedAds));
    }

    [Fact]
    public void The_next_player_has_a_pass_of_his_own_or_none()
    {
        using var game = new LoginGame(money: Plenty) { Account = 1 };
        LoginGame.LogIn();
        Buy(Month);
        Assert.True(game.SwitchTo(2));
        Assert.False(IsStillSubscriber());
        Buy(Month);
        Assert.True(game.SwitchTo(1));
        Assert.True(IsStillSubscriber());
        game.MoveTo(0, TimeSpan.FromDays(32));
        Assert.False(IsStillSubscriber());
    }

    // The store knows the pass only on the computer where it was bought. On the other one, only the player's record has it.
    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void A_start_with_a_wrong_clock_takes_no_pass(int computer)
    {
        var year = TimeSpan.FromDays(365);
        using var game = new LoginGame(money: Plenty) { Account = 1 };
        LoginGame.LogIn();
        Buy(Month);
        game.MoveTo(computer);
        LoginGame.LogIn();

        game.MoveTo(computer, year);
        Assert.False(IsStillSubscriber());
        // The two shifts of 365 days cancel out, so the month has hardly begun again and must
        // still count, although the start before saw it as over.
        game.MoveTo(computer, -year);
        Assert.True(IsStillSubscriber());
    }

    [Fact]
    public void A_pass_that_was_bought_with_an_empty_clock_begins_when_it_is_set()
    {
        using var game = new LoginGame(new DateTimeOffset(2020, 1, 1, 0, 0, 0, TimeSpan.Zero), Plenty);
        Buy(Week);
        Assert.True(HasPass);
        game.MoveTo(0, TimeSpan.FromDays(3000));
        Assert.True(IsStillSubscriber());
        // The week counts from the first start with a set clock, not from 2020: after 6 days it
        // still runs, and after 2 more, 8 in all, it is over.
        game.MoveTo(0, TimeSpan.FromDays(6));
        Assert.True(IsStillSubscriber());
        game.MoveTo(0, TimeSpan.FromDays(2));
        Assert.False(IsStillSubscriber());
    }

    /// <param name="isForGood">The first player has removed ads permanently.</param>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_day_without_ads_ends_for_the_next_player_and_nothing_else_does(bool isForGood)
    {
        using var game = new LoginGame(money: Plenty) { Account = 1 };
        LoginGame.LogIn();
        Buy(isForGood ? IapConst.RemoveAds : NoAdsForADay);
        Assert.True(game.SwitchTo(2));
        if (isForGood)
            Buy(NoAdsForADay);
        Assert.False(HasAds);

        game.MoveTo(0, TimeSpan.FromDays(2));
        LoginGame.GoHome();
        App.Advance(1);
        // The paid day is over after two days in both cases. Only the permanent removal can still
        // keep ads away.
        Assert.Equal(isForGood, !HasAds);
    }

    private static void Buy(string product)
    {
        LoginGame.GoHome();
        App.Advance(1);
        Models.Get<PurchaseModel>().RequestBuyProduct(product, "", true, false);
        App.Advance(1);
        // Last throws if there is no such button, so a purchase that opens no window fails here
        // and not in a later assertion.
        Pilot.Tap(UiRoot.Of(UiLayer.System).All<Button>().Last(static shown => shown.Name == "BtnBuy"));
        App.Advance(1);
    }

    /// <summary>
    /// Asks the game to check the subscription before reading the flag, since the flag alone could
    /// still hold the state from before the clock or player changed.
    /// </summary>
    private static bool IsStillSubscriber()
    {
        LoginGame.GoHome();
        App.Advance(1);
        ShopMessages.CheckSubscription.Send();
        App.Advance(0.1);
        return HasPass;
    }
}
