/*
 * Start runs this test program again with the name of a job in its environment. In the new process
 * DoJob, a module initializer, runs before the assembly's other code, does the job and exits, so
 * no tests run there.
 */
using System.Diagnostics;
using System.Runtime.CompilerServices;
using Diorama.Tests.Bodies;
using Diorama.Tests.Storage;

namespace Diorama.Tests;

/// <summary>Runs a job in a separate process, to test kills and different hash codes.</summary>
internal static class SecondProcess
{
    private const string JobVariable = "DIORAMA_TEST_JOB";
    private const string ArgumentVariable = "DIORAMA_TEST_ARGUMENT";

    public static Process Start(Action<string> job, string argument = "")
    {
        // Location names the .dll; the program beside it ends in .exe on Windows and has no
        // extension elsewhere.
        var program = Path.ChangeExtension(typeof(SecondProcess).Assembly.Location, OperatingSystem.IsWindows() ? ".exe" : null);
        var start = new ProcessStartInfo(program) { RedirectStandardOutput = true };
        start.Environment[JobVariable] = job.Method.Name;
        start.Environment[ArgumentVariable] = argument;
        return Process.Start(start)!;
    }

    [ModuleInitializer]
    internal static void DoJob()
    {
        // In an ordinary test run the variable is missing, and the tests go on as usual.
        if (Environment.GetEnvironmentVariable(JobVariable) is not { } name)
            return;
        // Only the method's name reaches the other process, so a job must be listed here under a
        // unique name, or Single throws.
        Action<string>[] jobs = [FilesTests.SaveForever, HeapTests.PrintHeap];
        jobs.Single(job => job.Method.Name == name)(Environment.GetEnvironmentVariable(ArgumentVariable)!);
        Environment.Exit(0);
    }
}
