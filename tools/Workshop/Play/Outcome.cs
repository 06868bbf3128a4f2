namespace Workshop.Play;

/// <summary>How a game ended.</summary>
/// <param name="Seconds">That it took, by the level's clock.</param>
/// <param name="SecondsLeft">Below zero: the time was up before.</param>
internal sealed record Outcome(Game Game, Ending Ending, int Seconds = 0, int SecondsLeft = 0, int Taps = 0)
{
    /// <summary>What a player sees, for whom the game ends when the time is up.</summary>
    public Ending InTime => SecondsLeft <= 0 && Ending != Ending.Fault ? Ending.TimeOut : Ending;
}
