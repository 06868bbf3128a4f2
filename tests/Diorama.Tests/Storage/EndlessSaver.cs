/*
 * Start runs this test program again with a folder in its environment, and there SaveIfAsked saves
 * into that folder without end before any test can run. The caller can wait for the line "saving",
 * kill the process and check with IsWhole what the file holds.
 */
using System.Diagnostics;
using System.Runtime.CompilerServices;
using Diorama.Storage;
using Testing;

namespace Diorama.Tests.Storage;

/// <summary>A second process that does nothing but save, until it is killed.</summary>
internal static class EndlessSaver
{
    public const string File = "progress.txt";

    private const string FolderVariable = "DIORAMA_SAVE_IN";
    private const int Length = 1_000_000;

    public static Process Start(string folder)
    {
        // Location names the .dll, while the program to start ends in .exe on Windows and has no
        // extension elsewhere.
        var program = Path.ChangeExtension(typeof(EndlessSaver).Assembly.Location, OperatingSystem.IsWindows() ? ".exe" : null);
        var start = new ProcessStartInfo(program) { RedirectStandardOutput = true };
        start.Environment[FolderVariable] = folder;
        return Process.Start(start)!;
    }

    /// <summary>Each save is one letter, repeated.</summary>
    public static bool IsWhole(string text) => text.Length == Length && text.AsSpan().IndexOfAnyExcept(text[0]) < 0;

    [ModuleInitializer]
    internal static void SaveIfAsked()
    {
        if (Environment.GetEnvironmentVariable(FolderVariable) is not { } folder) return;
        using var session = Headless.Start(dataFolder: folder);
        for (var i = 0; ; i++)
        {
            // The letter changes from one save to the next, so a file made of two saves has two
            // letters and IsWhole finds it. The length makes each save take a while.
            Files.Write(File, new string((char)('a' + i % 26), Length));
            // Printed only after the first save has returned, so a whole file exists before the
            // caller kills the process.
            if (i == 0) Console.WriteLine("saving");
        }
    }
}
