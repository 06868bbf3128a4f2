using Brevonet;
using CommonGameModule.Login;
using Diorama;

namespace Ternalis.Desktop.Tests;

public sealed class LoginTests
{
    private static GameModel Player => Models.Get<GameModel>();
    private static MathLoginProcedure Login => LoginControl.I.loginProcedure;
    private static (int Level, int Coins, int Magnets) Progress => (Player.CurLevel, Player.Coins, Player.GetPropCount((int)PropType.MAGNET));

    [Fact]
    public void The_progress_follows_the_player_into_his_account_and_comes_back_from_it()
    {
        using var game = new DesktopGame();
        Play();
        var played = Progress;
        LogIn();
        Assert.Equal((1, played), (GlobalData.IsSynLocalData, Progress));

        game.Restart();
        Assert.Equal(played, Progress);
        Assert.True(App.AdvanceUntil(() => Login.IsSucssLogin, 10));
        Assert.Equal(played, Progress);

        game.Restart(between: () => Directory.Delete(game["LocalFile"], recursive: true));
        Assert.NotEqual(played, Progress);
        // A new player begins in the first level. It isn't taken from under his hands.
        LoginControl.I.CheckServerConnection(null);
        App.Advance(40);
        Assert.NotEqual(played, Progress);
        GameControl.I.GoBackHomeUI(false);
        Assert.True(App.AdvanceUntil(() => Login.IsSucssLogin));
        Assert.Equal(played, Progress);
        game.Restart();
        Assert.Equal(played, Progress);
    }

    private static void Play()
    {
        Player.CurLevel += 3;
        Player.CoinChange(true, 123);
        Player.AddProp((int)PropType.MAGNET, 2);
    }

    private static void LogIn()
    {
        LoginControl.I.CheckServerConnection(null);
        Assert.True(App.AdvanceUntil(() => Login.IsSucssLogin, 60));
        App.Advance(0.1);
    }
}
