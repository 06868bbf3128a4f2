using Diorama.Tools;

namespace CommonGameModule.Debugger;

/// <summary>Room for operations to come.</summary>
public sealed class OperationsWindow : ScrollableDebuggerWindowBase
{
    protected override void DrawScrollableContent()
    {
        BeginSection("Operations");
        DebugGui.Text("<b>敬请期待</b>");
        EndSection();
    }
}
