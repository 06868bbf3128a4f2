namespace Ternalis;

/// <summary>The states of a game: at home, loading, playing, leaving.</summary>
public sealed class MatchProcedure : GameProcedureBase
{
    /// <summary>Sends an event to the current state only.</summary>
    /// <param name="eventId">A <see cref="GameFSMEvent"/>.</param>
    public void FiveEvent(int eventId, object? payload = null) => m_Fsm.FireEvent(this, eventId, payload);

    /// <inheritdoc cref="FiveEvent(int, object?)"/>
    public void FiveEvent(GameFSMEvent gameEvent, object? payload = null) => FiveEvent((int)gameEvent, payload);

    /// <summary>Class name of the current state.</summary>
    public string GetState() => m_Fsm.CurrentState!.GetType().Name;
}
