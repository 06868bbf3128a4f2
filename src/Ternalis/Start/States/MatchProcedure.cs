namespace Ternalis;

public sealed class MatchProcedure : GameProcedureBase
{
    /// <summary>Sends an event to the current state only.</summary>
    public void FiveEvent(int eventId, object? payload = null) => m_Fsm.FireEvent(this, eventId, payload);

    public void FiveEvent(GameFSMEvent gameEvent, object? payload = null) => FiveEvent((int)gameEvent, payload);

    public string GetState() => m_Fsm.CurrentState!.GetType().Name; // class name of the current state
}
