/*
 * Shows memory figures from three sources: the garbage collector, the process's working set and a
 * census of loaded objects. The first two are read on every draw, while TakeCensus keeps its sums
 * in fields and renews them at intervals. Rows about profiling itself are fixed.
 */
using Diorama;
using Diorama.Tools;

namespace CommonGameModule.Debugger;

// No profile is recorded, so the rows about recording are empty.
public sealed class ProfilerInformationWindow : ScrollableDebuggerWindowBase
{
    private const double Refreshing = 1;

    /// <summary>
    /// Kinds whose bytes count towards the graphics driver row; they are also part of the total for
    /// loaded objects.
    /// </summary>
    private static readonly LoadedKind[] OnGpu = [LoadedKind.Texture, LoadedKind.Model, LoadedKind.Shader];

    /// <summary>
    /// The lowest double makes the first draw take a census, whatever the clock says.
    /// </summary>
    private double _lastCensus = double.MinValue;
    private long _loaded;
    private long _graphics;

    protected override void DrawScrollableContent()
    {
        TakeCensus();
        var memory = GC.GetGCMemoryInfo();
        var used = Environment.WorkingSet;
        // Taking the larger figure keeps the unused row from going negative: with 300 MB used and
        // 120 MB committed, reserved is 300 MB and unused is 0.
        var reserved = Math.Max(used, memory.TotalCommittedBytes);
        BeginSection("Profiler Information");
        DrawInfoRow("Supported", false);
        DrawInfoRow("Enabled", false);
        DrawInfoRow("Enable Binary Log", false);
        DrawInfoRow("Area Count", 0);
        DrawInfoRow("Max Used Memory", FormatByteSize(0));
        DrawInfoRow("Managed Used Size", FormatByteSize(GC.GetTotalMemory(forceFullCollection: false)));
        DrawInfoRow("Managed Heap Size", FormatByteSize(memory.TotalCommittedBytes));
        DrawInfoRow("Used Heap Size", FormatByteSize(_loaded));
        DrawInfoRow("Total Allocated Memory", FormatByteSize(used));
        DrawInfoRow("Total Reserved Memory", FormatByteSize(reserved));
        DrawInfoRow("Total Unused Reserved Memory", FormatByteSize(reserved - used));
        DrawInfoRow("Allocated Memory For Graphics Driver", FormatByteSize(_graphics));
        DrawInfoRow("Temp Allocator Size", FormatByteSize(0));
        EndSection();
    }

    // Counts all loaded objects once a second. Doing it every frame would slow the game down.
    private void TakeCensus()
    {
        if (Clock.AlwaysNow < _lastCensus + Refreshing)
            return;
        _lastCensus = Clock.AlwaysNow;
        var all = Census.Take();
        _loaded = all.Sum(static item => item.Bytes);
        _graphics = all.Where(static item => OnGpu.Contains(item.Kind)).Sum(static item => item.Bytes);
    }
}
