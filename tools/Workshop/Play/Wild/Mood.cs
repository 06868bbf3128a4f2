namespace Workshop.Play.Wild;

/// <summary>How likely a player does what, of a hundred times. The rest of the time he waits.</summary>
/// <param name="Play">Picks objects, when there are any.</param>
/// <param name="Touch">Taps a button.</param>
/// <param name="Happen">Something happens to the program or to what he owns.</param>
/// <param name="Wait">The longest that he waits, in seconds.</param>
internal sealed record Mood(int Play, int Touch, int Happen, float Wait)
{
    public static readonly Mood[] All =
    [
        // Plays to win.
        new(Play: 93, Touch: 3, Happen: 1, Wait: 1),
        new(Play: 93, Touch: 3, Happen: 1, Wait: 1),
        // Dreams until the time is up.
        new(Play: 40, Touch: 15, Happen: 5, Wait: 100),
        // Taps whatever he sees.
        new(Play: 20, Touch: 65, Happen: 5, Wait: 1),
        new(Play: 50, Touch: 20, Happen: 20, Wait: 3),
    ];
}
