/*
 * Shows the game's clocks, time steps and frame counts, read from Clock during the draw. Clock
 * readings are cast to float for display only, so long running times lose some precision in the
 * rows but not in the clock.
 */
using Diorama;

namespace CommonGameModule.Debugger;

public sealed class TimeInformationWindow : ScrollableDebuggerWindowBase
{
    protected override void DrawScrollableContent()
    {
        BeginSection("Time Information");
        DrawInfoRow("Time Scale", $"{InfoText.Of(Clock.Scale)} [{Describe(Clock.Scale)}]");
        DrawInfoRow("Realtime Since Startup", (float)Clock.AlwaysNow);
        DrawInfoRow("Time Since Level Load", (float)Clock.SceneNow);
        DrawInfoRow("Time", (float)Clock.Now);
        DrawInfoRow("Fixed Time", (float)Clock.FixedNow);
        DrawInfoRow("Unscaled Time", (float)Clock.RealNow);
        DrawInfoRow("Fixed Unscaled Time", (float)Clock.FixedRealNow);
        DrawInfoRow("Delta Time", Clock.Delta);
        DrawInfoRow("Fixed Delta Time", Clock.FixedStep);
        DrawInfoRow("Unscaled Delta Time", Clock.RealDelta);
        // Undoes the time scale: a step of 0.02 at scale 0.5 takes 0.04 seconds of real time. A
        // paused game has scale 0, so the test avoids dividing by it.
        DrawInfoRow("Fixed Unscaled Delta Time", Clock.Scale > 0 ? Clock.FixedStep / Clock.Scale : 0f);
        DrawInfoRow("Smooth Delta Time", Clock.SmoothDelta);
        DrawInfoRow("Maximum Delta Time", Clock.MaxDelta);
        // Particles use the same time step as the game.
        DrawInfoRow("Maximum Particle Delta Time", Clock.MaxDelta);
        DrawInfoRow("Frame Count", Clock.Frame);
        DrawInfoRow("Rendered Frame Count", Clock.DrawnFrames);
        DrawInfoRow("Capture Framerate", 0);
        DrawInfoRow("Capture Delta Time", 0f);
        DrawInfoRow("In Fixed Time Step", Clock.IsInFixedStep);
        EndSection();
    }

    /// <summary>
    /// The first matching arm wins, so Slower covers just the values between 0 and 1, and exactly 1
    /// falls through to Normal.
    /// </summary>
    private static string Describe(float scale) => scale switch
    {
        <= 0 => "Pause",
        < 1 => "Slower",
        > 1 => "Faster",
        _ => "Normal",
    };
}
