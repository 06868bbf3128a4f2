/*
 * Defines the bench command, which publishes the program and then measures it in separate
 * processes. Each guest's values come back through ReleaseGame and are printed as JSON lines.
 */
using System.CommandLine;
using System.Globalization;

namespace Workshop.Bench;

internal static class BenchCommand
{
    public static Command Create()
    {
        var draw = new Option<bool>("--draw") { Description = "Also measures drawing." };
        var command = new Command("bench", "Builds and measures the players' version, and prints one JSON object per line.") { draw };
        command.SetAction(wish => Run(wish.GetValue(draw)));
        return command;
    }

    private static void Run(bool draw)
    {
        // Must come first, since ReleaseGame starts the program of NativeCode.
        NativeCode.Publish();
        StartBench.Run();
        Run(nameof(PlayBench));
        Run(nameof(HeapBench));
        if (!draw)
            return;
        Run(nameof(DrawBench.Tall));
        Run(nameof(DrawBench.Wide));
        Run(nameof(DrawBench.Small), hasOneCore: true);
    }

    public static void Print(string name, double value) =>
        Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $$"""{"name": "{{name}}", "value": {{value:0.###}}}"""));

    /// <summary>
    /// Rounds the index down: of four values, share 0.5 takes index 1, the lower middle one. An
    /// empty list throws.
    /// </summary>
    public static double Percentile(List<double> values, double share) => values.Order().ElementAt((int)((values.Count - 1) * share));

    /// <summary>
    /// The new folder becomes the guest's config folder, so no earlier guest's files affect it.
    /// </summary>
    private static void Run(string guest, bool hasOneCore = false)
    {
        var folder = Directory.CreateTempSubdirectory("bench-").FullName;
        foreach (var (name, value) in ReleaseGame.Run(guest, folder, hasOneCore))
            Print(name, value);
        Directory.Delete(folder, recursive: true);
    }
}
