/*
 * Draws the debugger section for the location sensor and lets its switch start or stop the
 * service. The switch is handled before the rows, so they read the service after a press in the
 * same pass. Accuracy, position and timestamp are drawn just while the status is Running.
 */
using Brevonet;

namespace CommonGameModule.Debugger;

public sealed class InputLocationInformationWindow : ScrollableDebuggerWindowBase
{
    protected override void DrawScrollableContent()
    {
        var service = Sensors.Location;
        BeginSection("Input Location Information");
        // A result that is neither true nor false leaves the service as it was.
        switch (DrawSwitch())
        {
            case true:
                service.Start();
                break;
            case false:
                service.Stop();
                break;
        }
        DrawInfoRow("Is Enabled By User", service.IsEnabledByUser);
        DrawInfoRow("Status", $"{service.Status}");
        if (service.Status == Sensors.LocationStatus.Running)
        {
            DrawInfoRow("Horizontal Accuracy", service.LastData.HorizontalAccuracy);
            DrawInfoRow("Vertical Accuracy", service.LastData.VerticalAccuracy);
            DrawInfoRow("Longitude", service.LastData.Longitude);
            DrawInfoRow("Latitude", service.LastData.Latitude);
            DrawInfoRow("Altitude", service.LastData.Altitude);
            DrawInfoRow("Timestamp", service.LastData.Timestamp);
        }
        EndSection();
    }
}
