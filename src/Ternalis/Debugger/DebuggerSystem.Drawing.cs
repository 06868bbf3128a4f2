using Brevonet.Debugger;
using Diorama;
using Diorama.Tools;

namespace CommonGameModule.Debugger;

public sealed partial class DebuggerSystem
{
    private const float IconMargin = 0.1f;
    private const float IconCaption = 0.3f;
    private const float Caption = 50;

    private (float Fps, LogKind Kind, string Text) _icon = (-1, default, "");

    private void Draw()
    {
        DebugGui.Scale = Math.Min(WindowScale, SettingsWindow.LargestScale); // the game's window may be smaller by now
        if (ShowFullWindow)
        {
            var place = Fit(WindowRect);
            DebugGui.Begin("<b>游戏日志系统</b>", ref place, Caption);
            WindowRect = WindowRect with { X = place.X, Y = place.Y };
            DrawWindowGroup(_manager!.DebuggerWindowRoot);
        }
        else
        {
            var place = Fit(IconRect);
            DebugGui.Begin("<b>帧率</b>", ref place, IconRect.Height * IconCaption);
            IconRect = IconRect with { X = place.X, Y = place.Y };
            DrawIconWindow();
        }
        DebugGui.End();
    }

    // Keeps the window on the screen, even if the game's window is very small.
    private static Area Fit(Area place)
    {
        var (width, height) = (View.Width / DebugGui.Scale, View.Height / DebugGui.Scale);
        var fitting = place with { Width = Math.Min(place.Width, width), Height = Math.Min(place.Height, height) };
        return fitting with { X = Math.Clamp(place.X, 0, width - fitting.Width), Y = Math.Clamp(place.Y, 0, height - fitting.Height) };
    }

    private void DrawIconWindow()
    {
        _console.RefreshCount();
        var kind = _console.WorstKind;
        if (_icon.Fps != _fps.CurrentFps || _icon.Kind != kind)
            _icon = (_fps.CurrentFps, kind, $"<color=#{ConsoleWindow.Hex(_console.GetLogColor(kind))}><b>FPS: {_fps.CurrentFps:F2}</b></color>");
        var place = new Area(IconRect.Height * IconMargin, IconRect.Height * IconCaption, DefaultIconRect.Width * 0.8f, DefaultIconRect.Height * 0.6f);
        if (DebugGui.ButtonAt(place, _icon.Text))
            ShowFullWindow = true;
    }

    // Draws the tabs of a group, then those of the selected subgroup, and so on down to the page.
    private void DrawWindowGroup(IDebuggerWindowGroup group)
    {
        DebugGui.Space();
        string[] names = [.. group.GetDebuggerWindowNames().Select(static name => $"<b>{name}</b>")];
        if (group == _manager!.DebuggerWindowRoot)
            names = [.. names, "<b>关闭</b>"];
        // If the selected page was the last one and has been removed, its index would be that of the close tab.
        var selected = group.SelectedWindow is null ? -1 : group.SelectedIndex;
        var chosen = DebugGui.Tabs(selected, ElementHeight, names);
        if (chosen >= group.DebuggerWindowCount)
        {
            ShowFullWindow = false;
            return;
        }
        if (chosen != selected)
        {
            group.SelectedWindow?.OnLeave();
            group.SelectedIndex = chosen;
            group.SelectedWindow?.OnEnter();
        }
        if (group.SelectedWindow is IDebuggerWindowGroup { DebuggerWindowCount: > 0 } inner)
            DrawWindowGroup(inner);
        else
            group.SelectedWindow?.OnDraw();
    }
}
