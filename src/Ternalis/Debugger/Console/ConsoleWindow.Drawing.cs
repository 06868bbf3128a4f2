using System.Numerics;
using Diorama;
using Diorama.Tools;

namespace CommonGameModule.Debugger;

public sealed partial class ConsoleWindow
{
    private const float ElementHeight = 50;
    private const float DetailHeight = 100;

    private Vector2 _listPosition;
    private Vector2 _detailPosition;
    private LogNode? _selected;

    public void OnDraw()
    {
        RefreshCount();
        DrawSwitches();
        DrawList();
        DrawDetail();
    }

    private void DrawSwitches()
    {
        DebugGui.BeginRow();
        if (DebugGui.Button("Clear All", 100, ElementHeight))
            ClearLogs();
        DebugGui.Fill();
        Switch(_lockScroll, "Lock Scroll", 120);
        Switch(_infoFilter, $"Info ({InfoCount})", 90);
        Switch(_warningFilter, $"Warning ({WarningCount})", 120);
        Switch(_errorFilter, $"Error ({ErrorCount})", 120);
        DebugGui.EndRow();

        static void Switch(StoredSwitch item, string text, float width)
        {
            var on = item.On;
            if (DebugGui.Check(text, ref on, width, ElementHeight))
                item.On = on;
        }
    }

    private void DrawList()
    {
        if (LockScroll)
            _listPosition.Y = float.MaxValue;
        DebugGui.BeginScroll("lines", ref _listPosition, -DetailHeight);
        LogNode? selected = null;
        foreach (var node in _nodes)
        {
            if (!IsShown(node.LogType))
                continue;
            var on = node == _selected;
            if (DebugGui.Check(node.Line ??= FormatLogLine(node), ref on) && on)
                _detailPosition = default;
            // The previously selected line may follow later in the list.
            if (on && (selected is null || node != _selected))
                selected = node;
        }
        _selected = selected;
        DebugGui.EndScroll();
    }

    private void DrawDetail()
    {
        DebugGui.BeginScroll("detail", ref _detailPosition);
        if (_selected is { } node)
        {
            DebugGui.BeginRow();
            DebugGui.Text($"<color=#{Hex(GetLogColor(node.LogType))}><b>{node.LogMessage}</b></color>", -70);
            if (DebugGui.Button("COPY", 60, 30))
                Device.Clipboard = $"{node.LogMessage}{Environment.NewLine}{Environment.NewLine}{node.StackTrack}";
            DebugGui.EndRow();
            DebugGui.Text(node.StackTrack);
        }
        DebugGui.EndScroll();
    }

    private bool IsShown(LogKind kind) => kind switch
    {
        LogKind.Error => ErrorFilter,
        LogKind.Warning => WarningFilter,
        LogKind.Info => InfoFilter,
        _ => FatalFilter,
    };
}
