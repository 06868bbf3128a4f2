using System.Globalization;
using Workshop.Play.Wild;

namespace Workshop.Play;

/// <summary>
/// <c>play --level N [--seed S] [--games G] [--processes P]</c>: a hasty and a careful hand play a level as fast as the processors can,
/// and what came of it is printed. The same seeds give the same games.
/// </summary>
internal static class PlayCommand
{
    public static void Run(string[] args)
    {
        if (WildCommand.IsMeant(args))
        {
            WildCommand.Run(args);
            return;
        }

        if (args.Contains(Players.Serving))
        {
            Players.Serve();
            return;
        }

        var (level, seed, games) = (Number(args, "--level", 1), Number(args, "--seed", 1), Number(args, "--games", 10));
        var plan = Enumerable.Range(seed, games).SelectMany(seed => Players.AllHands.Select(hand => new Game(level, hand, seed)));
        var outcomes = Players.Play(plan, Number(args, "--processes", Environment.ProcessorCount));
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

    public static int Number(string[] args, string name, int other)
    {
        var place = Array.IndexOf(args, name);
        return place >= 0 && place + 1 < args.Length ? int.Parse(args[place + 1], CultureInfo.InvariantCulture) : other;
    }
}
