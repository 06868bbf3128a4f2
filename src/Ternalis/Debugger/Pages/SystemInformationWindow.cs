/*
 * Describes the computer: its identity, processor, memory, system and battery. Most figures are
 * read from Machine on each draw, while the device ID is fetched on the first draw and then kept
 * by this window. The sensor rows are fixed.
 */
using Diorama;
using Diorama.Tools;
using VyrSDK;

namespace CommonGameModule.Debugger;

public sealed class SystemInformationWindow : ScrollableDebuggerWindowBase
{
    private const long Megabyte = 1024 * 1024;

    // Lazy, because every query of the device's services writes a log line.
    private readonly Lazy<string> _deviceId = new(static () => AppInfoManager.Instance.GetDeviceId());

    protected override void DrawScrollableContent()
    {
        BeginSection("System Information");
        DrawInfoRow("Device Unique ID", _deviceId.Value);
        DrawInfoRow("Device Name", Machine.Name);
        DrawInfoRow("Device Type", "Desktop");
        DrawInfoRow("Device Model", "");
        DrawInfoRow("Processor Type", Machine.Processor);
        DrawInfoRow("Processor Count", Machine.ProcessorCount);
        DrawInfoRow("Processor Frequency", $"{Machine.ProcessorMhz} MHz");
        // A megabyte is 1,048,576 bytes here, so 8,589,934,592 bytes are shown as 8192 MB.
        DrawInfoRow("System Memory Size", $"{Machine.MemoryBytes / Megabyte} MB");
        DrawInfoRow("Operating System Family", Platform.Name);
        DrawInfoRow("Operating System", Device.OsText);
        DrawInfoRow("Battery Status", $"{Machine.BatteryState}");
        DrawInfoRow("Battery Level", FormatBatteryLevel(Machine.BatteryLevel));
        DrawInfoRow("Supports Audio", Machine.HasSound);
        DrawInfoRow("Supports Location Service", false);
        DrawInfoRow("Supports Accelerometer", false);
        DrawInfoRow("Supports Gyroscope", false);
        DrawInfoRow("Supports Vibration", false);
        EndSection();
    }

    /// <summary>
    /// A level below zero means that there is no reading. Others are fractions, which P0 multiplies
    /// by 100, so 0.85 becomes 85 percent.
    /// </summary>
    private static string FormatBatteryLevel(float level) => level < 0 ? "Unavailable" : $"{level:P0}";
}
