/*
 * Shows how many objects of each type are loaded and how much memory they take. A press on the
 * button runs TakeSample, which groups a census by type and stores the records with the time.
 * Later draws only read these records, so the figures stay as they were until the next press.
 */
using Diorama;
using Diorama.Tools;

namespace CommonGameModule.Debugger;

public sealed class RuntimeMemorySummaryWindow : ScrollableDebuggerWindowBase
{
    private const float FigureWidth = 120;
    /// <summary>
    /// Two figure columns and 12 of spacing, 252 in all, kept free to the right of the type name.
    /// </summary>
    private const float FiguresWidth = 2 * FigureWidth + 12;

    private readonly List<SummaryRecord> _records = [];
    /// <summary>
    /// Null until the first press, and so decides between the table and the request to take a
    /// sample.
    /// </summary>
    private DateTime? _sampleTime;

    protected override void DrawScrollableContent()
    {
        BeginSection("Runtime Memory Summary");
        if (DebugGui.Button("Take Sample", height: 30))
            TakeSample();
        if (_sampleTime is { } time)
        {
            // The totals are added up from the records, so they match the rows below them.
            var size = FormatByteSize(_records.Sum(static record => record.Size));
            DebugGui.Text($"<b>{_records.Sum(static record => record.Count)} Objects ({size}) obtained at {time:yyyy-MM-dd HH:mm:ss}.</b>");
            DrawRow("<b>Type</b>", "<b>Count</b>", "<b>Size</b>");
            foreach (var record in _records)
                DrawRow(record.Name, $"{record.Count}", FormatByteSize(record.Size));
        }
        else
            DebugGui.Text("<b>Please take sample first.</b>");
        EndSection();
    }

    private static void DrawRow(string type, string count, string size)
    {
        DebugGui.BeginRow();
        DebugGui.Text(type, -FiguresWidth);
        DebugGui.Text(count, FigureWidth);
        DebugGui.Text(size, FigureWidth);
        DebugGui.EndRow();
    }

    private void TakeSample()
    {
        _sampleTime = Clock.Wall.LocalDateTime;
        // The list is reused, so the old records must go before the new ones are added, or types
        // would appear twice.
        _records.Clear();
        // Summarize is a lazy query; AddRange runs it here, once, so drawing doesn't repeat the
        // grouping.
        _records.AddRange(Summarize(Census.Take()));
    }

    // Sorts by size, largest first, then by the smaller number of objects.
    private static IEnumerable<SummaryRecord> Summarize(IEnumerable<LoadedObject> objects) => objects
        .GroupBy(static item => item.Type)
        .Select(static group => new SummaryRecord(group.Key, group.Count(), group.Sum(static item => item.Bytes)))
        .OrderByDescending(static record => record.Size)
        .ThenBy(static record => record.Count)
        .ThenBy(static record => record.Name, StringComparer.CurrentCulture);

    private readonly record struct SummaryRecord(string Name, int Count, long Size);
}
