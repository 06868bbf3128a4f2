using System.CommandLine;
using System.Globalization;
using Workshop.Play.Wild;

namespace Workshop.Play;

internal static class PlayCommand
{
    public static Command Create()
    {
        var level = Number("--level", 1, "The level to play.");
        var seed = Number("--seed", 1, "The first seed. The same seeds give the same games.");
        var games = new Option<int?>("--games") { Description = "How many, each with the next seed: 10 of a level, one of a wild player." };
        var processes = Number("--processes", Environment.ProcessorCount, "How many games run side by side.");
        var wild = new Option<string>("--wild") { Description = "Minutes: players who do anything at any moment look for faults. Or a file with the steps of one, to play them again." };
        var rings = new Option<int>("--rings") { Description = "A ring level to play instead." };
        var serve = new Option<bool>(Players.Serving) { Description = "Read games from the input, a line of JSON each, and answer with their outcomes." };
        var command = new Command("play", "A hasty and a careful hand play a level as fast as the processors can.") { level, seed, games, processes, wild, rings, serve };
        command.SetAction(wish =>
        {
            if (wish.GetValue(serve))
                Players.Serve();
            else if (wish.GetValue(wild) is { } what)
                WildCommand.Run(what, wish.GetValue(seed), wish.GetValue(games) ?? 1);
            else if (wish.GetValue(rings) is > 0 and var ringLevel)
                RingPlay.Run(ringLevel, wish.GetValue(seed), wish.GetValue(games) ?? 10);
            else
                Run(wish.GetValue(level), wish.GetValue(seed), wish.GetValue(games) ?? 10, wish.GetValue(processes));
        });
        return command;
    }

    private static Option<int> Number(string name, int usual, string description) => new(name) { DefaultValueFactory = _ => usual, Description = description };

    private static void Run(int level, int seed, int games, int processes)
    {
        var plan = Enumerable.Range(seed, games).SelectMany(seed => Players.AllHands.Select(hand => new Game(level, hand, seed)));
        var outcomes = Players.Play(plan, processes);
        foreach (var hand in Players.AllHands)
            Print(hand, outcomes.FindAll(outcome => outcome.Game.Hand == hand));
        if (outcomes.Exists(outcome => outcome.Ending == Ending.Fault))
            Environment.ExitCode = 1;
    }

    private static void Print(string hand, List<Outcome> outcomes)
    {
        var won = outcomes.FindAll(outcome => outcome.InTime == Ending.Won);
        var left = won.Count > 0 ? won.Average(outcome => outcome.SecondsLeft).ToString("0", CultureInfo.InvariantCulture) : "-";
        Console.WriteLine(string.Create(CultureInfo.InvariantCulture,
            $"{hand,-8} won {won.Count}/{outcomes.Count}  full row {Count(Ending.FullRow)}  time out {Count(Ending.TimeOut)}  faults {Count(Ending.Fault)}  seconds {Mean(outcome => outcome.Seconds):0}  left {left}  taps {Mean(outcome => outcome.Taps):0}"));

        int Count(Ending ending) => outcomes.Count(outcome => outcome.InTime == ending);

        double Mean(Func<Outcome, int> value) => outcomes.Select(value).DefaultIfEmpty().Average();
    }
}
