namespace Workshop.Play;

/// <summary>How a game ended.</summary>
/// <param name="Seconds">Of play.</param>
/// <param name="SecondsLeft">On the clock.</param>
internal sealed record Outcome(Game Game, Ending Ending, int Seconds = 0, int SecondsLeft = 0, int Picks = 0, int Props = 0);
