/*
 * Checks the pocket money that pays for purchases: how won levels fill it, where it stops, and how
 * the shop spends it. Won levels are reported by sending the message directly, so no level has to
 * be played. The results are read from the balance text that the game shows.
 */
using Diorama;
using Diorama.Tools;
using Diorama.Ui;
using VyrSDK;

namespace Ternalis.Desktop.Tests;

public sealed class PocketMoneyTests
{
    private static string Balance => IapManager.Instance.GetBalanceStatic();

    [Fact]
    public void Each_day_with_a_won_level_brings_pocket_money()
    {
        using var game = new DesktopGame();
        Assert.Equal("Pocket money: ¤  1.00", Balance);
        // The days pass before the win. A second win on the same day adds nothing, and three days
        // away bring a single 0.25 when the next level is won: 1.50 becomes 1.75, not 2.25.
        foreach (var (days, money) in ((int, string)[])[(0, "1.25"), (0, "1.25"), (1, "1.50"), (3, "1.75")])
        {
            Clock.SetWall(Clock.Wall.AddDays(days));
            LevelMessages.Won.Send();
            Assert.Equal($"Pocket money: ¤  {money}", Balance);
        }
    }

    [Fact]
    public void Pocket_money_is_limited_to_thirty()
    {
        // The amount is in hundredths: 29.90 and 0.25 would make 30.15, which is cut to 30.00.
        using var game = new DesktopGame(money: 2990);
        LevelMessages.Won.Send();
        Assert.Equal("Pocket money: ¤  30.00", Balance);
    }

    [Theory]
    [InlineData("VEMORA.coins1", 500, "¤  0.01", "")]
    [InlineData("VEMORA.coins2", 0, "¤  1.00", "Days with a win still needed: 4")]
    public void The_shop_sells_what_the_money_is_enough_for_and_tells_when_it_will_be(string product, int coins, string rest, string hint)
    {
        // The game starts with 1.00. The first product leaves 0.01 of it; the second needs four
        // more wins at 0.25, so its price lies above 1.75 and not above 2.00.
        using var game = new DesktopGame();
        App.Advance(0.1);
        var before = Models.Get<GameModel>().Coins;
        Models.Get<PurchaseModel>().RequestBuyProduct(product, "", true, false);
        App.Advance(1);
        var box = (UiNode)UiRoot.Of(UiLayer.System).Children[^1];
        // A hint that exists but is hidden counts as no hint.
        Assert.Equal(hint, box.Named<Label>("Missing") is { IsActiveInTree: true } missing ? missing.Text : "");

        // The list is made before the first tap, since tapping may change the tree that is being
        // searched.
        foreach (var button in box.All<Button>().Where(button => button.Name is "BtnBuy" or "BtnShort" && button.IsActiveInTree).ToList())
            Pilot.Tap(button);
        App.Advance(1);
        // A box that is still open has sold nothing and must be cancelled before the game goes on.
        if (App.IsSuspended)
            Pilot.Tap(box.Named<Button>("BtnCancel")!);
        App.Advance(1);

        Assert.Equal((before + coins, $"Pocket money: {rest}", false), (Models.Get<GameModel>().Coins, Balance, App.IsSuspended));
    }
}
