/*
 * Draws a section whose one bold line promises more to come, without controls.
 */
using Diorama.Tools;

namespace CommonGameModule.Debugger;

public sealed class OperationsWindow : ScrollableDebuggerWindowBase
{
    protected override void DrawScrollableContent()
    {
        BeginSection("Operations");
        DebugGui.Text("<b>敬请期待</b>");
        EndSection();
    }
}
