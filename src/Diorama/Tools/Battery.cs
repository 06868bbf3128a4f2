/*
 * Reads the charge, from 0 to 1, and the state of the battery: from kernel32 on Windows, from the
 * text files of /sys elsewhere. Read gives a level of -1 and Unknown if no battery is found or its
 * charge can't be read.
 */
using System.Globalization;
using System.Runtime.InteropServices;

namespace Diorama.Tools;

internal static partial class Battery
{
    private const string Supplies = "/sys/class/power_supply";

    public static (float Level, BatteryState State) Read()
    {
        if (OperatingSystem.IsWindows())
            return ReadWindows();
        // The first battery with a readable capacity counts. A capacity of 80 gives 0.8, and the
        // status "Not charging" loses its space to match NotCharging.
        foreach (var supply in Directory.Exists(Supplies) ? Directory.GetDirectories(Supplies) : [])
            if (Tell(supply, "type") == "Battery" && float.TryParse(Tell(supply, "capacity"), CultureInfo.InvariantCulture, out var percent))
                return (percent / 100, Enum.TryParse<BatteryState>(Tell(supply, "status").Replace(" ", ""), ignoreCase: true, out var state) ? state : BatteryState.Unknown);
        return (-1, BatteryState.Unknown);
    }

    /// <summary>
    /// A missing or unreadable file gives an empty text, which matches no type, number or state.
    /// </summary>
    private static string Tell(string supply, string name)
    {
        try
        {
            return File.ReadAllText(Path.Combine(supply, name)).Trim();
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            return "";
        }
    }

    private static (float Level, BatteryState State) ReadWindows()
    {
        const byte unknown = 255, absent = 128, charging = 8;
        if (GetSystemPowerStatus(out var status) == 0 || status.Flag == unknown || (status.Flag & absent) != 0 || status.Percent > 100)
            return (-1, BatteryState.Unknown);
        // The order matters: 100 percent is Full only if the battery is plugged in and not
        // charging.
        var state = (status.Flag & charging) != 0 ? BatteryState.Charging : status.IsOnLine == 0 ? BatteryState.Discharging : status.Percent == 100 ? BatteryState.Full : BatteryState.NotCharging;
        return (status.Percent / 100f, state);
    }

    [LibraryImport("kernel32")]
    private static partial int GetSystemPowerStatus(out PowerStatus status);

    [StructLayout(LayoutKind.Sequential)]
    private struct PowerStatus
    {
        /// <summary>
        /// The order and sizes of the fields must match the structure that Windows fills.
        /// </summary>
        public byte IsOnLine, Flag, Percent, Saver;
        public int Seconds, FullSeconds;
    }
}
