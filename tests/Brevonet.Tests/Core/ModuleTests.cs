/*
 * Checks the life of modules in GameFrameEntry, from GetModule through Init, Start and Update to
 * Shutdown, and of the controllers that MineGameLogicModule runs. The nested modules and Control
 * write their steps into the static Calls list, and the tests compare it as a whole to prove the
 * order. Others throw or stay silent on purpose, to show that a failure is logged without stopping
 * the rest and that a start which gets no answer is given up.
 */
using Diorama;

namespace Brevonet.Tests.Core;

public sealed class ModuleTests
{
    /// <summary>
    /// Static because GetModule creates the modules from their type alone, which leaves no way to
    /// hand them a list.
    /// </summary>
    private static readonly List<string> Calls = [];

    /// <summary>
    /// xunit makes a new instance for each test, so this empties the shared list before each one.
    /// </summary>
    public ModuleTests() => Calls.Clear();

    [Fact]
    public void Modules_run_by_priority_and_end_in_reverse()
    {
        using var game = new TestGame();
        // Registered out of order on purpose: HighModule has priority 10 and must still come
        // first. LowModule and LateModule share 5 and keep the order in which they were
        // registered, and shutdown reverses the whole row.
        GameFrameEntry.GetModule<LowModule>();
        GameFrameEntry.GetModule<HighModule>();
        GameFrameEntry.GetModule<LateModule>();

        TestGame.StartModules();
        GameFrameEntry.Update(0, 0);
        GameFrameEntry.Shutdown();

        Assert.Equal(
            ["init High", "init Low", "init Late", "start High", "start Low", "start Late", "update High", "update Low", "update Late", "end Late", "end Low", "end High"],
            Calls);
        Assert.Empty(GameFrameEntry.GetAllModule());
    }

    [Fact]
    public void A_throwing_module_stops_no_other()
    {
        using var game = new TestGame();
        // BadModule has priority 7 and so runs ahead of LowModule with 5. If its exceptions in
        // Start and Update got through, LowModule would miss those steps.
        GameFrameEntry.GetModule<BadModule>();
        GameFrameEntry.GetModule<LowModule>();

        TestGame.StartModules();
        GameFrameEntry.Update(0, 0);
        GameFrameEntry.Update(0, 0);
        GameFrameEntry.Shutdown();

        Assert.Equal(["init Low", "start Low", "update Low", "update Low", "end Low"], Calls);
        Assert.Equal(3, game.TakeErrors().Count); // start, update once, shutdown
    }

    [Fact]
    public void A_throwing_controller_stops_no_other()
    {
        using var game = new TestGame();
        var logic = GameFrameEntry.GetModule<MineGameLogicModule>();
        TestGame.StartModules();
        // With initNow false nothing runs yet, so InitCtrl is what calls OnInit on both. The
        // failing controller comes first, and controllers are ended in the order of registration,
        // unlike modules.
        logic.RegisterLogicCtr(new Control("bad", throws: true), initNow: false);
        logic.RegisterLogicCtr(new Control("good", throws: false), initNow: false);

        logic.InitCtrl(registerModels: true);
        GameFrameEntry.Update(0, 0);
        GameFrameEntry.Shutdown();

        Assert.Equal(["init bad", "init good", "update bad", "update good", "end bad", "end good"], Calls);
        Assert.Single(game.TakeErrors()); // all logged at the same place
    }

    [Fact]
    public void A_module_that_never_answers_ends_in_a_message()
    {
        using var game = new TestGame();
        GameFrameEntry.GetModule<DeafModule>();

        // DeafModule never calls ReportInitialized, so Step keeps returning false for the whole
        // 15.5 seconds. The error naming the module must have been logged by then.
        Assert.False(App.AdvanceUntil(new ModuleStart().Step, limit: 15.5, frame: 0.1));

        Assert.Contains(game.TakeErrors(), error => error.Contains("The game can't start: its part 'DeafModule'"));
    }

    [Fact]
    public void Shutting_down_cancels_the_timeout_of_a_start()
    {
        using var game = new TestGame();
        GameFrameEntry.Initialize(GameFrameEntry.GetModule<DeafModule>(), null);
        GameFrameEntry.Shutdown();
        // Runs 20 seconds, longer than the 15.5 that are enough for the message in the test above,
        // so a timeout still pending would show up as an error.
        App.Advance(20, 0.1);
        Assert.Empty(game.TakeErrors());
    }

    [Fact]
    public void Only_modules_that_were_initialised_are_shut_down()
    {
        using var game = new TestGame();
        // The module exists but StartModules isn't called, so its Init never ran and Shutdown must
        // pass it over.
        GameFrameEntry.GetModule<LowModule>();
        GameFrameEntry.Shutdown();

        Assert.Empty(Calls);
    }

    private abstract class Recorded : GameFrameModule
    {
        /// <summary>
        /// Shortens the type's name for the list, so LowModule is noted as "Low".
        /// </summary>
        private string Name => GetType().Name.Replace("Module", "");

        public override void Init()
        {
            Calls.Add($"init {Name}");
            // The start waits for this answer from the module; without it the start would end as
            // it does for DeafModule.
            ReportInitialized();
        }

        public override void Start() => Calls.Add($"start {Name}");

        public override void Update(float elapsed, float realElapsed) => Calls.Add($"update {Name}");

        public override void Shutdown() => Calls.Add($"end {Name}");
    }

    private sealed class Control(string name, bool throws) : IControl
    {
        public bool ActiveUpdate { get; set; }

        public void OnInit() => Note("init");

        public void Updata(float elapsed, float realElapsed) => Note("update");

        public void OnDispose() => Note("end");

        private void Note(string step)
        {
            // Noted before throwing, so the list shows that the step was reached even when it
            // fails.
            Calls.Add($"{step} {name}");
            if (throws)
                throw new InvalidOperationException(step);
        }
    }

    private sealed class HighModule : Recorded
    {
        public override int Priority => 10;
    }

    private sealed class LowModule : Recorded
    {
        public override int Priority => 5;
    }

    private sealed class LateModule : Recorded
    {
        public override int Priority => 5;
    }

    private sealed class BadModule : GameFrameModule
    {
        public override int Priority => 7;

        public override void Init() => ReportInitialized();

        public override void Start() => throw new InvalidOperationException("start");

        public override void Update(float elapsed, float realElapsed) => throw new InvalidOperationException("update");

        public override void Shutdown() => throw new InvalidOperationException("shutdown");
    }

    private sealed class DeafModule : GameFrameModule
    {
        public override void Init() { }
    }
}
