namespace Workshop.Play;

/// <summary>How a game ended.</summary>
/// <param name="SecondsLeft">On the clock; of a level without one, minus the seconds it took.</param>
internal sealed record Outcome(string Hand, int Seed, Ending Ending, int SecondsLeft, int Picks, int Props);
