/*
 * Checks the state machines made by FsmManager: when states are entered, left and destroyed, which
 * wrong calls throw, and how errors inside a state are contained. The test class is itself the
 * owner of the machines, so the nested states reach its _calls list through fsm.Owner. Recorded
 * subscribes its states to event 1, which leads to Closed, and to event 2, which leads to Jammed,
 * and the tests move the machines by firing these numbers.
 */
namespace Brevonet.Tests.Core;

public sealed class StateMachineTests
{
    private readonly List<string> _calls = [];

    [Fact]
    public void States_change_within_the_call_and_end_with_the_machine()
    {
        using var game = new TestGame();
        var machines = GameFrameEntry.GetModule<FsmManager>();
        TestGame.StartModules();
        var machine = machines.CreateFsm("door", this, new Open(), new Closed());

        machine.Start<Open>();
        // The two arguments differ so that the next line can tell them apart: the time in a state
        // counts the first, 0.5, and not the real time of 2.
        GameFrameEntry.Update(0.5f, 2);
        Assert.Equal(0.5f, machine.CurrentStateTime);
        // The handler changes the state before FireEvent returns, so Closed is current without
        // another update.
        machine.FireEvent(this, 1);
        Assert.IsType<Closed>(machine.CurrentState);
        // Destroying leaves the current state with isShutdown true, where an ordinary change
        // passes false, and then destroys the states in the order they were given.
        machines.DestroyFsm(machine);

        Assert.Equal(
            ["init Open", "init Closed", "enter Open", "leave Open False", "enter Closed", "leave Closed True", "destroy Open", "destroy Closed"],
            _calls);
        Assert.True(machine.IsDestroyed);
        Assert.Null(machines.GetFsm<StateMachineTests>("door"));
    }

    [Fact]
    public void Wrong_calls_throw_an_explanation()
    {
        using var game = new TestGame();
        var machines = GameFrameEntry.GetModule<FsmManager>();
        // Created without a name, so the messages name the machine by the full name of its owner's
        // type, and a second unnamed one for the same owner type collides with it.
        var machine = machines.CreateFsm(this, new Open());
        var name = typeof(StateMachineTests).FullName;

        Fails($"Already exist FSM '{name}'.", () => machines.CreateFsm(this, new Open()));
        // The order of these calls matters: this one needs a machine that hasn't started, and the
        // failed start of Closed must leave it able to start Open afterwards.
        Fails("Current state is invalid.", () => machine.FireEvent(this, 1));
        Fails($"FSM '{name}' can not start state '{typeof(Closed).FullName}' which is not exist.", machine.Start<Closed>);
        machine.Start<Open>();
        Fails("FSM is running, can not start again.", machine.Start<Open>);
        // Event 1 asks for Closed, which this machine was never given. This exception reaches the
        // caller, unlike the ones that a state's own code throws.
        Fails($"FSM '{name}' can not change state to '{typeof(Closed).FullName}' which is not exist.", () => machine.FireEvent(this, 1));
        Fails("You must initialize procedure first.", () => _ = GameFrameEntry.GetModule<ProcedureManager>().CurrentProcedure);

        static void Fails(string message, Action action) => Assert.Equal(message, Assert.Throws<BrevonetException>(action).Message);
    }

    [Fact]
    public void A_state_that_throws_on_leaving_holds_nothing_up()
    {
        using var game = new TestGame();
        var machines = GameFrameEntry.GetModule<FsmManager>();
        // Jammed throws whenever it is left, here by event 1 and again when the machine is
        // destroyed after event 2 has led back to it. Both times the machine carries on, and a
        // single error is recorded.
        var machine = machines.CreateFsm(this, new Jammed(), new Closed());

        machine.Start<Jammed>();
        machine.FireEvent(this, 1);
        Assert.IsType<Closed>(machine.CurrentState);
        machine.FireEvent(this, 2);
        Assert.True(machines.DestroyFsm(machine));

        Assert.Equal((true, false), (machine.IsDestroyed, machine.IsRunning));
        Assert.Equal(["destroy Jammed", "destroy Closed"], _calls.TakeLast(2));
        Assert.Single(game.TakeErrors());
    }

    [Fact]
    public void Errors_in_a_state_do_not_reach_the_caller()
    {
        using var game = new TestGame();
        var machine = GameFrameEntry.GetModule<FsmManager>().CreateFsm(this, new Faulty());
        machine.Start<Faulty>();
        machine.FireEvent(this, 1);
        Assert.IsType<Faulty>(machine.CurrentState);
        // One error comes from OnEnter and one from each of the two handlers of event 1, so the
        // second handler runs although the first has thrown.
        Assert.Equal(3, game.TakeErrors().Count);
    }

    [Fact]
    public void A_state_may_end_its_machine_while_it_is_left()
    {
        using var game = new TestGame();
        // Last destroys the machine from its own OnLeave, in the middle of the change to Closed.
        // The change must stop there and not enter a state of a destroyed machine.
        var machine = GameFrameEntry.GetModule<FsmManager>().CreateFsm(this, new Last(), new Closed());

        machine.Start<Last>();
        machine.FireEvent(this, 1);

        Assert.Equal((true, false), (machine.IsDestroyed, machine.IsRunning));
        Assert.DoesNotContain("enter Closed", _calls);
    }

    private abstract class Recorded : FsmState<StateMachineTests>
    {
        protected override void OnInit(IFsm<StateMachineTests> fsm)
        {
            fsm.Owner._calls.Add($"init {GetType().Name}");
            // Event 1 works just in machines that were given Closed; elsewhere ChangeState throws,
            // which the test of wrong calls relies on.
            SubscribeEvent(1, (machine, _, _) => ChangeState<Closed>(machine));
            SubscribeEvent(2, (machine, _, _) => ChangeState<Jammed>(machine));
        }

        protected override void OnEnter(IFsm<StateMachineTests> fsm) => fsm.Owner._calls.Add($"enter {GetType().Name}");

        protected override void OnLeave(IFsm<StateMachineTests> fsm, bool isShutdown) => fsm.Owner._calls.Add($"leave {GetType().Name} {isShutdown}");

        protected override void OnDestroy(IFsm<StateMachineTests> fsm) => fsm.Owner._calls.Add($"destroy {GetType().Name}");
    }

    private sealed class Open : Recorded;

    private sealed class Closed : Recorded;

    /// <summary>
    /// Replaces the recording OnLeave, so no "leave Last" appears in the list.
    /// </summary>
    private sealed class Last : Recorded
    {
        protected override void OnLeave(IFsm<StateMachineTests> fsm, bool isShutdown) => GameFrameEntry.GetModule<FsmManager>().DestroyFsm(fsm);
    }

    private sealed class Jammed : Recorded
    {
        protected override void OnLeave(IFsm<StateMachineTests> fsm, bool isShutdown) => throw new InvalidOperationException("jammed");
    }

    /// <summary>
    /// Doesn't derive from Recorded, so event 1 has the two throwing handlers and no change of
    /// state.
    /// </summary>
    private sealed class Faulty : FsmState<StateMachineTests>
    {
        protected override void OnInit(IFsm<StateMachineTests> fsm)
        {
            SubscribeEvent(1, (_, _, _) => throw new InvalidOperationException("event"));
            SubscribeEvent(1, (_, _, _) => throw new InvalidOperationException("its next handler"));
        }

        protected override void OnEnter(IFsm<StateMachineTests> fsm) => throw new InvalidOperationException("enter");
    }
}
