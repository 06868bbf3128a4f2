/*
 * Detects Linux without a DISPLAY and can start this same program again under xvfb-run, with the
 * same arguments, passing back its exit code.
 */
using System.Diagnostics;

namespace Workshop;

/// <summary>Provides a virtual screen on computers without one.</summary>
internal static class VirtualScreen
{
    public static bool IsMissing => OperatingSystem.IsLinux() && string.IsNullOrEmpty(Environment.GetEnvironmentVariable("DISPLAY"));

    public static int RunAgain(string[] args)
    {
        using var process = Process.Start("xvfb-run", ["-a", "-s", "-screen 0 2400x2800x24 -noreset", Environment.ProcessPath!, .. args]);
        process.WaitForExit();
        return process.ExitCode;
    }
}
