/*
 * Shows the display's mode, the size and state of the game's view, and the screen modes on offer.
 * Resolutions come from Machine and lengths from View, so the two need not agree. The small
 * formatters below turn modes, pixel counts and timeouts into text.
 */
using Brevonet;
using Diorama;
using Diorama.Tools;

namespace CommonGameModule.Debugger;

public sealed class ScreenInformationWindow : ScrollableDebuggerWindowBase
{
    /// <summary>
    /// Negative codes stand for settings that aren't a number of seconds; FormatSleepTimeout turns
    /// them into words.
    /// </summary>
    private const int NeverSleep = -1;
    private const int SystemSetting = -2;

    protected override void DrawScrollableContent()
    {
        BeginSection("Screen Information");
        DrawInfoRow("Current Resolution", FormatResolution(Machine.Screen));
        DrawInfoRow("Screen Width", FormatLength(View.Width));
        DrawInfoRow("Screen Height", FormatLength(View.Height));
        DrawInfoRow("Screen DPI", $"{View.Dpi:F2}");
        // A square view counts as Portrait, because the width must be strictly greater.
        DrawInfoRow("Screen Orientation", View.Width > View.Height ? "Landscape" : "Portrait");
        DrawInfoRow("Is Full Screen", View.FullScreen);
        DrawInfoRow("Full Screen Mode", View.FullScreen ? "FullScreenWindow" : "Windowed");
        DrawInfoRow("Sleep Timeout", FormatSleepTimeout(View.KeepsAwake ? NeverSleep : SystemSetting));
        DrawInfoRow("Brightness", "0.00");
        DrawInfoRow("Cursor Visible", true);
        DrawInfoRow("Cursor Lock State", "None");
        DrawInfoRow("Auto Landscape Left", false);
        DrawInfoRow("Auto Landscape Right", false);
        DrawInfoRow("Auto Portrait", false);
        DrawInfoRow("Auto Portrait Upside Down", false);
        // The safe area is the whole view, starting at 0, 0.
        DrawInfoRow("Safe Area", InfoText.Of(new Area(0, 0, View.Width, View.Height)));
        DrawInfoRow("Cutouts", "");
        // Modes are joined in the order Machine lists them, for example "1920 x 1080 @ 60Hz; 1280
        // x 720 @ 60Hz".
        DrawInfoRow("Support Resolutions", string.Join("; ", Machine.ScreenModes.Select(FormatResolution)));
        EndSection();
    }

    // Uses the framework's stored resolution, which may differ from the screen's own.
    private static string FormatLength(int pixels) =>
        $"{pixels} px / {Utility.Converter.GetInchesFromPixels(pixels):F2} in / {Utility.Converter.GetCentimetersFromPixels(pixels):F2} cm";

    private static string FormatSleepTimeout(int timeout) => timeout switch // seconds
    {
        SystemSetting => "System Setting",
        NeverSleep => "Never Sleep",
        _ => $"{timeout}",
    };

    private static string FormatResolution(ScreenMode mode) => $"{mode.Width} x {mode.Height} @ {mode.Rate}Hz";
}
