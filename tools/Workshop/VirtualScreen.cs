using System.Diagnostics;

namespace Workshop;

/// <summary>A screen for machines without one.</summary>
internal static class VirtualScreen
{
    public static bool IsMissing => OperatingSystem.IsLinux() && string.IsNullOrEmpty(Environment.GetEnvironmentVariable("DISPLAY"));

    /// <summary>Runs the same command once more, on a virtual screen.</summary>
    public static int RunAgain(string[] args)
    {
        using var process = Process.Start("xvfb-run", ["-a", "-s", "-screen 0 2400x2800x24 -noreset", Environment.ProcessPath!, .. args]);
        process.WaitForExit();
        return process.ExitCode;
    }
}
