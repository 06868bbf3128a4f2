using System.Collections.Concurrent;
using System.Diagnostics;
using System.Text.Json;

namespace Workshop.Play;

/// <summary>Plays many games side by side. Only one can run in a process, so there are several of those.</summary>
internal static class Players
{
    public const string Inside = "--inside";

    private static readonly Dictionary<string, Func<Hand>> Hands = new()
    {
        ["hasty"] = () => new HastyHand(),
        ["careful"] = () => new CarefulHand(),
    };

    public static IEnumerable<string> AllHands => Hands.Keys;

    /// <summary>Outcomes come as the games end.</summary>
    public static IEnumerable<Outcome> Play(IEnumerable<Game> games, int processes)
    {
        var players = new ThreadLocal<Process>(Start, trackAllValues: true);
        var queue = Partitioner.Create(games, EnumerablePartitionerOptions.NoBuffering).AsParallel().WithDegreeOfParallelism(processes);
        foreach (var outcome in queue.WithMergeOptions(ParallelMergeOptions.NotBuffered).Select(game => Ask(players.Value!, game)))
            yield return outcome;
        foreach (var player in players.Values)
        {
            player.StandardInput.Close();
            player.WaitForExit();
            player.Dispose();
        }
    }

    /// <summary>A process that plays for another one: it reads games and answers with their outcomes.</summary>
    public static void Serve()
    {
        var output = Console.Out;
        Console.SetOut(TextWriter.Null);
        while (Console.ReadLine() is { } line)
        {
            var game = JsonSerializer.Deserialize<Game>(line)!;
            output.WriteLine(JsonSerializer.Serialize(LevelGame.Play(game, Hands[game.Hand])));
            output.Flush();
        }
    }

    private static Process Start() =>
        Process.Start(new ProcessStartInfo(Environment.ProcessPath!, ["play", Inside]) { RedirectStandardInput = true, RedirectStandardOutput = true })!;

    private static Outcome Ask(Process player, Game game)
    {
        player.StandardInput.WriteLine(JsonSerializer.Serialize(game));
        return player.StandardOutput.ReadLine() is { } answer ? JsonSerializer.Deserialize<Outcome>(answer)! : new Outcome(game, Ending.Fault);
    }
}
