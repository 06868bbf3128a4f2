using Brevonet;

namespace CommonGameModule.Debugger;

public sealed class InputAccelerationInformationWindow : ScrollableDebuggerWindowBase
{
    protected override void DrawScrollableContent()
    {
        var events = Sensors.AccelerationEvents;
        BeginSection("Input Acceleration Information");
        DrawInfoRow("Acceleration", Sensors.Acceleration);
        DrawInfoRow("Acceleration Event Count", events.Count);
        DrawInfoRow("Acceleration Events", string.Join("; ", events.Select(static item => $"{InfoText.Of(item.Acceleration)}, {InfoText.Of(item.DeltaTime)}")));
        EndSection();
    }
}
