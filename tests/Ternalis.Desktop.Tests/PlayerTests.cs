/*
 * Checks what the player writes, sets, rates and permits, mostly by acting, restarting the game
 * and looking at what is left. The tests open a window through the managers that the game itself
 * uses, drive it with simulated taps and keys, and move time on with App.Advance so that windows
 * can open and close. Screen, OpenNote and Tap serve the windows of the system layer, while the
 * rating, account and permission tests search other layers. Each test disposes its own
 * DesktopGame, but the models and managers are reached through static members.
 */
using System.Numerics;
using Brevonet;
using Diorama;
using Diorama.Content;
using Diorama.Inputs;
using Diorama.Scenes;
using Diorama.Tools;
using Diorama.Ui;
using Ternalis.UI.MineGameMain;
using VyrSDK;
using VyrSDK.IDFA;

namespace Ternalis.Desktop.Tests;

public sealed class PlayerTests
{
    /// <summary>
    /// The first child of the system layer. It is looked up anew at each use and throws when no
    /// window is open there.
    /// </summary>
    private static UiNode Screen => (UiNode)UiRoot.Of(UiLayer.System).Children[0];

    [Fact]
    public void Unsent_feedback_is_kept_until_it_is_saved()
    {
        using var game = new DesktopGame();
        OpenNote();
        Pilot.Type("More rabbits!");
        App.Step();
        // Enter starts a new line in the note instead of sending it, as the expected text shows.
        Pilot.Hit(Key.Enter);
        App.Step();
        Pilot.Type("And a dinosaur.");
        App.Step();
        // Escape closes the note without saving, so the text has to survive as a draft until after
        // the restart.
        Pilot.Hit(Key.Escape);
        App.Advance(0.5);

        game.Restart();
        OpenNote();
        Assert.Equal("More rabbits!\nAnd a dinosaur.", Screen.Named<TextField>("Note")!.Text);
        Tap("BtnSave");
        // Assert.Single demands exactly one feedback file. The saved text ends with a line break
        // that the text field didn't have.
        Assert.Equal("More rabbits!\nAnd a dinosaur.\n", File.ReadAllText(Assert.Single(Directory.GetFiles(game["Services/feedback"]))));

        App.Advance(3);
        OpenNote();
        // Saving clears the draft, and an empty note can't be saved, so the button is off.
        Assert.Equal(("", false), (Screen.Named<TextField>("Note")!.Text, Screen.Named<Button>("BtnSave")!.Interactable));
    }

    [Fact]
    public void Turning_analytics_off_deletes_the_old_file()
    {
        using var game = new DesktopGame();
        // The file of events is not there at once, so the test waits six seconds before it looks,
        // and again after the restart.
        App.Advance(6);
        Assert.True(File.Exists(game["Services/events.txt"]));
        AppUserManager.Instance.ShowGDPRDialogStatic();
        App.Advance(1);
        Tap("TglDiary");
        Tap("BtnOk");
        game.Restart();
        App.Advance(6);
        // Looks for any text file in the folder, so writing the events under another name would
        // fail as well.
        Assert.Empty(Directory.GetFiles(game["Services"], "*.txt"));
    }

    [Fact]
    public void Settings_count_at_once_and_for_the_next_start()
    {
        using var game = new DesktopGame();
        SDKToolManager.Instance.StartSettingStatic_M("");
        App.Advance(0.2); // its buttons can't be pressed yet
        Pilot.Hit(Key.Escape);
        App.Advance(1);
        Assert.Empty(UiRoot.Of(UiLayer.System).Children);

        SDKToolManager.Instance.StartSettingStatic_M("");
        App.Advance(1);
        // Unlike the quit question or the consent window, the settings leave the game running.
        Assert.False(App.IsSuspended);
        Screen.Named<Slider>("Music")!.Value = 0.25f;
        Tap("Ge");
        Pilot.Hit(Key.F11);
        App.Advance(0.2);
        Assert.Equal((true, false), (View.FullScreen, Screen.Named<Toggle>("TglFullScreen")!.On));
        // The German label is on the open window already, without a restart.
        Assert.Contains("Vollbild", Pilot.Texts());
        Pilot.Hit(Key.Escape);
        App.Advance(2);

        game.Restart();
        // The sound volume was not touched and must still be 1, which shows that the two sliders
        // are stored separately.
        Assert.Equal((0.25f, 1f, ELangType.Ge), (GlobalData.MusicGameVolume, GlobalData.SoundGameVolume, LangModule.LangTypeStatic));
    }

    [Fact]
    public void The_volume_can_be_set_with_the_whole_knob_and_the_whole_bar()
    {
        using var game = new DesktopGame();
        SDKToolManager.Instance.StartSettingStatic_M("");
        App.Advance(1);
        var slider = Screen.Named<Slider>("Music")!;
        var knob = (UiNode)slider.Child("Knob")!;
        var bar = (UiNode)slider.Child("Bar")!;

        // Grabs the knob a quarter of its width to the right of its centre, since a press there
        // must count as much as one in the middle.
        Pilot.Press(knob.ToScreen(knob.Rect.Center + new Vector2(knob.Rect.Width / 4, 0)));
        App.Step();
        Pilot.MoveTo(slider.ToScreen(slider.Rect.Center));
        App.Step();
        Pilot.Release();
        App.Step();

        // The pointer rests on the middle of the slider, so the value must be one half, within a
        // hundredth.
        Assert.Equal(0.5f, slider.Value, 0.01f);

        // Presses five units inside the left end of the bar, without dragging. The value must be
        // exactly 0, so the outermost part of the bar already counts as the end.
        Pilot.Press(bar.ToScreen(bar.Rect.Center - new Vector2(bar.Rect.Width / 2 - 5, 0)));
        App.Step();
        Assert.Equal(0, slider.Value);
    }

    [Fact]
    public void Home_asks_for_a_rating_after_enough_wins_in_a_row()
    {
        using var game = new DesktopGame();
        // Only one window opens by itself on each visit.
        HomeGreeting.All.RemoveAll(static greeting => greeting.GetType().Name != "RatingGreeting");
        LoginGame.GoHome();
        var wins = ConfigMgr.Instance.settingConfig.EvaluateContinueLevelCount;

        // One win below the limit must not bring the question; the same wait with the full number
        // must.
        Models.Get<GameModel>().EvaluateContinueLevelCount = wins - 1;
        App.Advance(3);
        Assert.Null(FifthStar());
        Models.Get<GameModel>().EvaluateContinueLevelCount = wins;
        App.Advance(3);
        Assert.NotNull(FifthStar());
        // Showing the window is enough to settle the matter, even though no star was tapped.
        Assert.False(GameControl.I.IsRatingDue);

        // The button of the fifth star is named "5", so finding it anywhere on the stage means
        // that the rating window is open.
        static Node? FifthStar() => Stage.Find("5");
    }

    /// <param name="stars">The button that the player taps.</param>
    /// <param name="isAskedBack">Whether the game asks what could be better.</param>
    [Theory]
    [InlineData("5", false)]
    [InlineData("3", true)]
    public void Players_who_have_rated_are_not_asked_again(string stars, bool isAskedBack)
    {
        using var game = new DesktopGame();
        // The result tells whether the question is shown at all; the end of the test relies on the
        // same value being false.
        Assert.True(AppUserManager.Instance.ShowEvaluate_M(closed: null));
        App.Advance(0.5);
        var window = (UiNode)UIModule.GetUINode(EUINode.UIMessage).Children[^1];
        Pilot.Tap(window.Named<Button>(stars)!);
        App.Advance(0.5);
        // Five stars close the window, so both values are false. Three stars keep it open with the
        // button for the further question, so both are true.
        Assert.Equal((isAskedBack, isAskedBack), (window.Active, window.Named<Button>("NewBtnTrue")!.IsActiveInTree));
        if (isAskedBack)
        {
            // The rating is given, so the pointer lights no more stars.
            var last = window.Named<Button>("5")!;
            Pilot.MoveTo(last.ToScreen(last.Rect.Center));
            App.Advance(0.5);
            // The pointer is on the fifth star, yet the three stars of the given rating must stay
            // the only lit ones.
            Assert.Equal(3, window.Named<UiNode>("Choise")!.Children.OfType<Picture>().Count(star => star.Active));
            Assert.Equal("star_place", last.Children.OfType<Picture>().First().Sprite!.Name);
        }

        // Two days pass, so a mere limit of one question a day would not be enough to pass.
        game.Restart(TimeSpan.FromDays(2));
        Assert.False(AppUserManager.Instance.ShowEvaluate_M(closed: null));
    }

    [Fact]
    public void An_invitation_can_be_pasted_anywhere()
    {
        using var game = new DesktopGame();
        AppUserManager.Instance.ShowShare("Play along!", "");
        Assert.Equal("Play along!", Device.Clipboard);
    }

    /// <param name="isMeant">The device reports that the account was left, and the game asks whether to delete everything.</param>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Progress_goes_only_when_the_player_has_said_so(bool isMeant)
    {
        using var game = new DesktopGame();
        // A recognisable amount that tells kept progress from a new start.
        Models.Get<GameModel>().Coins = 777;
        App.Advance(1);
        SDKMessage.Send("serverLoginStateExitCallBack");
        App.Advance(1);
        // The answer is found by its translated text, because the test goes through the buttons of
        // the whole story layer.
        var answer = BrevonetLang.Get(isMeant ? BrevonetLangKey.True : BrevonetLangKey.Fasle);
        Pilot.Tap(UiRoot.Of(UiLayer.UIStory).All<Button>().First(button => button.Text == answer));
        App.Advance(1);

        game.Restart();
        // After "yes" the 777 coins must be gone, and after "no" they must still be there.
        Assert.Equal(isMeant, Models.Get<GameModel>().Coins != 777);
    }

    [Fact]
    public void A_permission_given_while_the_player_looks_is_rewarded_at_once()
    {
        using var game = new DesktopGame();
        var host = new Host();
        VyrSDKManager.Instance.OtherPlatformSdk = host;
        AppSetting.EPlatformType = EReleasePlatform.RPWebGL_DY;
        // The view is added to its layout by hand, so that the test can pass its own callback and
        // count the rewards.
        var (entry, paid) = ((UiNode)Assets.Now<Template>(IDFAEntryView.Layout)!.Create(UIModule.GetUINode(EUINode.UIPopup)), 0);
        entry.Add(new IDFAEntryView { ReceiveAwardCallBack = () => paid++ });
        App.Advance(2);
        // Permission starts at 0, so the button that asks for it is shown and nothing has been
        // paid.
        Assert.Equal((0, true), (paid, entry.Named<Button>("btnOpenIDFA")!.Active));
        host.Permission = 1;
        App.Advance(3);
        // The view notices the change to 1 without a tap or a reopening, and in three seconds it
        // pays once, not again and again.
        Assert.Equal((1, true), (paid, entry.Named<UiNode>("objReceiveTips")!.Active));
    }

    private static void OpenNote()
    {
        AppUserManager.Instance.ShowFeedback();
        App.Advance(1);
    }

    private static void Tap(string button)
    {
        Pilot.Tap(Screen.Named<UiNode>(button)!);
        App.Advance(0.5);
    }

    /// <summary>
    /// Stands in for the platform, so that a test can change the tracking permission while the game
    /// runs.
    /// </summary>
    private sealed class Host : ISDK
    {
        public int Permission { get; set; }

        public override int GetATTrackStateStatic() => Permission;
    }
}
