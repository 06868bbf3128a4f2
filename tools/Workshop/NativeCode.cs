/*
 * Builds the workshop as a native program and runs another of its commands there. Run calls
 * Publish first each time, so the program matches the current source, and then passes on the words
 * and the exit code.
 */
using System.CommandLine;
using System.Diagnostics;

namespace Workshop;

internal static class NativeCode
{
    public static string Program { get; } = Path.Combine(SourceTree.Root, "artifacts", "native-workshop", OperatingSystem.IsWindows() ? "Workshop.exe" : "Workshop");

    public static Command Create()
    {
        var words = new Argument<string[]>("command") { Description = "Another command with all its words." };
        var command = new Command("native", "Runs another command as native code, like the players' version.") { words };
        // Lets words through that the parser cannot match here, since they may be options of the
        // other command.
        command.TreatUnmatchedTokensAsErrors = false;
        command.SetAction(wish => Run([.. wish.GetRequiredValue(words), .. wish.UnmatchedTokens]));
        return command;
    }

    // Needs a C compiler and the headers of zlib.
    public static void Publish()
    {
        string[] words = ["publish", "tools/Workshop", "-p:PublishProfile=Native", "-v", "quiet", "--nologo"];
        // The project's path is relative, so the build must run in the root. The program itself
        // keeps the caller's folder, and relative paths in its words still work.
        using var build = Process.Start(new ProcessStartInfo("dotnet", words) { WorkingDirectory = SourceTree.Root })!;
        build.WaitForExit();
        // Stops here, or Run could start an older program left by an earlier build.
        if (build.ExitCode != 0)
            throw new InvalidOperationException("The native program cannot be built.");
    }

    private static int Run(string[] words)
    {
        Publish();
        using var process = Process.Start(Program, words);
        process.WaitForExit();
        return process.ExitCode;
    }
}
