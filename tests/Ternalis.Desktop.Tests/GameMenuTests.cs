/*
 * Drives the change between the game and the menu of games, in both directions and at awkward
 * moments. The tests leave with BackToGameGameMenu, wait until BtnPlay exists and start again with
 * it, while MineGameMain.EnterGame tells whether the game is running. Since everything happens in
 * one program, objects in static fields and in Stage.Lasting outlive a round, and the tests look
 * there for leftovers. Waiting for a state with Until comes before each tap, because leaving and
 * starting take several frames.
 */
using Brevonet;
using Diorama;
using Diorama.Inputs;
using Diorama.Scenes;
using Diorama.Tools;
using Diorama.Ui;
using VyrSDK;

namespace Ternalis.Desktop.Tests;

/// <summary>Leaving the game for the menu of games and starting it again, without any leftovers from the first run.</summary>
public sealed class GameMenuTests
{
    // Without web request agents, which are kept for reuse.
    private static string Lasting => string.Join(" ", Stage.Lasting.Children.Select(node => node.Name).Where(name => name != nameof(EngineWebRequestAgentHelper)).Order());

    [Fact]
    public void A_game_that_was_left_begins_again_in_the_same_program()
    {
        using var game = new DesktopGame();
        DesktopGame.Until(() => GameControl.I.GetGameState() == nameof(GamePlayState));
        // The old GameControl is kept to prove that a new one is made. The set collects the names
        // of the lasting nodes after each start; a node that piled up would make the joined text
        // longer and add a second entry.
        var (first, lasting) = (GameControl.I, new HashSet<string>());
        Models.Get<GameModel>().CurLevel = 7;

        for (var round = 0; round < 3; round++)
        {
            // The game is left while paused, to show below that the pause doesn't carry over into
            // the next run.
            GlobalData.PauseGame(true);
            GameFrameEntry.BackToGameGameMenu();
            DesktopGame.Until(() => Find<Button>("BtnPlay") is not null && TransitionAnima.state == TransitionAnimaType.Show);
            App.Advance(1);
            Assert.False(MineGameMain.EnterGame);
            Assert.Equal("7", Find<Label>("TxtLevel")!.Text);

            Pilot.Tap(Find<Button>("BtnPlay")!);
            DesktopGame.Until(() => MineGameMain.EnterGame && TransitionAnima.state == TransitionAnimaType.Show);
            App.Advance(1);
            Assert.NotSame(first, GameControl.I);
            Assert.False(GameFrameEntry.IsPauseGame);
            Assert.Equal(7, Models.Get<GameModel>().CurLevel);
            lasting.Add(Lasting);

            GameControl.I.StartGame();
            DesktopGame.Until(() => GameControl.I.GetGameState() == nameof(GamePlayState));
            App.Advance(2);
        }

        Assert.Single(lasting);
        GameControl.I.OnGameSuccess();
        // Level 7 was won once, so 8 is next. A listener left over from one of the three earlier
        // runs could count the success again.
        Assert.Equal((8, "Pocket money: ¤  1.25"), (Models.Get<GameModel>().CurLevel, IapManager.Instance.GetBalanceStatic()));
    }

    [Fact]
    public void In_the_menu_Escape_asks_before_the_program_ends()
    {
        using var game = new DesktopGame();
        GameFrameEntry.BackToGameGameMenu();
        DesktopGame.Until(() => Find<Button>("BtnPlay") is not null);
        App.Advance(1);

        Pilot.Hit(Key.Escape);
        App.Advance(1);
        Assert.NotNull(Find<Button>("BtnStay"));
        // The first Escape opens the question, the second one closes it and must leave the menu as
        // it was.
        Pilot.Hit(Key.Escape);
        App.Advance(1);
        Assert.Null(Find<Button>("BtnStay"));
        Assert.NotNull(Find<Button>("BtnPlay"));
    }

    [Fact]
    public void Leaving_twice_opens_one_menu_that_starts_one_game()
    {
        using var game = new DesktopGame();
        for (var i = 0; i < 2; i++) // then once more from the menu
        {
            GameFrameEntry.BackToGameGameMenu();
            // The second call comes before the first has had any time to run, so two menus could
            // be opened.
            GameFrameEntry.BackToGameGameMenu();
            DesktopGame.Until(() => Find<Button>("BtnPlay") is not null && TransitionAnima.state == TransitionAnimaType.Show);
            App.Advance(1);
            Assert.Single(UiRoot.Of(UiLayer.System).All<Button>(), button => button.Name == "BtnPlay");
        }

        Pilot.Tap(Find<Button>("BtnPlay")!);
        DesktopGame.Until(() => Find<Button>("BtnPlay") is null);
        // Asks for another game while the first is still starting. The request must have no
        // effect: one Ternalis node, and the same app name.
        SDKMessage.Send(nameof(VyrSDKManager.showEngineGame), """{"gameName":"Other"}""");
        DesktopGame.Until(() => MineGameMain.EnterGame);
        App.Advance(1);
        Assert.Single(Stage.Lasting.Children, node => node.Name == "Ternalis");
        Assert.Equal("Ternalis", GlobalData.MineAppName);
    }

    [Fact]
    public void The_menu_can_be_used_if_a_game_was_left_while_it_was_starting()
    {
        using var game = new DesktopGame();
        GameFrameEntry.StartGame("Ternalis", "");
        App.Advance(0.6);
        // Makes sure that the start is really unfinished; otherwise the test would only leave a
        // running game.
        Assert.False(MineGameMain.EnterGame);
        GameFrameEntry.StartOtherEngineGame(2, "Other");
        DesktopGame.Until(() => Find<Button>("BtnPlay") is not null);
        App.Advance(1);
        Pilot.Tap(Find<Button>("BtnPlay")!);
        DesktopGame.Until(() => MineGameMain.EnterGame);
    }

    [Fact]
    public void A_video_that_runs_while_the_game_is_left_still_pays()
    {
        using var game = new DesktopGame();
        DesktopGame.Until(() => GameControl.I.GetGameState() == nameof(GamePlayState));
        Models.Get<GameModel>().Coins = 200;
        AdsManager.Instance.ShowVide(default, (_, isWatched) => Models.Get<GameModel>().CoinChange(isWatched, 100));
        GameFrameEntry.BackToGameGameMenu();
        // Both must hold at once: the video has suspended the program and the game is already
        // gone. Only then does the reward arrive without the game that asked for it.
        DesktopGame.Until(() => App.IsSuspended && !MineGameMain.EnterGame);

        DesktopGame.Until(() => Find<Button>("BtnPlay") is not null);
        Find<Button>("BtnPlay")!.Click();
        DesktopGame.Until(() => MineGameMain.EnterGame);

        // 200 coins before the video and 100 for watching it, paid once and kept through the new
        // start.
        Assert.Equal(300, Models.Get<GameModel>().Coins);
    }

    [Fact]
    public void A_purchase_that_begins_while_the_game_is_left_can_be_answered()
    {
        using var game = new DesktopGame();
        DesktopGame.Until(() => GameControl.I.GetGameState() == nameof(GamePlayState));
        GameFrameEntry.BackToGameGameMenu();
        // Long enough for leaving to begin, but the purchase is requested before the menu is
        // there.
        App.Advance(0.2);
        Models.Get<PurchaseModel>().RequestBuyProduct("VEMORA.ads", "", true, false);
        DesktopGame.Until(() => Find<Button>("BtnBuy") is not null);
        App.Advance(1);
        Pilot.Tap(Find<Button>("BtnCancel")!);
        DesktopGame.Until(() => Find<Button>("BtnPlay") is not null && Find<Button>("BtnBuy") is null);
        // Amounts are shown with a dot, as in 1.25, so a label with one would be a remnant of the
        // purchase window.
        Assert.DoesNotContain(UiRoot.Of(UiLayer.System).All<Label>(), label => label.Text.Contains('.'));
    }

    /// <summary>
    /// Looks through the screens of the system layer in turn and returns null if none has the
    /// element, so it can be polled while screens come and go.
    /// </summary>
    private static T? Find<T>(string name) where T : UiNode =>
        UiRoot.Of(UiLayer.System).Children.OfType<UiNode>().Select(screen => screen.Named<T>(name)).FirstOrDefault(found => found is not null);
}
