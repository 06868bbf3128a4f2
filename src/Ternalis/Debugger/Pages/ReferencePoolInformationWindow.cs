/*
 * Lists the reference pools with their counters, in one section per assembly. The pool infos are
 * fetched again on each draw and grouped by the assembly's short name. The checkbox sits above the
 * tables, so a click changes the names in the same pass.
 */
using Brevonet;
using Diorama.Tools;

namespace CommonGameModule.Debugger;

public sealed class ReferencePoolInformationWindow : ScrollableDebuggerWindowBase
{
    private const float FigureWidth = 60;
    /// <summary>
    /// Room for the six figure columns with 6 of spacing for each: 6 * (60 + 6) = 396. A new column
    /// needs the factor raised too.
    /// </summary>
    private const float FiguresWidth = 6 * (FigureWidth + 6);

    private bool _showFullClassName;

    protected override void DrawScrollableContent()
    {
        BeginSection("Reference Pool Information");
        DrawInfoRow("Enable Strict Check", ReferencePool.EnableStrictCheck);
        DrawInfoRow("Reference Pool Count", ReferencePool.Count);
        EndSection();
        DebugGui.Check("Show Full Class Name", ref _showFullClassName);

        foreach (var library in ReferencePool.GetAllReferencePoolInfos().GroupBy(static info => info.Type.Assembly.GetName().Name))
        {
            BeginSection($"Assembly: {library.Key}");
            DrawRow(_showFullClassName ? "<b>Full Class Name</b>" : "<b>Class Name</b>", "<b>Unused</b>", "<b>Using</b>", "<b>Acquire</b>", "<b>Release</b>", "<b>Add</b>", "<b>Remove</b>");
            // Sorting uses the name on show, so switching to full names can change the order of
            // rows.
            foreach (var info in library.OrderBy(NameOf, StringComparer.CurrentCulture))
                DrawRow(
                    NameOf(info), $"{info.UnusedReferenceCount}", $"{info.UsingReferenceCount}", $"{info.AcquireReferenceCount}",
                    $"{info.ReleaseReferenceCount}", $"{info.AddReferenceCount}", $"{info.RemoveReferenceCount}");
            EndSection();
        }
    }

    private static void DrawRow(string name, params ReadOnlySpan<string> figures)
    {
        DebugGui.BeginRow();
        // The negative width holds the space that the figures after it need.
        DebugGui.Text(name, -FiguresWidth);
        foreach (var figure in figures)
            DebugGui.Text(figure, FigureWidth);
        DebugGui.EndRow();
    }

    private string NameOf(ReferencePoolInfo info) => _showFullClassName ? info.Type.FullName! : info.Type.Name;
}
