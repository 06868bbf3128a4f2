namespace Workshop.Days;

/// <summary>How somebody plays.</summary>
/// <param name="Hand">Whose recorded games he plays.</param>
/// <param name="Wins">Levels that he wants to win on a day of play.</param>
/// <param name="Rescues">How often he pays for going on when a level is lost.</param>
/// <param name="IsHelped">He uses a helper whenever a level goes wrong, and doesn't wait for the next life but buys it.</param>
internal sealed record Habit(string Name, string Hand, int Wins, float Rescues, bool WatchesVideos = false, bool OnlyWeekends = false, bool IsHelped = false)
{
    public static readonly Habit[] All =
    [
        new("three levels a day", "careful", 3, 0.5f),
        new("ten, with all videos", "careful", 10, 0.5f, WatchesVideos: true),
        new("weekends only", "careful", 10, 0.5f, OnlyWeekends: true),
        new("hasty, buys help", "hasty", 10, 1, IsHelped: true),
    ];

    public bool PlaysOn(DayOfWeek day) => !OnlyWeekends || day is DayOfWeek.Saturday or DayOfWeek.Sunday;
}
