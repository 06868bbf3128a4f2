using System.Globalization;
using System.Runtime.InteropServices;

namespace Diorama.Tools;

/// <summary>Information about the computer, for developers' pages. Unknown values are empty, 0 or Unknown.</summary>
public static class Machine
{
    private static readonly Lazy<string> CpuInfo = new(static () => File.Exists("/proc/cpuinfo") ? File.ReadAllText("/proc/cpuinfo") : "");

    public static string Name => Environment.MachineName;

    public static string Processor => FromCpuInfo("model name") is { Length: > 0 } name ? name : Environment.GetEnvironmentVariable("PROCESSOR_IDENTIFIER") ?? $"{RuntimeInformation.ProcessArchitecture}";

    public static int ProcessorCount => Environment.ProcessorCount;

    public static int ProcessorMhz => float.TryParse(FromCpuInfo("cpu MHz"), CultureInfo.InvariantCulture, out var value) ? (int)value : 0;

    public static long MemoryBytes => GC.GetGCMemoryInfo().TotalAvailableMemoryBytes;

    public static float BatteryLevel => Battery.Read().Level; // 0 to 1; -1 without a battery

    public static BatteryState BatteryState => Battery.Read().State;

    public static ScreenMode Screen => Session.Current.Host.Screen; // of the monitor with the window
    public static IReadOnlyList<ScreenMode> ScreenModes => Session.Current.Host.ScreenModes; // only Linux reports more than the current one

    public static bool FollowsScreen => Session.Current.Host.FollowsScreen;

    public static bool HasSound => Session.Current.Host.HasSound;

    public static GraphicsLimits? Graphics => Session.Current.Renderer?.Limits; // null when headless

    private static string FromCpuInfo(string key)
    {
        var line = CpuInfo.Value.Split('\n').FirstOrDefault(line => line.StartsWith(key, StringComparison.Ordinal)) ?? "";
        return line[(line.IndexOf(':') + 1)..].Trim();
    }
}
