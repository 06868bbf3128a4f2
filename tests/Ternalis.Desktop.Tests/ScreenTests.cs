/*
 * Checks the windows that lie over the game and interrupt it: that they suspend it, that Escape or
 * a button leads back, and that quitting takes a clear answer. The state is read from
 * App.IsSuspended, from the children of the system layer and from the Quitting event. Waiting
 * times matter, because windows need some time to open and close after the key or tap.
 */
using Brevonet;
using Diorama;
using Diorama.Inputs;
using Diorama.Tools;
using Diorama.Ui;
using Ternalis.UI.MainMenu;
using Ternalis.UI.MineGameMain;
using VyrSDK;

namespace Ternalis.Desktop.Tests;

public sealed class ScreenTests
{
    /// <summary>
    /// Turns on the breaks between levels for the tests that need one.
    /// </summary>
    private const string WithBreaks = """{"Interstitials":true}""";

    /// <summary>
    /// The actions are only stored here. They run inside the test, once its game exists.
    /// </summary>
    public static TheoryData<string, Action> Screens => new()
    {
        { "quit", () => SDKToolManager.Instance.ShowExitDialog() },
        { "privacy", () => SDKToolManager.Instance.GotoPrivacyPolicyStatic() },
        { "terms", () => SDKToolManager.Instance.GotoTermsServiceStatic() },
        { "feedback", () => AppUserManager.Instance.ShowFeedback() },
        { "consent", () => AppUserManager.Instance.ShowGDPRDialogStatic() },
        { "break", () => AdsManager.Instance.ShowInterst(false) },
    };

    [Theory]
    [MemberData(nameof(Screens))]
    public void Escape_leads_back_into_the_game(string name, Action open)
    {
        using var game = new DesktopGame(WithBreaks);
        open();
        App.Advance(1);
        Assert.True(App.IsSuspended, name);
        Pilot.Hit(Key.Escape);
        App.Advance(0.5);
        Assert.False(App.IsSuspended, name);
        // The window must be gone altogether, not merely hidden while the game runs on.
        Assert.Empty(UiRoot.Of(UiLayer.System).Children);
    }

    [Fact]
    public void In_the_first_level_Escape_asks_whether_to_quit_and_before_it_does_nothing()
    {
        using var game = new DesktopGame();
        game.Restart();
        Pilot.Hit(Key.Escape);
        App.Advance(1);
        Assert.True(App.IsSuspended);
        // The second Escape takes the question back instead of confirming it.
        Pilot.Hit(Key.Escape);
        App.Advance(1);
        Assert.False(App.IsSuspended);
    }

    [Fact]
    public void Home_appears_after_a_question_during_the_start()
    {
        using var game = new DesktopGame();
        // Set and left to run for a second before the restart, so that the next start finds a
        // player who is past the first level.
        Models.Get<GameModel>().CurLevel = 2;
        App.Advance(1);
        game.Restart();
        var windows = GameFrameEntry.GetModule<UIModule>();
        // The home window has finished loading at this point, so the question falls into the last
        // part of the start.
        Assert.True(App.AdvanceUntil(() => windows.GetUI<MainMenuUI>()!.Await().IsCompleted));

        // The question ends in the frame in which the start counts as slow, which opens the loading screen.
        using (App.Suspend())
            App.Advance(40 / 60.0);
        App.Advance(3);

        // The loading screen may have opened in between, but it must not stay over a home that is
        // ready.
        Assert.Null(windows.GetUI<LodingUI>());
    }

    [Theory]
    [InlineData("BtnLeave", true)]
    [InlineData("BtnStay", false)]
    public void The_game_ends_only_when_the_player_says_so(string button, bool isOver)
    {
        using var game = new DesktopGame();
        var hasQuit = false;
        // Only records the request; the test process itself goes on.
        App.Quitting += () => hasQuit = true;
        SDKToolManager.Instance.ShowExitDialog();
        App.Advance(1);
        Pilot.Tap(((UiNode)UiRoot.Of(UiLayer.System).Children[0]).Named<Button>(button)!);
        App.Advance(1);
        Assert.Equal(isOver, hasQuit);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Closing_the_window_loses_nothing_without_a_question(bool inLevel)
    {
        using var game = new DesktopGame();
        Models.Get<GameModel>().CurLevel = 2;
        if (inLevel)
        {
            GameControl.I.StartGame();
            DesktopGame.Until(static () => GameControl.I.GetGameState() == nameof(GamePlayState));
            App.Advance(2);
        }
        // A folder under the name of the new file makes writing fail, which is how the test gets
        // an error while saving.
        Directory.CreateDirectory(LocalFileCrypt.DataFile(nameof(GameModel), perUser: true) + ".new"); // where the game would write
        // Gives the game a change that still has to be saved.
        Models.Get<GameModel>().CoinChange(true, 1);
        var hasQuit = false;
        App.Quitting += () => hasQuit = true;
        Pilot.Close();
        App.Advance(1);
        // Inside a level, closing first brings a question, and its home button leads on. At home
        // there is none, so the block is skipped.
        if (GameFrameEntry.GetModule<UIModule>().GetUI<StayQuitUI>() is { } question)
        {
            Pilot.Tap(question.Get<Button>("BtnHome"));
            App.Advance(1);
        }
        // The first attempt must not quit: the failed save is reported instead, so the player
        // learns that something would be lost.
        Assert.Equal((false, true), (hasQuit, Pilot.Texts().Contains(BrevonetLang.Get(GFLangKey.SaveDataError))));
        // After the warning, a second attempt ends the game although saving is still impossible;
        // otherwise the window could never be closed.
        Pilot.Close();
        App.Step();
        Assert.True(hasQuit);
        // The save was made to fail on purpose, so its errors are taken out before the game is
        // disposed.
        game.TakeErrors();
    }

    [Fact]
    public void A_tap_anywhere_ends_the_break()
    {
        using var game = new DesktopGame(WithBreaks);
        AdsManager.Instance.ShowInterst(false);
        App.Advance(0.5);
        // The middle of the view, where no particular button is aimed at.
        Pilot.Tap(new System.Numerics.Vector2(View.Width, View.Height) / 2);
        App.Advance(0.4);
        Assert.False(App.IsSuspended);
    }

    [Fact]
    public void A_message_replaces_the_last_one_and_goes_by_itself()
    {
        using var game = new DesktopGame();
        SDKToolManager.Instance.ShowToast("first");
        App.Advance(1);
        SDKToolManager.Instance.ShowToast("second");
        App.Advance(1);
        // Two seconds after the first message, the first label found must be the second one, so
        // they don't queue up or lie over each other.
        Assert.Equal("second", UiRoot.Of(UiLayer.System).First<Label>()!.Text);
        // The second message is now three seconds old.
        App.Advance(2);
        Assert.Empty(UiRoot.Of(UiLayer.System).Children);
    }
}
