using System.Diagnostics;
using System.Globalization;

namespace Workshop.Play.Wild;

/// <summary>Lets random players search for dead ends, lost objects or progress, and errors.</summary>
internal static class WildCommand
{
    // Leaves half of the cores to other programs.
    private static readonly int Processes = Math.Max(1, Environment.ProcessorCount / 2);

    /// <param name="what">Minutes, a file with steps to repeat, or "deeds" for all of <see cref="Occasions"/>.</param>
    public static void Run(string what, int seed, int games)
    {
        if (games > 1)
        {
            Parallel.For(seed, seed + games, new ParallelOptions { MaxDegreeOfParallelism = Processes }, number => PlayBeside(what, number));
            return;
        }
        // Read before errors are hidden, since the file may be missing.
        var steps = double.TryParse(what, CultureInfo.InvariantCulture, out var minutes) ? null
            : what == "deeds" ? Occasions.Attacks
            : File.ReadLines(what).Where(line => line.Length > 0).Select(line => new Step(line));
        var output = Console.Out;
        Console.SetOut(TextWriter.Null);
        Console.SetError(TextWriter.Null);
        var story = steps is null ? Story.Play((ulong)seed, minutes * 60) : Story.Replay((ulong)seed, steps);
        output.WriteLine($"Seed {seed}: {story.Seconds / 60:0.0} minutes, {story.Steps.Count} steps, {string.Join(", ", story.Tally.Select(count => $"{count.Key} {count.Value}"))}{(story.Fault is null ? "" : $". {story.Fault.Message}")}");
        if (story.Fault is null)
            return;
        Environment.ExitCode = 1;
        var shortened = Shortening.Shorten(story);
        output.WriteLine($"Seed {seed}: {shortened.Fault!.Message}\n{string.Join('\n', shortened.Steps)}\n");
    }

    // Only one game can run in a process.
    private static void PlayBeside(string what, int seed)
    {
        using var player = Process.Start(Environment.ProcessPath!, ["play", "--wild", what, "--seed", $"{seed}"]);
        player.WaitForExit();
        if (player.ExitCode != 0)
            Environment.ExitCode = 1;
    }
}
