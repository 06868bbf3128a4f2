/*
 * Draws a log with tabs over the whole screen. Open takes or creates one reporter on a lasting
 * node and lets the test mode message show and hide it. The test functions are drawn by
 * ReportExtensionGameCustom, so on their tab the reporter shrinks to a bar and leaves it the rest.
 */
using System.Numerics;
using Brevonet;
using Diorama;
using Diorama.Scenes;
using Diorama.Tools;

namespace CommonGameModule.Debugger;

/// <summary>A full-screen log with the test functions. Five quick taps at the top or bottom edge open and close it.</summary>
public sealed class Reporter : Component
{
    private const int Log = 0;
    private const int GameCustom = 1;
    private const int Closing = 2;

    private static readonly string[] Views = ["log", "game custom function", "关闭"];

    private readonly List<LogNode> _lines = [];
    private Vector2 _scrollPosition;
    private int _view;

    public bool Show { get; set; }

    /// <summary>
    /// Y is the height of a row of tabs; the bar and the panel below it are measured by it.
    /// </summary>
    public Vector2 Size { get; set; } = new(50, 50);

    /// <summary>
    /// The screen in the GUI's own units: at a scale of 2, a view 1000 wide is 500 here.
    /// </summary>
    internal static Area Whole => new(0, 0, View.Width / DebugGui.Scale, View.Height / DebugGui.Scale);

    public static void Open() // once per game, because the listener for the taps ends with the game
    {
        if (GlobalData.IsReleaseVersion || DebuggerSystem.I is null)
            return;
        // The node outlasts a game, so a reporter from an earlier one is used again.
        var reporter = Stage.First<Reporter>() ?? new Node(nameof(Reporter), Stage.Lasting).Add(new Reporter());
        FrameMessages.TestModeChanged.Listen(() => reporter.Show = !reporter.Show);
    }

    protected override void OnAdded() => DebugGui.Draw += Draw;

    protected override void OnRemoved() => DebugGui.Draw -= Draw;

    private void Draw()
    {
        if (!Show)
            return;
        ReportExtensionGameCustom.I.isUse = _view == GameCustom;
        var place = _view == GameCustom ? Whole with { Height = 2 * Size.Y } : Whole;
        DebugGui.Begin("Reporter", ref place, dragHeight: 0);
        var chosen = DebugGui.Tabs(_view, Size.Y, Views);
        // Closing isn't stored as the view, so the reporter opens again on the tab shown before.
        if (chosen == Closing)
            Show = false;
        else
            _view = chosen;
        if (_view == Log)
            DrawLog();
        DebugGui.End();
    }

    private void DrawLog()
    {
        DebuggerSystem.I?.GetRecentLogs(_lines);
        // Set at each draw, so the list returns to its end.
        _scrollPosition.Y = float.MaxValue;
        DebugGui.BeginScroll("lines", ref _scrollPosition);
        foreach (var line in _lines)
            DebugGui.Text(DebuggerSystem.I!.Describe(line));
        DebugGui.EndScroll();
    }
}
