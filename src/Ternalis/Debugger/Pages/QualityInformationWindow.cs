/*
 * Shows the quality settings and lets the user choose another level from a grid. DrawLevel runs
 * first, so the sections for rendering, shadows and the rest read the settings after a change made
 * in the same draw. Just a few rows come from Quality or Machine; the others are constants.
 */
using System.Numerics;
using Diorama.Drawing;
using Diorama.Tools;

namespace CommonGameModule.Debugger;

public sealed class QualityInformationWindow : ScrollableDebuggerWindowBase
{
    private const int Columns = 3;

    /// <summary>
    /// The names are used by position, as row text and as grid entries, so the enum's values must
    /// run from 0 without gaps. A gap would make the cast from level to index pick the wrong name
    /// or overrun the array.
    /// </summary>
    private static readonly string[] Names = Enum.GetNames<QualityLevel>();

    private bool _expensiveChangesEnabled;

    protected override void DrawScrollableContent()
    {
        DrawLevel();
        DrawRendering();
        DrawShadows();

        BeginSection("Other Information");
        DrawInfoRow("Skin Weights", "None");
        // The setting is a yes or no, shown as a count of 1 or 0.
        DrawInfoRow("VSync Count", Machine.FollowsScreen ? 1 : 0);
        DrawInfoRow("LOD Bias", 1f);
        DrawInfoRow("Maximum LOD Level", 0);
        DrawInfoRow("Particle Raycast Budget", 0);
        DrawInfoRow("Async Upload Time Slice", "0 ms");
        DrawInfoRow("Async Upload Buffer Size", "0 MB");
        DrawInfoRow("Async Upload Persistent Buffer", false);
        EndSection();
    }

    private void DrawLevel()
    {
        BeginSection("Quality Level");
        // This row is drawn before the grid, so in the pass where a new level is chosen it still
        // names the old one.
        DrawInfoRow("Current Quality Level", Names[(int)Quality.Level]);
        // This switch has no effect, because quality changes are always applied at once.
        DebugGui.Check("Apply expensive changes on quality level change.", ref _expensiveChangesEnabled);
        // The grid takes the current level as its selected index and returns the index selected
        // after input, which is cast back to a level.
        var chosen = (QualityLevel)DebugGui.Grid((int)Quality.Level, Columns, Names);
        // Assigning just on a difference keeps the setter from running on every draw.
        if (chosen != Quality.Level)
            Quality.Level = chosen;
        EndSection();
    }

    /// <summary>
    /// Only the sample count and the scale are read from Quality here.
    /// </summary>
    private static void DrawRendering()
    {
        BeginSection("Rendering Information");
        DrawInfoRow("Active Color Space", "Linear");
        DrawInfoRow("Desired Color Space", "Linear");
        DrawInfoRow("Max Queued Frames", 0);
        DrawInfoRow("Pixel Light Count", 1);
        DrawInfoRow("Master Texture Limit", 0);
        DrawInfoRow("Anisotropic Filtering", "Disable");
        DrawInfoRow("Anti Aliasing", Quality.Samples);
        DrawInfoRow("Soft Particles", false);
        DrawInfoRow("Soft Vegetation", false);
        DrawInfoRow("Realtime Reflection Probes", false);
        DrawInfoRow("Billboards Face Camera Position", false);
        DrawInfoRow("Resolution Scaling Fixed DPI Factor", Quality.Scale);
        DrawInfoRow("Texture Streaming Enabled", false);
        DrawInfoRow("Texture Streaming Add All Cameras", false);
        DrawInfoRow("Texture Streaming Memory Budget", 0f);
        DrawInfoRow("Texture Streaming Renderers Per Frame", 0);
        DrawInfoRow("Texture Streaming Max Level Reduction", 0);
        DrawInfoRow("Texture Streaming Max File IO Requests", 0);
        EndSection();
    }

    private static void DrawShadows()
    {
        BeginSection("Shadows Information");
        DrawInfoRow("Shadowmask Mode", "None");
        DrawInfoRow("Shadow Quality", "All");
        // One size serves for both sides, so 2048 is shown as 2048 x 2048.
        DrawInfoRow("Shadow Resolution", $"{Quality.ShadowSize} x {Quality.ShadowSize}");
        DrawInfoRow("Shadow Projection", "CloseFit");
        DrawInfoRow("Shadow Distance", 0f);
        DrawInfoRow("Shadow Near Plane Offset", 0f);
        DrawInfoRow("Shadow Cascades", 1);
        DrawInfoRow("Shadow Cascade 2 Split", 0f);
        DrawInfoRow("Shadow Cascade 4 Split", Vector3.Zero);
        EndSection();
    }
}
