/*
 * Drives the game through its debug console: typed commands, buttons that open windows, and
 * functions that change the player, the level or the day. TestConsole starts the game and finds
 * the console's pages and buttons, while GmReflection.GmStrParse takes commands as text without
 * the console's windows. A test issues a command, advances the app until it has worked, and reads
 * the result from the game's own state. A new player has 3 of each helper tested here, which the
 * expected counts include.
 */
using Brevonet;
using CommonGameModule.Debugger;
using Diorama;
using Diorama.Tools;
using Diorama.Ui;
using Ternalis.UI.MineGameMain;

namespace Ternalis.Tests.Debugger;

public class CommandTests
{
    [Fact]
    public void Every_window_opens_with_something_to_see_by_its_button()
    {
        // These windows may open without any text, so only errors are checked for them.
        string[] wordless = ["FMainUI", "ItemCountUI", "LodingUI", "Mask_OpenBoxUI", "RayUI", "ShieldClickUI", "TipTextUI", "ViewQueueManageMaskUI"];
        using var game = TestConsole.AtHome(level: 30);
        // All buttons fit into the view.
        (TestConsole.Now.WindowScale, TestConsole.Now.WindowRect) = (0.25f, new Area(0, 0, View.Width * 4, View.Height * 4));

        foreach (var window in WindowOpener.All)
        {
            var name = WindowOpener.NameOf(window);
            Call(name);
            // Words may appear late, while a window loads. Waiting ends as soon as there are some,
            // and fails after 10 seconds.
            Assert.True(App.AdvanceUntil(() => wordless.Contains(name) || HasWords(window), 10), $"{name} has nothing to show.");
            // Errors are taken after each window, so that they are reported under the name of the
            // one that caused them.
            Assert.Equal("", string.Join("", game.TakeErrors().Select(error => $"{name}: {error}")));
            // These four stay open; each other window is closed so that it can't get in the way of
            // the next.
            if (name is not ("MainMenuUI" or "TagUI" or "GamePlayUI" or "RingPlayUI"))
                WindowOpener.Close(window);
        }

        Call("ShieldClickUI");
        Call("Close ShieldClickUI");
        Assert.Null(Game.Window<ShieldClickUI>());

        static void Call(string button)
        {
            // Set for each call, as the console may not be unfolded after the previous one.
            TestConsole.Now.ShowFullWindow = true;
            TestConsole.Select("Test/Windows");
            TestConsole.Tap(button);
            App.Advance(0.5);
        }

        // Hidden or empty labels don't count, nor does a window that isn't open.
        static bool HasWords(Type window) => WindowOpener.Find(window)?.All<Label>().Any(static label => label.IsActiveInTree && label.Text.Length > 0) == true;
    }

    [Fact]
    public void Commands_jump_to_a_level_from_home_and_from_the_board()
    {
        using var game = TestConsole.AtHome();
        // None of these four lines may do anything: wrong case, a leading space, a level that is
        // no number, and a command not known here. The player stays at level 12, at home, with 3
        // magnets.
        GmReflection.GmStrParse("jumplevel 20");
        GmReflection.GmStrParse(" JumpLevel 20");
        GmReflection.GmStrParse("JumpLevel twenty");
        GmReflection.GmStrParse("AddItem 3001 5");
        Assert.Equal((12, SceneState.Main, 3), (Game.Player.CurLevel, Game.Control.SceneState, Game.Player.GetPropCount(PropType.MAGNET)));

        GmReflection.GmStrParse("JumpLevel 20");
        Game.Until(() => Game.Control.GameState == GameState.Gaming);
        Assert.Equal(20, Game.Control.CurIndentLvConfig.id);
        App.Advance(1);
        // Leaves the window of the won level open or about to open. The jump must clear it away
        // along with the old level.
        Game.Control.OnGameSuccess();
        GmReflection.GmStrParse("JumpLevel 21");
        Assert.Equal(21, Game.Control.CurIndentLvConfig.id);
        Assert.Null(Game.Window<GameStarUI>());
        App.Advance(1);
        GmReflection.GmStrParse("JumpLevel 25");
        App.Advance(1);
        // The new level waits until "Try again!" is closed.
        Assert.Equal((25, GameState.Paused), (Game.Control.CurIndentLvConfig.id, Game.Control.GameState));
    }

    [Fact]
    public void Buttons_get_what_was_typed()
    {
        using var game = TestConsole.AtHome();
        TestConsole.Select(DebugCostomControl.WindowPath);
        // Taps the field by the "1" it holds, which Backspace then removes. Otherwise the typed
        // text would be joined to it.
        TestConsole.Tap("1");
        Pilot.Hit(Diorama.Inputs.Key.Backspace);
        App.Advance(0.1);
        Pilot.Type("3001 5");
        App.Advance(0.1);
        TestConsole.Tap(GloabalDesc.添加道具标题);

        // The 3 magnets of a new player and the 5 typed.
        Assert.Equal(8, Game.Player.GetPropCount(PropType.MAGNET));
    }

    [Fact]
    public void Testers_change_the_player_the_moment_and_the_day()
    {
        using var game = TestConsole.AtHome();
        TestConsole.Select("Test/Player");
        TestConsole.Tap("+10000");
        TestConsole.Tap("Play this level");
        Game.Until(() => Game.Control.GameState == GameState.Gaming);
        TestConsole.Select("Test/Moments");
        TestConsole.Tap("The level is won");
        Assert.NotNull(Game.Window<GameStarUI>());
        Assert.True(Game.Player.Coins >= 10000);

        var today = GameDay.Today;
        // Unfolds the console again after the won level, so that its pages can be selected.
        TestConsole.Now.ShowFullWindow = true;
        TestConsole.Select("Test/Clock");
        TestConsole.Tap("+1 day");
        Assert.Equal(today + 1, GameDay.Today);
    }

    [Fact]
    public void The_next_game_has_the_console_and_its_own_functions_once()
    {
        using var game = TestConsole.AtHome();
        var console = TestConsole.Now;
        TestConsole.Select(DebugCostomControl.WindowPath);

        GameFrameEntry.StartGame("Ternalis", "");
        // The restart first ends the running game. In this gap the game's own page must be gone
        // from the console, although the console itself lives on.
        Game.Until(() => !MineGameMain.EnterGame);
        Assert.Null(console.GetDebuggerWindow(DebugCostomControl.WindowPath));
        Game.Until(() => MineGameMain.EnterGame);

        Assert.Same(console, TestConsole.Now);
        App.Advance(0.05);
        // Single fails both if the function is missing and if the second start has registered it
        // twice.
        Assert.Single(DebugGui.Texts(), GloabalDesc.跳关);
    }

    [Fact]
    public void Taps_at_the_edge_call_the_reporter_with_all_functions()
    {
        using var game = TestConsole.AtHome();
        MsgDispatcher.SendMessage(GlobalEventType.AppChangeTestMode, 1);
        App.Advance(0.1);
        TestConsole.Tap("game custom function");
        TestConsole.Tap(GloabalDesc.很多道具);
        // The function adds to the 3 that the player has, so these are taken off before comparing.
        Assert.Equal(999999, Game.Player.GetPropCount(PropType.Thunder) - 3);
        TestConsole.Tap(GloabalDesc.清空货币);
        Assert.Equal((0, 0, 0), (Game.Player.Coins, Game.Player.HpValue, Game.Player.GetPropCount(PropType.Thunder)));

        // The same message a second time switches the reporter off again and removes its
        // functions.
        MsgDispatcher.SendMessage(GlobalEventType.AppChangeTestMode, 1);
        App.Advance(0.1);
        Assert.False(ReportExtensionGameCustom.I.isUse);
        Assert.DoesNotContain(GloabalDesc.很多道具, DebugGui.Texts());
    }
}
