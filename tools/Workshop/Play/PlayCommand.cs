using System.Diagnostics;
using System.Globalization;
using System.Text.Json;
using Workshop.Play.Wild;

namespace Workshop.Play;

/// <summary>
/// <c>play --level N [--seed S] [--games G]</c>: a hasty and a careful hand play a level as fast as the processors can,
/// and what came of it is printed. The same seeds give the same games.
/// </summary>
internal static class PlayCommand
{
    private const string Inside = "--inside";

    private static readonly Dictionary<string, Func<Hand>> Hands = new()
    {
        ["hasty"] = () => new HastyHand(),
        ["careful"] = () => new CarefulHand(),
    };

    public static void Run(string[] args)
    {
        if (WildCommand.IsMeant(args))
        {
            WildCommand.Run(args);
            return;
        }

        var (level, seed, games) = (Number(args, "--level", 1), Number(args, "--seed", 1), Number(args, "--games", 10));
        if (args.Contains(Inside))
        {
            PlayHere(level, seed, games, Number(args, Inside, 1));
            return;
        }

        var outcomes = PlayBeside(args, Math.Min(games, Environment.ProcessorCount));
        foreach (var hand in Hands.Keys)
            Print(hand, [.. outcomes.Where(outcome => outcome.Hand == hand)]);
        if (outcomes.Count < games * Hands.Count || outcomes.Any(outcome => outcome.Ending == Ending.Fault))
            Environment.ExitCode = 1;
    }

    /// <summary>Plays each <paramref name="step"/>-th game and writes a line for it.</summary>
    private static void PlayHere(int level, int seed, int end, int step)
    {
        var output = Console.Out;
        Console.SetOut(TextWriter.Null);
        for (; seed < end; seed += step)
            foreach (var (name, create) in Hands)
                output.WriteLine(JsonSerializer.Serialize(LevelGame.Play(create(), name, level, seed)));
    }

    /// <summary>One game runs at a time in a process, so there are several.</summary>
    private static List<Outcome> PlayBeside(string[] args, int processes)
    {
        var (level, seed, games) = (Number(args, "--level", 1), Number(args, "--seed", 1), Number(args, "--games", 10));
        var players = Enumerable.Range(0, processes).Select(player => Start($"{level}", $"{seed + player}", $"{seed + games}", $"{processes}")).ToList();
        return [.. players.AsParallel().WithDegreeOfParallelism(processes).SelectMany(player =>
        {
            var lines = player.StandardOutput.ReadToEnd().Split('\n', StringSplitOptions.RemoveEmptyEntries);
            player.WaitForExit();
            player.Dispose();
            return lines.Select(line => JsonSerializer.Deserialize<Outcome>(line)!);
        })];
    }

    private static Process Start(string level, string seed, string end, string step) => Process.Start(
        new ProcessStartInfo(Environment.ProcessPath!, ["play", "--level", level, "--seed", seed, "--games", end, Inside, step]) { RedirectStandardOutput = true })!;

    private static void Print(string hand, List<Outcome> outcomes)
    {
        var won = outcomes.Where(outcome => outcome.Ending == Ending.Won).ToList();
        var left = won.Count > 0 ? won.Average(outcome => outcome.SecondsLeft).ToString("0", CultureInfo.InvariantCulture) : "-";
        Console.WriteLine(string.Create(CultureInfo.InvariantCulture,
            $"{hand,-8} won {won.Count}/{outcomes.Count}  full row {Count(Ending.FullRow)}  time out {Count(Ending.TimeOut)}  faults {Count(Ending.Fault)}  seconds left {left}  picks {Mean(outcome => outcome.Picks):0}  props {Mean(outcome => outcome.Props):0.0}"));

        int Count(Ending ending) => outcomes.Count(outcome => outcome.Ending == ending);

        double Mean(Func<Outcome, int> value) => outcomes.Select(value).DefaultIfEmpty().Average();
    }

    public static int Number(string[] args, string name, int other)
    {
        var place = Array.IndexOf(args, name);
        return place >= 0 && place + 1 < args.Length ? int.Parse(args[place + 1], CultureInfo.InvariantCulture) : other;
    }
}
