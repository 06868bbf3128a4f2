using System.Diagnostics;
using System.Globalization;

namespace Workshop.Bench;

/// <summary>Runs the release build. The measuring code runs inside its process.</summary>
internal static class ReleaseGame
{
    private const string Wish = "WORKSHOP_BENCH";
    private const string Mark = "measured ";
    private static readonly TimeSpan Patience = TimeSpan.FromSeconds(60);

    private static readonly Dictionary<string, Action> Guests = new()
    {
        [nameof(StartBench)] = StartBench.RunInside,
        [nameof(PlayBench)] = PlayBench.RunInside,
        [nameof(HeapBench)] = HeapBench.RunInside,
        [nameof(DrawBench.Tall)] = DrawBench.Tall,
        [nameof(DrawBench.Wide)] = DrawBench.Wide,
        [nameof(DrawBench.Small)] = DrawBench.Small,
    };

    public static bool IsInside => Environment.GetEnvironmentVariable(Wish) is not null; // whether this process was started for measuring

    public static Dictionary<string, double> Run(string guest, string folder, bool hasOneCore = false)
    {
        var start = new ProcessStartInfo(NativeCode.Program) { RedirectStandardOutput = true, RedirectStandardError = true };
        start.Environment[Wish] = guest;
        start.Environment["XDG_CONFIG_HOME"] = folder;
        if (hasOneCore)
            start.Environment["LP_NUM_THREADS"] = "0"; // software GL then draws in the game's own thread
        using var game = Process.Start(start)!;
        using var watchdog = new Timer(_ => game.Kill(), null, Patience, Timeout.InfiniteTimeSpan);
        var errors = game.StandardError.ReadToEndAsync();
        var lines = game.StandardOutput.ReadToEnd().Split('\n');
        var values = lines.Where(line => line.StartsWith(Mark, StringComparison.Ordinal)).Select(line => line.Split(' '))
            .ToDictionary(words => words[1], words => double.Parse(words[2], CultureInfo.InvariantCulture));
        return values.Count > 0 ? values : throw new InvalidOperationException($"{guest} has measured nothing.\n{errors.Result}");
    }

    // Guests that need the game let it run; the others exit the process themselves.
    public static int RunInside()
    {
        Guests[Environment.GetEnvironmentVariable(Wish)!]();
        return Ternalis.Desktop.Program.Main();
    }

    // For the workbench's process, which reads the output.
    public static void Tell(string name, double value) => Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{Mark}{name} {value}"));
}
