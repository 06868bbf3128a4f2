namespace Workshop.Play.Wild;

/// <summary>The chances of a player's actions, in percent, and his longest pause in seconds.</summary>
internal sealed record Mood(int Play, int Care, int Touch, int Happen, float Wait)
{
    public static readonly Mood[] All =
    [
        // Plays to win.
        new(Play: 95, Care: 96, Touch: 3, Happen: 1, Wait: 1),
        new(Play: 95, Care: 96, Touch: 3, Happen: 1, Wait: 1),
        // Picks anything until the row is full.
        new(Play: 80, Care: 10, Touch: 10, Happen: 5, Wait: 2),
        // Waits until the time is up.
        new(Play: 40, Care: 80, Touch: 15, Happen: 5, Wait: 100),
        // Taps every button.
        new(Play: 20, Care: 80, Touch: 65, Happen: 5, Wait: 1),
        new(Play: 50, Care: 80, Touch: 20, Happen: 20, Wait: 3),
    ];
}
