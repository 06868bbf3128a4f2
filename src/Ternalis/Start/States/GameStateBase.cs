using Brevonet;

namespace Ternalis;

public abstract class GameStateBase : FsmState<GameProcedureBase>
{
    /// <summary>Changes to the given state when the event occurs.</summary>
    protected void On<TState>(GameFSMEvent gameEvent) where TState : GameStateBase =>
        SubscribeEvent((int)gameEvent, (fsm, _, _) => ChangeState<TState>(fsm));
}
