/*
 * Spreads games over worker processes, which are this same program started with the serving
 * option. Play gives each of its threads a worker, and Ask sends that worker one game as a line of
 * JSON and waits for one line back. Serve is the other end of this exchange, and runs until its
 * input closes.
 */
using System.Collections.Concurrent;
using System.Diagnostics;
using System.Text.Json;

namespace Workshop.Play;

/// <summary>Plays many games in parallel, in several processes, since each can run only one.</summary>
internal static class Players
{
    public const string Serving = "--serve"; // the option for a worker process

    private static readonly Dictionary<string, Func<Hand>> Hands = new()
    {
        ["hasty"] = () => new HastyHand(),
        ["careful"] = () => new CarefulHand(),
    };

    public static IEnumerable<string> AllHands => Hands.Keys;

    public static List<Outcome> Play(IEnumerable<Game> games, int processes)
    {
        using var players = new ThreadLocal<Process>(Start, trackAllValues: true);
        // Without buffering, a thread takes its next game only when it is free, so long games
        // don't hold up others already handed out.
        var queue = Partitioner.Create(games, EnumerablePartitionerOptions.NoBuffering).AsParallel().WithDegreeOfParallelism(processes);
        var outcomes = queue.Select(game => Ask(players.Value!, game)).ToList();
        foreach (var player in players.Values)
        {
            // The end of the input ends the worker's loop in Serve. Waiting before this would
            // never finish.
            player.StandardInput.Close();
            player.WaitForExit();
            player.Dispose();
        }
        return outcomes;
    }

    public static void Serve()
    {
        // The real output is kept for answers only. Anything else the game prints would be read as
        // an answer.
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
        Process.Start(new ProcessStartInfo(Environment.ProcessPath!, ["play", Serving]) { RedirectStandardInput = true, RedirectStandardOutput = true })!;

    private static Outcome Ask(Process player, Game game)
    {
        player.StandardInput.WriteLine(JsonSerializer.Serialize(game));
        // No answer means that the worker has ended, which counts as a fault of this game.
        return player.StandardOutput.ReadLine() is { } answer ? JsonSerializer.Deserialize<Outcome>(answer)! : new Outcome(game, Ending.Fault);
    }
}
