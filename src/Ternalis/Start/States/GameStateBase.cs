using Brevonet;

namespace Ternalis;

/// <summary>A stretch of the way from home to the board and back.</summary>
public abstract class GameStateBase : FsmState<GameProcedureBase>
{
    /// <summary>Goes to the state when the event comes.</summary>
    protected void On<TState>(GameFSMEvent gameEvent) where TState : GameStateBase =>
        SubscribeEvent((int)gameEvent, (fsm, _, _) => ChangeState<TState>(fsm));
}
