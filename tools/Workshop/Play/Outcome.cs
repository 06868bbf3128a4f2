namespace Workshop.Play;

internal sealed record Outcome(Game Game, Ending Ending, int Seconds = 0, int SecondsLeft = 0, int Taps = 0)
{
    // For a player, whose game ends when the time is up.
    public Ending InTime => SecondsLeft <= 0 && Ending != Ending.Fault ? Ending.TimeOut : Ending;
}
