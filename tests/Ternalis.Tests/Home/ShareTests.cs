/*
 * Shares repeatedly, leaves the window right after the last tap, and checks the coins paid, the
 * faster lives and the daily count.
 */
using Diorama;
using Diorama.Ui;
using Ternalis.Tests.Windows;
using Ternalis.UI.MainMenu;

namespace Ternalis.Tests.Home;

public sealed class ShareTests
{
    /// <param name="taps">Once a second, as fast as the button allows.</param>
    [Theory]
    [InlineData(2, 2, false)]
    [InlineData(12, 10, true)]
    public void Each_share_pays_once_until_the_day_is_full_however_early_the_player_leaves(int taps, int paid, bool isFaster)
    {
        using var game = Game.AtHome();
        var (before, reward) = (Game.Player.Coins, ConfigMgr.Instance.settingConfig.Share_Coins);
        var window = Screen.Open<ShareUI>();
        for (var i = 0; i < taps; i++)
        {
            window.Get<Button>("BtnShare").Click();
            App.Advance(1.1);
        }
        window.CloseSelf();
        // Shares still under way when the window closed get time to pay. Of 12 taps only 10 are
        // paid.
        App.Advance(20);
        Assert.Equal((before + paid * reward, isFaster), (Game.Player.Coins, Game.Player.Get_Hp_Share_Speed()));
        Assert.Equal(paid, Game.Player.GetShareCount());

        // The count belongs to a calendar day, so moving the clock on empties it.
        Clock.SetWall(Clock.Wall.AddDays(1));
        Assert.Equal(0, Game.Player.GetShareCount());
    }
}
