/*
 * Runs a list of checks over a source tree and collects what they find. The command prints the
 * findings for the workbench's own tree and sets the exit code, while tests call Find with a root
 * of their choice.
 */
using System.CommandLine;

namespace Workshop.Checks;

/// <summary>Finds broken references in code, layouts and tables, and unused files.</summary>
internal static class CheckCommand
{
    // Add a check for anything that can be misspelt.
    private static readonly Func<Sources, IEnumerable<Finding>>[] Checks =
    [
        TextChecks.FindUnknownKeys,
        TextChecks.FindUntranslated,
        PictureChecks.FindMissing,
        SoundChecks.FindMissing,
        LayoutChecks.FindMissingLayouts,
        LayoutChecks.FindMissingElements,
        EffectChecks.FindMissing,
        VideoChecks.FindUnknownOffers,
        HelperChecks.FindIncomplete,
        RecordChecks.FindUnreadable,
        UnusedChecks.Find,
    ];

    public static Command Create()
    {
        var command = new Command("check", "Finds references to missing paths, texts and table rows, unused files, and saved records that can't be read back.");
        command.SetAction(_ => Run());
        return command;
    }

    private static void Run()
    {
        var findings = Find(SourceTree.Root);
        foreach (var finding in findings)
            Console.WriteLine($"{finding.Place}: {finding.Text}");
        Console.WriteLine(findings.Count == 0 ? "Everything is there and in use." : $"{findings.Count} things are missing or unused.");
        // Scripts can tell from code 1 that something was found. Setting ExitCode, unlike calling
        // Exit, lets the process end normally.
        Environment.ExitCode = findings.Count == 0 ? 0 : 1;
    }

    /// <summary>
    /// The checks share one Sources for the given root. Their results are enumerated here, so the
    /// caller gets a finished list, without equal findings.
    /// </summary>
    public static IReadOnlyList<Finding> Find(string root)
    {
        var sources = new Sources(root);
        return [.. Checks.SelectMany(check => check(sources)).Distinct()];
    }
}
