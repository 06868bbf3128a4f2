/*
 * Lists loaded objects of one kind, or of all kinds, from a sample taken when the button is
 * pressed. Sort turns the census into ordered rows and marks likely duplicates, and DrawSamples
 * shows the stored result on later draws without another census. The sample and its time are
 * replaced together, so the heading fits the rows.
 */
using Diorama;
using Diorama.Tools;

namespace CommonGameModule.Debugger;

public sealed class RuntimeMemoryInformationWindow(LoadedKind? kind) : ScrollableDebuggerWindowBase
{
    /// <summary>
    /// Limits just the rows drawn; the counts and sizes in the heading cover the whole sample.
    /// </summary>
    private const int MaxShownSamples = 300;
    private const float TypeWidth = 240;
    private const float SizeWidth = 80;
    private const float FiguresWidth = TypeWidth + SizeWidth + 12;

    /// <summary>
    /// A null kind is labelled Object, while the null itself goes on to the census.
    /// </summary>
    private readonly string _kind = kind?.ToString() ?? "Object";
    private List<MemorySample> _samples = [];
    /// <summary>
    /// Null until the first sample, which tells "not sampled yet" from a sample that found nothing.
    /// </summary>
    private DateTime? _sampleTime;

    protected override void DrawScrollableContent()
    {
        BeginSection($"{_kind} Runtime Memory Information");
        if (DebugGui.Button($"Take Sample for {_kind}", height: 30))
            (_samples, _sampleTime) = (Sort(Census.Take(kind)), Clock.Wall.LocalDateTime);
        if (_sampleTime is { } time)
            DrawSamples(time);
        else
            DebugGui.Text($"<b>Please take sample for {_kind} first.</b>");
        EndSection();
    }

    /// <summary>
    /// Ordering by size, type and name puts equal samples side by side, which the comparison of
    /// neighbours relies on.
    /// </summary>
    public static List<MemorySample> Sort(IEnumerable<LoadedObject> objects) // highlights all but the first of equal objects
    {
        List<MemorySample> samples =
        [
            .. objects
                .Select(static item => new MemorySample(item.Name, item.Type, item.Bytes))
                .OrderByDescending(static sample => sample.Size)
                .ThenBy(static sample => sample.Type, StringComparer.CurrentCulture)
                .ThenBy(static sample => sample.Name, StringComparer.CurrentCulture),
        ];
        // Goes backwards because equality includes Highlight. With three equal samples, the third
        // is compared with the still unmarked second, then the second with the first. Going
        // forwards, the marked second would no longer equal the third.
        for (var i = samples.Count - 1; i > 0; i--)
            if (samples[i] == samples[i - 1])
                samples[i] = samples[i] with { Highlight = true };
        return samples;
    }

    private void DrawSamples(DateTime time)
    {
        // The first of a group isn't counted, so three equal objects of 1 MB give 2 possible
        // duplicates and 2 MB.
        var doubles = _samples.Count(static sample => sample.Highlight);
        var suspicion = doubles > 0
            ? $", while {doubles} {_kind}s ({FormatByteSize(_samples.Where(static sample => sample.Highlight).Sum(static sample => sample.Size))}) might be duplicated"
            : "";
        DebugGui.Text($"<b>{_samples.Count} {_kind}s ({FormatByteSize(_samples.Sum(static sample => sample.Size))}) obtained at {time:yyyy-MM-dd HH:mm:ss}{suspicion}.</b>");
        if (_samples.Count > 0)
            DrawRow($"<b>{_kind} Name</b>", "<b>Type</b>", "<b>Size</b>");
        foreach (var sample in _samples.Take(MaxShownSamples))
        {
            var (name, type, size) = (sample.Name, sample.Type, FormatByteSize(sample.Size));
            if (sample.Highlight)
                DrawRow($"<color=yellow>{name}</color>", $"<color=yellow>{type}</color>", $"<color=yellow>{size}</color>");
            else
                DrawRow(name, type, size);
        }
    }

    private static void DrawRow(string name, string type, string size)
    {
        DebugGui.BeginRow();
        DebugGui.Text(name, -FiguresWidth);
        DebugGui.Text(type, TypeWidth);
        DebugGui.Text(size, SizeWidth);
        DebugGui.EndRow();
    }

    public readonly record struct MemorySample(string Name, string Type, long Size, bool Highlight = false);
}
