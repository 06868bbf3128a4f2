/*
 * Starts the test program a second time and passes it the job's class, method and argument in
 * environment variables. In the new process DoJob finds them, runs the method and exits; in an
 * ordinary run they are missing and it returns at once.
 */
using System.Diagnostics;
using System.Reflection;

namespace Testing;

/// <summary>Runs a static method of a test class in a separate process, to test kills and different hash codes. The test project must call <see cref="DoJob"/> in a module initialiser.</summary>
public sealed class SecondProcess : IDisposable
{
    private const string ClassVariable = "TEST_JOB_CLASS";
    private const string MethodVariable = "TEST_JOB_METHOD";
    private const string ArgumentVariable = "TEST_JOB_ARGUMENT";

    private readonly Process _process;

    /// <summary>
    /// Only names and the argument reach the other process, so the job must be a static method, not
    /// a lambda, with a name that is unique in its class.
    /// </summary>
    public SecondProcess(Action<string> job, string argument = "")
    {
        var tests = job.Method.DeclaringType!;
        // The assembly is a library; the program beside it ends in .exe on Windows and has no
        // extension elsewhere.
        var program = Path.ChangeExtension(tests.Assembly.Location, OperatingSystem.IsWindows() ? ".exe" : null);
        var start = new ProcessStartInfo(program) { RedirectStandardOutput = true };
        start.Environment[ClassVariable] = tests.AssemblyQualifiedName;
        start.Environment[MethodVariable] = job.Method.Name;
        start.Environment[ArgumentVariable] = argument;
        _process = Process.Start(start)!;
    }

    public StreamReader Output => _process.StandardOutput;

    public bool IsRunning => !_process.HasExited;

    public static void DoJob()
    {
        if (Environment.GetEnvironmentVariable(ClassVariable) is not { } tests)
            return;
        var job = Type.GetType(tests, throwOnError: true)!.GetMethod(Environment.GetEnvironmentVariable(MethodVariable)!, BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic)!;
        job.CreateDelegate<Action<string>>()(Environment.GetEnvironmentVariable(ArgumentVariable)!);
        // Without this the new process would go on to run the tests itself.
        Environment.Exit(0);
    }

    public void Kill()
    {
        _process.Kill();
        // Kill only asks for the end, so this waits until the process is gone.
        _process.WaitForExit();
    }

    public void Dispose()
    {
        Kill();
        _process.Dispose();
    }
}
