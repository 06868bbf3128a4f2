using Brevonet;

namespace CommonGameModule.Debugger;

public sealed class InputGyroscopeInformationWindow : ScrollableDebuggerWindowBase
{
    protected override void DrawScrollableContent()
    {
        var sensor = Sensors.Gyroscope;
        BeginSection("Input Gyroscope Information");
        sensor.Enabled = DrawSwitch() ?? sensor.Enabled;
        DrawInfoRow("Enabled", sensor.Enabled);
        if (sensor.Enabled)
        {
            DrawInfoRow("Update Interval", sensor.UpdateInterval);
            DrawInfoRow("Attitude", sensor.Attitude);
            DrawInfoRow("Gravity", sensor.Gravity);
            DrawInfoRow("Rotation Rate", sensor.RotationRate);
            DrawInfoRow("Rotation Rate Unbiased", sensor.RotationRateUnbiased);
            DrawInfoRow("User Acceleration", sensor.UserAcceleration);
        }
        EndSection();
    }
}
