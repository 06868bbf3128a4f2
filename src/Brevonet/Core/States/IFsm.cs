/*
 * Gives access to a machine's owner, its states, its events and the named data they share. Start
 * takes the first state, but the interface has no method for later changes. Those go through
 * FsmState.ChangeState, which accepts only an Fsm<T>.
 */
namespace Brevonet;

public interface IFsm<T> where T : class
{
    string Name { get; }
    string FullName { get; }
    T Owner { get; }
    int FsmStateCount { get; }
    bool IsRunning { get; }
    bool IsDestroyed { get; }
    FsmState<T>? CurrentState { get; }
    float CurrentStateTime { get; }

    void Start<TState>() where TState : FsmState<T>;
    void Start(Type stateType);
    bool HasState<TState>() where TState : FsmState<T>;
    bool HasState(Type stateType);
    TState? GetState<TState>() where TState : FsmState<T>;
    FsmState<T>? GetState(Type stateType);

    void FireEvent(object sender, int eventId, object? userData = null);

    bool HasData(string name);
    TData? GetData<TData>(string name) where TData : Variable;
    Variable? GetData(string name);
    void SetData(string name, Variable value);
    bool RemoveData(string name);
}
