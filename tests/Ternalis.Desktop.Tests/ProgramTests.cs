/*
 * Starts the built program as a process of its own, with a temporary folder as the player's home,
 * and judges it by its exit code, its error output and the size of the picture it leaves. The
 * picture's path travels in an environment variable.
 */
using System.Diagnostics;
using Testing;

namespace Ternalis.Desktop.Tests;

public sealed class ProgramTests
{
    public const string Picture = "TERNALIS_TEST_PICTURE";

    private const int Patience = 180_000;

    // An empty picture compresses to a tenth of this.
    private const int SmallestPicture = 100_000;

    [Fact]
    public void The_program_starts_draws_a_level_and_quits_cleanly()
    {
        Assert.SkipWhen(OperatingSystem.IsWindows(), "The player's own folder can't be put elsewhere there.");
        using var folder = new TestFolder();
        var start = new ProcessStartInfo(Path.Combine(AppContext.BaseDirectory, "Ternalis.Desktop")) { RedirectStandardError = true, RedirectStandardOutput = true };
        // The runtime loads this test assembly into the program before its Main runs, so test code
        // can act inside it.
        start.Environment["DOTNET_STARTUP_HOOKS"] = typeof(ProgramTests).Assembly.Location;
        start.Environment["HOME"] = start.Environment["XDG_CONFIG_HOME"] = folder.Path;
        start.Environment[Picture] = folder["level.png"];
        using var program = Process.Start(start)!;
        var stop = TestContext.Current.CancellationToken;
        // Both streams are read while the program runs; otherwise a full pipe could block it until
        // the time is up.
        var (errors, output) = (program.StandardError.ReadToEndAsync(stop), program.StandardOutput.ReadToEndAsync(stop));
        if (!program.WaitForExit(Patience))
            program.Kill();

        var said = errors.Result + output.Result;
        // A program that was killed after three minutes fails here too, and its output becomes the
        // message.
        Assert.True(program.ExitCode == 0, said);
        // Messages that GLFW itself reports are taken out first, so they don't count as errors of
        // the game.
        Assert.DoesNotContain("Error: ", errors.Result.Replace("GLFW: Error", ""), StringComparison.Ordinal);
        Assert.DoesNotContain("Exception: ", errors.Result, StringComparison.Ordinal);
        Assert.True(new FileInfo(folder["level.png"]) is { Exists: true, Length: > SmallestPicture }, said);
    }
}
