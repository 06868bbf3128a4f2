namespace Workshop.Days;

/// <param name="Wins">Levels to win per day of play.</param>
/// <param name="Rescues">The chance that he pays to continue a lost level.</param>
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
