using Diorama;
using Diorama.Tools;
using Ternalis;

namespace CommonGameModule.Debugger;

/// <summary>Opens each window of the game.</summary>
public sealed class WindowTestWindow : ScrollableDebuggerWindowBase
{
    private const int Columns = 2;

    private readonly Lazy<string[]> _names = new(static () => [.. SampleWindows.All.Select(static window => window.Name)]);

    protected override void DrawScrollableContent()
    {
        if (!MineGameMain.EnterGame)
            return;
        if (DebugGui.Grid(-1, Columns, _names.Value) is not (>= 0 and var chosen))
            return;
        SampleWindows.Open(SampleWindows.All[chosen]).Watch();
        DebuggerSystem.I?.ShowFullWindow = false;
    }
}
