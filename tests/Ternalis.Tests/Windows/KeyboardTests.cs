/*
 * Plays from home through a level and back with Tab, Enter and Escape alone. Press moves the focus
 * to a named element and hits Enter, GoOn relies on the button that Enter presses without a focus,
 * and Hit sends one key and lets a second pass. The steps build on each other, so a window left
 * open by one would break the next.
 */
using Brevonet;
using Diorama;
using Diorama.Inputs;
using Diorama.Tools;
using Diorama.Ui;
using Ternalis.UI.MainMenu;
using Ternalis.UI.MineGameMain;

namespace Ternalis.Tests.Windows;

public sealed class KeyboardTests
{
    [Fact]
    public void From_home_through_a_level_and_home_again_without_a_mouse()
    {
        using var game = Game.AtHome(level: 5);
        App.Advance(1);

        Press<MainMenuUI>("BtnSetting");
        Press<SettingUI>("AudioToggle");
        Assert.True(Screen.Get<SettingUI, Toggle>("AudioToggle").HasFocus);
        // A second Escape doesn't ask whether to quit while the window still closes.
        var asked = 0;
        MsgDispatcher.AddEventListener(GlobalEventType.AndroidBackKey, _ => asked++);
        Pilot.Hit(Key.Escape);
        // A tenth of a second leaves the window in the middle of closing when the second Escape
        // arrives. The counter shows whether that key got through as a back key.
        App.Advance(0.1);
        Hit(Key.Escape);
        Assert.Equal((null, 0), (Game.Window<SettingUI>(), asked));
        // The focus returns to the button that opened the window.
        Assert.True(Screen.Get<MainMenuUI, Button>("BtnSetting").HasFocus);

        Press<MainMenuUI>("BtnStart");
        // Two helpers are explained on the way.
        for (var i = 0; i < 3; i++)
            GoOn<GameReadyUI>();
        Game.Until(() => Game.Control.GameState == GameState.Gaming);
        var hints = Game.Player.GetPropCount(PropType.NOTICE);
        Press<GamePlayUI>("BtnNotice");
        Assert.Equal(hints - 1, Game.Player.GetPropCount(PropType.NOTICE));

        Hit(Key.Escape);
        Press<GameSettingUI>("BtnReset");
        Press<StayQuitUI>("BtnHome");
        // Confirming the question only leads to the window before the next attempt, and Enter
        // there starts it.
        GoOn<FreeMagnetUI>();
        Game.Until(() => Game.Control.GameState == GameState.Gaming);
        Hit(Key.Escape);
        GoOn<GameSettingUI>();
        Assert.Null(Game.Window<GameSettingUI>());

        Game.Control.OnGameSuccess();
        GoOn<GameStarUI>();
        Game.Until(() => Game.Control.SceneState == SceneState.Main);
        Assert.Equal(6, Game.Player.CurLevel);
    }

    /// <summary>
    /// Tab is hit up to 30 times, with a frame after each so that the focus can move. An element
    /// that can't be reached fails the test by name instead of looping on.
    /// </summary>
    private static void Press<T>(string name) where T : BaseUI
    {
        var element = Screen.Get<T, UiNode>(name);
        App.Advance(1);
        for (var i = 0; i < 30 && !element.HasFocus; i++)
        {
            Pilot.Hit(Key.Tab);
            App.Step();
        }
        Assert.True(element.HasFocus, $"Tab doesn't lead to '{name}'.");
        Hit(Key.Enter);
    }

    private static void GoOn<T>() where T : BaseUI
    {
        // Without a focus, Enter presses the window's green button.
        Screen.WaitFor<T>();
        // Gives the window time to open fully and take keys before Enter is hit.
        App.Advance(3);
        Hit(Key.Enter);
    }

    private static void Hit(Key key)
    {
        Pilot.Hit(key);
        App.Advance(1);
    }
}
