using Diorama;
using Diorama.Inputs;
using Diorama.Tools;
using Diorama.Ui;
using Ternalis.Tests.Match;
using Ternalis.Tests.Windows;
using Ternalis.UI.MineGameMain;

namespace Ternalis.Tests.Gifts;

public sealed class LuckyCardTests
{
    [Fact]
    public void Cards_follow_the_levels_of_the_table_and_pay_what_they_show_each_once()
    {
        using var game = Board.Open(level: 18);
        Game.WatchVideos();
        Game.Control.OnGameSuccess();
        Screen.Tap<GameStarUI>("BtnStart");
        var window = Screen.WaitFor<FlipCardUI>();
        App.Advance(6);
        Cards.UpdataData(fromServer: false); // as a login does
        Game.Player.Coins = 100;
        var (album, helpers) = (Game.AlbumCards, Game.Helpers);

        foreach (var button in new[] { "ClickBtn", "ADBtn", "BuyBtn" })
        {
            var card = window.sceneObject.All<Button>().First(shown => shown.Name == button && Pilot.WhyNotTappable(shown) is null);
            // The cards return after an interruption, until the first one is taken.
            Assert.Equal(button == "ClickBtn", Game.Player.HasFlipCards);
            Pilot.Tap(card);
            // A second tap on the same card must do nothing.
            Pilot.Tap(card);
            App.Advance(2);
            // Enter buys no card that isn't selected.
            Pilot.Hit(Key.Enter);
            App.Advance(0.1);
        }
        App.Advance(6);

        Assert.True(window.IsDisposed);
        Assert.Equal((100 + 60 - 30, album + 1, helpers + 1), (Game.Player.Coins, Game.AlbumCards, Game.Helpers));
        Assert.Equal($"{Game.Player.Coins:N0}", Screen.Text<MainMenuUI>("TxtCoin"));
        Assert.False(Game.Player.HasFlipCards);
        Assert.Equal(1, Game.Player.FlipLevel);
    }
}
