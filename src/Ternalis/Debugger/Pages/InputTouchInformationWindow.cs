/*
 * Lists the touches that Input holds at the time of the draw, below fixed rows about what is
 * supported. FormatTouch turns a touch into text, with NameOf supplying its phase.
 */
using Diorama.Inputs;

namespace CommonGameModule.Debugger;

public sealed class InputTouchInformationWindow : ScrollableDebuggerWindowBase
{
    protected override void DrawScrollableContent()
    {
        BeginSection("Input Touch Information");
        DrawInfoRow("Touch Supported", true);
        DrawInfoRow("Touch Pressure Supported", false);
        DrawInfoRow("Stylus Touch Supported", false);
        DrawInfoRow("Simulate Mouse With Touches", true);
        DrawInfoRow("Multi Touch Enabled", true);
        DrawInfoRow("Touch Count", Input.Touches.Count);
        // Commas part the fields of one touch and semicolons part the touches; without touches the
        // row is empty.
        DrawInfoRow("Touches", string.Join("; ", Input.Touches.Select(FormatTouch)));
        EndSection();
    }

    private static string FormatTouch(Touch touch) =>
        $"{InfoText.Of(touch.Position)}, {InfoText.Of(touch.Delta)}, {InfoText.Of(touch.RawPosition)}, {InfoText.Of(touch.Pressure)}, {NameOf(touch.Phase)}";

    /// <summary>
    /// Two phases are shown under other names, and the rest keep their enum name.
    /// </summary>
    private static string NameOf(TouchPhase phase) => phase switch
    {
        TouchPhase.Still => "Stationary",
        TouchPhase.Cancelled => "Canceled",
        _ => $"{phase}",
    };
}
