using Brevonet;

namespace CommonGameModule.Debugger;

public sealed class InputCompassInformationWindow : ScrollableDebuggerWindowBase
{
    protected override void DrawScrollableContent()
    {
        var sensor = Sensors.Compass;
        BeginSection("Input Compass Information");
        sensor.Enabled = DrawSwitch() ?? sensor.Enabled;
        DrawInfoRow("Enabled", sensor.Enabled);
        if (sensor.Enabled)
        {
            DrawInfoRow("Heading Accuracy", sensor.HeadingAccuracy);
            DrawInfoRow("Magnetic Heading", sensor.MagneticHeading);
            DrawInfoRow("Raw Vector", sensor.RawVector);
            DrawInfoRow("Timestamp", sensor.Timestamp);
            DrawInfoRow("True Heading", sensor.TrueHeading);
        }
        EndSection();
    }
}
