using Diorama;
using Diorama.Tools;
using Ternalis;

namespace CommonGameModule.Debugger;

public sealed class WindowTestWindow : ScrollableDebuggerWindowBase
{
    private const int Columns = 2;

    private readonly Lazy<string[]> _names = new(static () => [.. WindowOpener.All.Select(WindowOpener.NameOf)]);

    private Type? _opened;

    protected override void DrawScrollableContent()
    {
        if (!MineGameMain.EnterGame)
            return;
        // Some windows have no close button.
        if (_opened is not null && DebugGui.Button($"Close {WindowOpener.NameOf(_opened)}"))
        {
            WindowOpener.Close(_opened);
            _opened = null;
        }
        if (DebugGui.Grid(-1, Columns, _names.Value) is not (>= 0 and var chosen))
            return;
        var window = WindowOpener.All[chosen];
        _opened = WindowOpener.Find(window) is null ? window : null;
        WindowOpener.Open(window).Watch();
        DebuggerSystem.I?.ShowFullWindow = false;
    }
}
