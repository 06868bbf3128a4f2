/*
 * Shows pointer, wheel and keyboard state in one section, read from Input during the draw. Rows
 * without an Input source, such as the orientation and IME rows, are fixed values and tell nothing
 * about the machine.
 */
using System.Numerics;
using Diorama.Inputs;

namespace CommonGameModule.Debugger;

public sealed class InputSummaryInformationWindow : ScrollableDebuggerWindowBase
{
    protected override void DrawScrollableContent()
    {
        BeginSection("Input Summary Information");
        DrawInfoRow("Back Button Leaves App", false);
        DrawInfoRow("Device Orientation", "Unknown");
        DrawInfoRow("Mouse Present", true);
        DrawInfoRow("Mouse Position", new Vector3(Input.Pointer, 0));
        // The wheel is a single figure, so it goes into y and x stays 0.
        DrawInfoRow("Mouse Scroll Delta", new Vector2(0, Input.Wheel));
        DrawInfoRow("Any Key", Input.IsAnyHeld);
        DrawInfoRow("Any Key Down", Input.AnyWentDown);
        DrawInfoRow("Input String", Input.Typed);
        DrawInfoRow("IME Is Selected", false);
        DrawInfoRow("IME Composition Mode", "Auto");
        DrawInfoRow("Compensate Sensors", false);
        DrawInfoRow("Composition Cursor Position", Vector2.Zero);
        DrawInfoRow("Composition String", "");
        EndSection();
    }
}
