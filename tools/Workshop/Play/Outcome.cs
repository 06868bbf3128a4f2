namespace Workshop.Play;

/// <summary>The result of a game.</summary>
/// <param name="Seconds">Duration by the level's clock.</param>
/// <param name="SecondsLeft">Negative: the time was up before.</param>
internal sealed record Outcome(Game Game, Ending Ending, int Seconds = 0, int SecondsLeft = 0, int Taps = 0)
{
    /// <summary>The result for a player, whose game ends when the time is up.</summary>
    public Ending InTime => SecondsLeft <= 0 && Ending != Ending.Fault ? Ending.TimeOut : Ending;
}
