/*
 * Starts the workbench: it gathers the commands of all tools under one root, parses the arguments
 * and runs the chosen command. Two cases leave this path early: a process inside the release game,
 * and a drawing command without a screen.
 */
using System.CommandLine;
using Workshop.Bench;
using Workshop.Checks;
using Workshop.Days;
using Workshop.Films;
using Workshop.Packs;
using Workshop.Play;
using Workshop.Sheets;
using Workshop.Shots;
using Workshop.Tours;

namespace Workshop;

internal static class Program
{
    /// <summary>
    /// Commands listed here are run again by VirtualScreen if the screen is missing, so a new
    /// command that draws belongs here and not in Others.
    /// </summary>
    private static readonly Command[] Drawing = [BenchCommand.Create(), BoardsCommand.Create(), EveningCommand.Create(), FilmCommand.Create(), ModelsCommand.Create(), ShotCommand.Create(), TourCommand.Create()];
    private static readonly Command[] Others = [CheckCommand.Create(), DaysCommand.Create(), EncipherCommand.Create(), NativeCode.Create(), PlayCommand.Create(), RecordCommand.Create()];

    private static int Main(string[] args)
    {
        if (ReleaseGame.IsInside)
            return ReleaseGame.RunInside();
        var workbench = new RootCommand("Tools for developers: draws, plays and checks the game.");
        foreach (var command in Drawing.Concat(Others).OrderBy(command => command.Name))
            workbench.Add(command);
        var wish = workbench.Parse(args);
        // Wrong arguments skip the second run, so that Invoke reports them directly.
        if (VirtualScreen.IsMissing && wish.Errors.Count == 0 && Drawing.Contains(wish.CommandResult.Command))
            return VirtualScreen.RunAgain(args);
        // Some commands report errors in the process's exit code.
        return wish.Invoke() is var code and not 0 ? code : Environment.ExitCode;
    }
}
