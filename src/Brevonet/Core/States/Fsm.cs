/*
 * A state machine that holds one object per state class and has at most one current state. The
 * constructor registers the states, Start enters the first, Update passes time to the current one,
 * and ChangeState leaves it and enters the next. Shutdown leaves the current state, destroys them
 * all and can't be undone. States share values through the named data, which lasts across changes
 * of state.
 */
using Diorama;

namespace Brevonet;

internal sealed class Fsm<T> : FsmBase, IFsm<T> where T : class
{
    /// <summary>
    /// Keyed by the exact class, so looking up a base class finds nothing.
    /// </summary>
    private readonly Dictionary<Type, FsmState<T>> _states = [];
    private readonly Dictionary<string, Variable> _data = [];
    private float _stateTime;
    private bool _isDestroyed;

    public Fsm(string? name, T owner, IReadOnlyList<FsmState<T>> states) : base(name)
    {
        Owner = owner ?? throw new BrevonetException("FSM owner is invalid.");
        if (states is null || states.Count == 0)
            throw new BrevonetException("FSM states is invalid.");

        foreach (var state in states)
        {
            if (state is null)
                throw new BrevonetException("FSM states is invalid.");
            if (!_states.TryAdd(state.GetType(), state))
                throw new BrevonetException($"FSM '{FullName}' state '{state.GetType().FullName}' is already exist.");
            // Called while the states are still being added: with A, B and C, the OnInit of B
            // finds A and itself but not yet C. An exception here ends the construction.
            state.OnInit(this);
        }
    }

    public T Owner { get; }
    public FsmState<T>? CurrentState { get; private set; }
    public override Type OwnerType => typeof(T);
    public override int FsmStateCount => _states.Count;
    public override bool IsRunning => CurrentState is not null;
    public override bool IsDestroyed => _isDestroyed;
    public override string? CurrentStateName => CurrentState?.GetType().FullName;
    public override float CurrentStateTime => _stateTime;

    public void Start<TState>() where TState : FsmState<T> => Start(typeof(TState));

    /// <summary>
    /// Only for the first state. It also throws after Shutdown, because no states are left by then.
    /// </summary>
    public void Start(Type stateType)
    {
        if (IsRunning)
            throw new BrevonetException("FSM is running, can not start again.");

        Enter(GetState(stateType)
            ?? throw new BrevonetException($"FSM '{FullName}' can not start state '{stateType.FullName}' which is not exist."));
    }

    public bool HasState<TState>() where TState : FsmState<T> => HasState(typeof(TState));

    public bool HasState(Type stateType) => _states.ContainsKey(stateType);

    public TState? GetState<TState>() where TState : FsmState<T> => (TState?)GetState(typeof(TState));

    public FsmState<T>? GetState(Type stateType) => _states.GetValueOrDefault(stateType);

    public void FireEvent(object sender, int eventId, object? userData = null)
    {
        var state = Current();
        // The handlers are fixed when the event fires, so the rest still run if one fails or
        // changes the state. Only a BrevonetException ends the loop.
        foreach (var handler in Delegate.EnumerateInvocationList(state.HandlersOf(eventId)))
            Run(() => handler(this, sender, userData));
    }

    public bool HasData(string name) => _data.ContainsKey(Valid(name));

    /// <summary>
    /// Null if the name is unknown; a value of another type makes the cast throw.
    /// </summary>
    public TData? GetData<TData>(string name) where TData : Variable => (TData?)GetData(name);

    public Variable? GetData(string name) => _data.GetValueOrDefault(Valid(name));

    public void SetData(string name, Variable value) => _data[Valid(name)] = value;

    public bool RemoveData(string name) => _data.Remove(Valid(name));

    public override void Update(float elapsed, float realElapsed)
    {
        if (CurrentState is null)
            return;
        // Added before OnUpdate, so a state sees 0.5 in its first update of 0.5 seconds and 0.75
        // after another of 0.25. Real time isn't counted.
        _stateTime += elapsed;
        CurrentState.OnUpdate(this, elapsed, realElapsed);
    }

    public override void Shutdown()
    {
        // A state may destroy the machine when it is left.
        if (_isDestroyed)
            return;
        // Set before any state is called, so a Shutdown or ChangeState from within OnLeave doesn't
        // leave the state a second time.
        _isDestroyed = true;

        if (CurrentState is { } last)
            Guard.Run(() => last.OnLeave(this, isShutdown: true), FullName);
        CurrentState = null;
        _stateTime = 0;

        // States and data are cleared only afterwards, so OnDestroy can still look them up.
        foreach (var state in _states.Values)
            Guard.Run(() => state.OnDestroy(this), FullName);
        _states.Clear();
        _data.Clear();
    }

    internal void ChangeState(Type stateType)
    {
        // Both states are checked before anything happens: an unknown type throws and leaves the
        // machine in its current state.
        var last = Current();
        var next = GetState(stateType)
            ?? throw new BrevonetException($"FSM '{FullName}' can not change state to '{stateType.FullName}' which is not exist.");

        // A destroyed machine enters no other state.
        if (!_isDestroyed)
            Guard.Run(() => last.OnLeave(this, isShutdown: false), FullName);
        // Asked again because OnLeave may have shut the machine down; entering would bring it back
        // to life.
        if (!_isDestroyed)
            Enter(next);
    }

    private void Enter(FsmState<T> state)
    {
        // Time and state are set before OnEnter, so that a state can change to another one from
        // within it.
        _stateTime = 0;
        CurrentState = state;
        Run(() => state.OnEnter(this));
    }

    // Exceptions in a state are logged, but incorrect use of the machine is reported to the caller.
    private void Run(Action call)
    {
        try
        {
            call();
        }
        catch (Exception error) when (error is not BrevonetException)
        {
            Log.Error(error, FullName);
        }
    }

    /// <summary>
    /// Throws before Start and after Shutdown, as there is no current state then.
    /// </summary>
    private FsmState<T> Current() => CurrentState ?? throw new BrevonetException("Current state is invalid.");

    private static string Valid(string name) =>
        string.IsNullOrEmpty(name) ? throw new BrevonetException("Data name is invalid.") : name;
}
