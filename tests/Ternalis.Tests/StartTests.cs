/*
 * Boots a fresh game, waits until the play window has replaced the loading window, and checks the
 * first level, coins, lives and three of each helper from 3001 to 3007.
 */
using Ternalis.UI.MineGameMain;

namespace Ternalis.Tests;

public sealed class StartTests
{
    [Fact]
    public void A_new_player_starts_in_the_first_level()
    {
        using var game = new Game();

        Game.Until(() => Game.Window<GamePlayUI>() is not null && Game.Window<LodingUI>() is null);

        Assert.Equal(GameState.Gaming, Game.Control.GameState);
        Assert.Equal((1, 100, 5), (Game.Player.CurLevel, Game.Player.Coins, Game.Player.HpValue));
        Assert.Equal(Enumerable.Repeat(3, 7), Enumerable.Range(3001, 7).Select(Game.Player.GetPropCount));
    }
}
