/*
 * Holds the lifecycle hooks of a state and its event handlers, which are combined into one
 * delegate per event id. Subclasses override the hooks and add or remove handlers; HandlersOf
 * returns the combined delegate for an event, or null if there is none. State changes are passed
 * on to the machine.
 */
namespace Brevonet;

/// <summary>One state of a machine. It can change the state from any of its methods; the change happens immediately.</summary>
public abstract class FsmState<T> where T : class
{
    private readonly Dictionary<int, FsmEventHandler<T>> _handlers = [];

    protected internal virtual void OnInit(IFsm<T> fsm) { }

    protected internal virtual void OnEnter(IFsm<T> fsm) { }

    protected internal virtual void OnUpdate(IFsm<T> fsm, float elapsed, float realElapsed) { }

    protected internal virtual void OnLeave(IFsm<T> fsm, bool isShutdown) { }

    /// <summary>
    /// An override must call the base method, or the handlers stay subscribed.
    /// </summary>
    protected internal virtual void OnDestroy(IFsm<T> fsm) => _handlers.Clear();

    protected void ChangeState<TState>(IFsm<T> fsm) where TState : FsmState<T> => ChangeState(fsm, typeof(TState));

    protected void ChangeState(IFsm<T> fsm, Type stateType)
    {
        // Null fails this test too, as does an IFsm<T> of any other class.
        if (fsm is not Fsm<T> machine)
            throw new BrevonetException("FSM is invalid.");
        machine.ChangeState(stateType);
    }

    protected void SubscribeEvent(int eventId, FsmEventHandler<T> handler)
    {
        var others = _handlers.GetValueOrDefault(eventId);
        // Adding to null gives just the handler, so the first subscription needs no special case.
        // A handler added twice runs twice.
        _handlers[eventId] = others + Valid(handler);
    }

    protected void UnsubscribeEvent(int eventId, FsmEventHandler<T> handler)
    {
        Valid(handler);
        if (!_handlers.TryGetValue(eventId, out var all))
            return;

        // Removing A from A + B leaves B; removing B then gives null, and the entry goes. A
        // handler that was not subscribed leaves the delegate unchanged.
        if (all - handler is { } others)
            _handlers[eventId] = others;
        else
            _handlers.Remove(eventId);
    }

    internal FsmEventHandler<T>? HandlersOf(int eventId) => _handlers.GetValueOrDefault(eventId);

    private static FsmEventHandler<T> Valid(FsmEventHandler<T> handler) =>
        handler ?? throw new BrevonetException("Event handler is invalid.");
}
