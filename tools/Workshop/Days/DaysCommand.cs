/*
 * Runs each Habit through its own headless session with the same seed and start time, so that the
 * results can be compared. Run starts the game, moves it to level 2, and lets a Life play one day
 * after another, while Tell prints the state. The recorded games are read once and shared by all
 * runs.
 */
using System.CommandLine;
using System.Globalization;
using Diorama;
using Workshop.Play;

namespace Workshop.Days;

/// <summary>Simulates the game's economy over a long time.</summary>
internal static class DaysCommand
{
    private const int Step = 10;

    // A Monday, ten days before a festival.
    private static readonly DateTimeOffset Start = new(2027, 3, 1, 18, 0, 0, TimeSpan.Zero);

    public static Command Create()
    {
        var days = new Argument<int>("days") { DefaultValueFactory = _ => 60 };
        var seed = new Option<int>("--seed") { DefaultValueFactory = _ => 1, Description = "The same seed gives the same results." };
        var command = new Command("days", "Simulates several types of players for some weeks, and reports what they own at the end.") { days, seed };
        command.SetAction(wish =>
        {
            var games = new RecordedGames();
            foreach (var habit in Habit.All)
                Run(habit, games, wish.GetValue(days), (ulong)wish.GetValue(seed));
        });
        return command;
    }

    private static void Run(Habit habit, RecordedGames games, int days, ulong seed)
    {
        var options = new AppOptions { Name = "days", Host = HostKind.Headless, Seed = seed, WallStart = Start };
        using var session = App.Start(options, DesktopStart.Run);
        Log.ShowInfo = false;
        // The first level has no timer, so it gives no stars.
        LevelGame.GoTo(2);
        LevelGame.GoHome(2);
        Console.WriteLine(habit.Name);
        var life = new Life(habit, games);
        // Day 1 is played at Start. After day n the clock is set to Start plus n days, so day 2
        // begins 24 hours later.
        for (var day = 1; day <= days; day++)
        {
            life.LiveThroughDay();
            // Buys only on the last day and before its report, so the bought coins show in the
            // last line alone.
            if (day == days)
                Life.BuyCoins();
            // With 25 days, it reports after days 10, 20 and 25.
            if (day % Step == 0 || day == days)
                Tell(life, day);
            Clock.SetWall(Start.AddDays(day));
        }
    }

    private static void Tell(Life life, int day) => Console.WriteLine(string.Create(CultureInfo.InvariantCulture,
        $"  day {day,3}  level {Player.CurLevel,3}  lost {life.Lost,3}  coins {Player.Coins,7:N0}  helpers {Life.HelpersOwned,4}"));
}
