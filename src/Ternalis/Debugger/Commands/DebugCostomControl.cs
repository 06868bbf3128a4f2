using Brevonet;
using Diorama;

namespace CommonGameModule.Debugger;

/// <summary>The page with the game's test functions. It exists as long as the game runs.</summary>
public sealed class DebugCostomControl : ScrollableDebuggerWindowBase
{
    public const string WindowPath = "GM";

    private const float Gap = 5;

    private static readonly PerSession<TestFunctionList<DebugCostomControlData>> Functions = new(() => new TestFunctionList<DebugCostomControlData>());
    private static readonly PerSession<DebugCostomControl?> Instance = new(() => null);

    private DebugCostomControl() { }

    public static DebugCostomControl? I => Instance.Value ?? Open(); // null in release builds

    public static void AddFunction(string name, Action<string> callback) // receives the text typed by the tester
    {
        if (I is not null)
            Functions.Value.Add(name, callback);
    }

    public static void SetFunName(Action<string> callback, string name) => Functions.Value.Rename(callback, name);

    protected override void DrawScrollableContent() => Functions.Value.Draw(Gap);

    private static DebugCostomControl? Open()
    {
        if (GlobalData.IsReleaseVersion || DebuggerSystem.I is not { } console)
            return null;
        var page = Instance.Value = new DebugCostomControl();
        FrameMessages.Left.Listen(Close);
        console.RegisterDebuggerWindow(WindowPath, page);
        return page;
    }

    private static void Close()
    {
        // The functions are kept apart from the page, so they would otherwise turn up again on the
        // next one.
        Functions.Value.Clear();
        DebuggerSystem.I?.UnregisterDebuggerWindow(WindowPath);
        Instance.Value = null;
    }
}
