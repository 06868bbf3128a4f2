using System.Globalization;
using System.Runtime.InteropServices;
using Diorama.Tools.Figures;

namespace Diorama.Tools;

/// <summary>What the game runs on, for developers' pages. What the system doesn't tell is empty, 0 or unknown.</summary>
public static class Machine
{
    private static readonly Lazy<string> CpuInfo = new(static () => File.Exists("/proc/cpuinfo") ? File.ReadAllText("/proc/cpuinfo") : "");

    public static string Name => Environment.MachineName;

    public static string Processor => FromCpuInfo("model name") is { Length: > 0 } name ? name : Environment.GetEnvironmentVariable("PROCESSOR_IDENTIFIER") ?? $"{RuntimeInformation.ProcessArchitecture}";

    public static int ProcessorCount => Environment.ProcessorCount;

    public static int ProcessorMhz => float.TryParse(FromCpuInfo("cpu MHz"), CultureInfo.InvariantCulture, out var value) ? (int)value : 0;

    public static long MemoryBytes => GC.GetGCMemoryInfo().TotalAvailableMemoryBytes;

    /// <summary>From 0 to 1; -1 without a battery.</summary>
    public static float BatteryLevel => Battery.Read().Level;

    public static BatteryState BatteryState => Battery.Read().State;

    /// <summary>How the monitor that the window is on shows its picture now.</summary>
    public static ScreenMode Screen => Session.Current.Host.Screen;

    /// <summary>All that the monitor can, smallest first. Only Linux tells more than the present one.</summary>
    public static IReadOnlyList<ScreenMode> ScreenModes => Session.Current.Host.ScreenModes;

    /// <summary>Frames begin with the screen's own.</summary>
    public static bool FollowsScreen => Session.Current.Host.FollowsScreen;

    /// <summary>There is a sound device.</summary>
    public static bool HasSound => Session.Current.Host.HasSound;

    /// <summary>Null when headless.</summary>
    public static GraphicsLimits? Graphics => Session.Current.Renderer?.Limits;

    private static string FromCpuInfo(string key)
    {
        var line = CpuInfo.Value.Split('\n').FirstOrDefault(line => line.StartsWith(key, StringComparison.Ordinal)) ?? "";
        return line[(line.IndexOf(':') + 1)..].Trim();
    }
}
