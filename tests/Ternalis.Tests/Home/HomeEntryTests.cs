/*
 * Tests the two ways in which other subjects add to home: HomeEntry.All for round buttons and
 * HomeGreeting.All for windows that open by themselves. Both lists are filled in the boot
 * callback, before home is built. The sample classes below let a test switch IsDue at will and
 * record whether Open was called. A greeting opens only on a home screen that is free, and at most
 * one does so per visit.
 */
using Diorama;
using Diorama.Tools;
using Diorama.Ui;
using Ternalis.Tests.Windows;
using Ternalis.UI.MainMenu;
using Ternalis.UI.MineGameMain;

namespace Ternalis.Tests.Home;

/// <summary>Buttons and windows that other subjects add to the home screen.</summary>
public sealed class HomeEntryTests
{
    [Fact]
    public void Entries_come_and_go_in_their_order()
    {
        var (upper, lower) = (new SampleEntry("Upper", order: 1), new SampleEntry("Lower", order: 2));
        lower.IsShown = true;
        // Removes the game's own entries, so that their buttons can't shift the positions compared
        // below. The samples are added in the wrong order on purpose, because Order has to decide.
        using var game = Game.AtHome(boot: () =>
        {
            HomeEntry.All.Clear();
            HomeEntry.All.AddRange([lower, upper]);
        });
        App.Advance(1);
        var first = Find(lower)!.Middle;
        Assert.Null(Find(upper));

        upper.IsShown = true;
        App.Advance(2);
        // The upper entry takes the very place the lower one had, and the lower one moves away
        // from it. When the upper goes, the lower returns to exactly that place.
        Assert.Equal(first, Find(upper)!.Middle);
        Assert.True(Find(lower)!.Middle.Y < first.Y);

        upper.IsShown = false;
        App.Advance(2);
        Pilot.Tap(Find(lower)!);
        App.Advance(0.2);
        Assert.Equal((null, first, 1), (Find(upper), Find(lower)!.Middle, lower.Opened));
    }

    [Fact]
    public void Home_greets_once_a_visit_and_never_over_another_window()
    {
        // The later greeting stands first in the list, so only sorting by Order makes the second
        // one open.
        var greetings = new SampleGreeting[] { new(2), new(1) };
        using var game = Game.AtHome(boot: () => HomeGreeting.All.AddRange(greetings));
        Screen.Open<SettingUI>();
        foreach (var greeting in greetings)
            greeting.IsWaiting = true;
        // Both greetings are due, but the settings cover home. They are put off, not lost, as the
        // next steps show.
        App.Advance(3);
        Assert.Null(Game.Window<AlertUI>());

        Screen.Tap<SettingUI>("closeSetting_Btn");
        Screen.WaitFor<AlertUI>();
        App.Advance(3);
        Assert.Equal((false, true), (greetings[0].HasOpened, greetings[1].HasOpened));

        Screen.Tap<AlertUI>("ConfirmBtn");
        // Time for the second greeting to open, which is still due but must not follow in the same
        // visit.
        App.Advance(3);
        Assert.Null(Game.Window<AlertUI>());
        // The other greeting waits for the next visit.
        Assert.False(greetings[0].HasOpened);
    }

    [Fact]
    public void Greetings_do_not_open_on_the_way_to_a_level()
    {
        var greeting = new SampleGreeting(1);
        using var game = Game.AtHome(20, boot: () => HomeGreeting.All.Add(greeting));
        Game.Player.MagnetTipBool = Game.Player.ClockTipBool = true;
        Screen.Tap<MainMenuUI>("BtnStart");
        // Becomes due only after the start button was tapped, when home is still there behind the
        // window of the level.
        greeting.IsWaiting = true;
        Screen.Tap<GameReadyUI>("StartGame");
        App.Advance(3);
        Assert.False(greeting.HasOpened);
    }

    [Fact]
    public void After_the_reward_of_a_streak_a_greeting_waits_for_the_next_visit()
    {
        var greeting = new SampleGreeting(1);
        using var game = Game.InLevel(20, boot: () => HomeGreeting.All.Add(greeting));
        App.Advance(2);
        greeting.IsWaiting = true;
        // Sets the streak to the length that earns a reward, which then opens at home and takes
        // the place of a greeting for this visit.
        Activities.CurrentContinuousCount = ActivityModel.WinsForReward;
        Activities.CheckContinuousState();

        Game.Control.GoBackHomeUI(false);
        Screen.Tap<CommonRewardUI>("collectBtn");
        App.Advance(3);

        Assert.False(greeting.HasOpened);
    }

    /// <summary>
    /// Home names a button "Btn" plus the entry's name. The result is null while the entry isn't
    /// shown.
    /// </summary>
    private static Button? Find(RoundEntry entry) => Screen.WaitFor<MainMenuUI>().sceneObject.Find($"Btn{entry.Name}") as Button;

    private sealed class SampleEntry(string name, int order) : RoundEntry
    {
        public bool IsShown { get; set; }

        public int Opened { get; private set; }

        public override HomePlace Place => HomePlace.Left;

        public override int Order => order;

        public override string Name => name;

        public override string Icon => "common/star";

        public override string Text => "1/3";

        public override float? Share => 0.33f;

        /// <summary>
        /// Home asks this again and again, so changing IsShown makes the button come or go without
        /// a restart.
        /// </summary>
        public override bool IsDue => IsShown;

        public override void Open() => Opened++;
    }

    private sealed class SampleGreeting(int order) : HomeGreeting
    {
        public bool IsWaiting { get; set; }

        public bool HasOpened { get; private set; }

        public override int Order => order;

        public override bool IsDue => IsWaiting;

        /// <summary>
        /// Opens a real window, so that the tests can see it on the screen and close it, and
        /// reports with true that it did.
        /// </summary>
        public override bool Open()
        {
            HasOpened = true;
            AlertUI.Open(new DialogInfo { onSure = static () => { } });
            return true;
        }
    }
}
