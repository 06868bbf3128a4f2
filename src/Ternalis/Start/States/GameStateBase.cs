/*
 * Base of the match states, where On ties an event to a state change and ignores its payload.
 */
using Brevonet;

namespace Ternalis;

public abstract class GameStateBase : FsmState<GameProcedureBase>
{
    protected void On<TState>(GameFSMEvent gameEvent) where TState : GameStateBase =>
        SubscribeEvent((int)gameEvent, (fsm, _, _) => ChangeState<TState>(fsm));
}
