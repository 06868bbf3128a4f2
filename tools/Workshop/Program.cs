using Workshop.Bench;
using Workshop.Checks;
using Workshop.Films;
using Workshop.Play;
using Workshop.Sheets;
using Workshop.Shots;
using Workshop.Tours;

namespace Workshop;

/// <summary>The developers' workbench: one program, small commands.</summary>
internal static class Program
{
    private static readonly Dictionary<string, Action<string[]>> Commands = new()
    {
        ["bench"] = BenchCommand.Run,
        ["boards"] = BoardsCommand.Run,
        ["check"] = CheckCommand.Run,
        ["film"] = FilmCommand.Run,
        ["models"] = ModelsCommand.Run,
        ["play"] = PlayCommand.Run,
        ["shot"] = ShotCommand.Run,
        ["tour"] = TourCommand.Run,
    };

    /// <summary>Those that draw.</summary>
    private static readonly HashSet<string> NeedScreen = ["bench", "boards", "film", "models", "shot", "tour"];

    private static int Main(string[] args)
    {
        if (args.Length > 0 && Commands.TryGetValue(args[0], out var run))
        {
            if (NeedScreen.Contains(args[0]) && VirtualScreen.IsMissing)
                VirtualScreen.RunAgain(args);
            else
                run(args[1..]);
            return Environment.ExitCode;
        }
        Console.Error.WriteLine($"Name a command: {string.Join(", ", Commands.Keys)}.");
        return 2;
    }
}
