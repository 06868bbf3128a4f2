/*
 * Draws the game's test functions below the reporter's tab bar while their tab is chosen. The
 * panel is created on first use and joins the reporter's node. The reporter sets isUse at each of
 * its draws, and the panel's own Draw reads it.
 */
using Brevonet;
using Diorama;
using Diorama.Scenes;
using Diorama.Tools;

namespace CommonGameModule.Debugger;

/// <summary>The tab of the <see cref="Reporter"/> with the game's test functions. Empty without a reporter.</summary>
public sealed class ReportExtensionGameCustom : Component
{
    private const float Gap = 20;

    private static readonly PerSession<ReportExtensionGameCustom?> Instance = new(() => null);

    // One flag per game, since all listeners are removed when a game ends.
    private static readonly PerGame<bool> HearsOfEnd = new(() => false);

    private readonly TestFunctionList<ReportExtensionGameCustomData> _functions = new();
    private Reporter? _reporter;

    public static ReportExtensionGameCustom I => Instance.Value ?? (Instance.Value = Create());

#pragma warning disable IDE1006 // The name is fixed.
    public bool isUse { get; set; } // while the reporter shows this tab
#pragma warning restore IDE1006

    public static void AddFunction(string name, Action<string> callback)
    {
        if (I._reporter is null)
            return;
        // Without the flag, each added function would bring a further listener.
        if (!HearsOfEnd.Value)
            FrameMessages.Left.Listen(static () => I._functions.Clear());
        HearsOfEnd.Value = true;
        I._functions.Add(name, callback);
    }

    public static void SetFunName(Action<string> callback, string name) => I._functions.Rename(callback, name);

    protected override void OnAdded() => DebugGui.Draw += Draw;

    protected override void OnRemoved()
    {
        // The event would otherwise go on calling a removed panel.
        DebugGui.Draw -= Draw;
        isUse = false;
        _functions.Clear();
    }

    private static ReportExtensionGameCustom Create()
    {
        var panel = new ReportExtensionGameCustom();
        // The panel is kept even without a reporter, so the reporter must exist before the first
        // use of I.
        if (Stage.First<Reporter>() is not { } reporter)
            return panel;
        panel._reporter = reporter;
        return reporter.Node.Add(panel);
    }

    private void Draw()
    {
        // A hidden reporter stops drawing before it sets isUse, so the flag is cleared here.
        if (_reporter is not { Show: true })
            isUse = false;
        if (!isUse)
            return;
        // The reporter's bar is two rows high: with a Size.Y of 50 the panel begins at 100 and is
        // 100 shorter than the screen.
        var bar = 2 * _reporter!.Size.Y;
        var place = Reporter.Whole with { Y = bar, Height = Reporter.Whole.Height - bar };
        DebugGui.Begin("game custom function", ref place, dragHeight: 0);
        _functions.Draw(Gap);
        DebugGui.End();
    }
}
