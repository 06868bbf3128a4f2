namespace Ternalis;

/// <summary>From home to the board and back: at home, loading, playing, leaving.</summary>
public sealed class MatchProcedure : GameProcedureBase
{
    /// <summary>Only the present state hears of it.</summary>
    /// <param name="eventId">A <see cref="GameFSMEvent"/>.</param>
    public void FiveEvent(int eventId, object? payload = null) => m_Fsm.FireEvent(this, eventId, payload);

    /// <inheritdoc cref="FiveEvent(int, object?)"/>
    public void FiveEvent(GameFSMEvent gameEvent, object? payload = null) => FiveEvent((int)gameEvent, payload);

    /// <summary>The class of the present state.</summary>
    public string GetState() => m_Fsm.CurrentState!.GetType().Name;
}
