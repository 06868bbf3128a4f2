using Brevonet;
using Brevonet.Debugger;
using Diorama;
using Diorama.Scenes;
using Diorama.Tools;

namespace CommonGameModule.Debugger;

/// <summary>The debug console: a small window with the frame rate that expands to pages of information and test functions.</summary>
public sealed partial class DebuggerSystem : Component
{
    public const float DefaultWindowScale = 1;

    private const float UsualWidth = 720;
    private const float LargestFirstScale = 2;
    private const float FpsInterval = 0.5f;

    public static readonly Area DefaultIconRect = new(10, 10, 100, 100);
    public static readonly Area DefaultWindowRect = new(10, 10, 640, 600);

    private static readonly PerSession<DebuggerSystem?> Instance = new(() => null);

    private readonly ConsoleWindow _console = new();
    private readonly FpsCounter _fps = new(FpsInterval);
    private DebuggerManager? _manager;
    private double _lastFrame;

    public static DebuggerSystem? I => Instance.Value; // null in release builds

    public bool ActiveWindow
    {
        get => _manager?.ActiveWindow == true;
        set => _manager?.ActiveWindow = value;
    }

    public bool ShowFullWindow { get; set; } // the pages instead of the frame rate
    public Area IconRect { get; set; } = DefaultIconRect;
    public Area WindowRect { get; set; } = DefaultWindowRect;
    public float WindowScale { get; set; } = DefaultWindowScale;
    public int ElementHeight => 50;

    private DebuggerManager? Pages => ActiveWindow ? _manager : null;

    public static void Open() // once the kind of build is known
    {
        if (!GlobalData.IsReleaseVersion && I is null)
            new Node(nameof(DebuggerSystem), Stage.Lasting).Add(new DebuggerSystem());
    }

    public void RegisterDebuggerWindow(string path, IDebuggerWindow debuggerWindow, params object[] args) => Pages?.RegisterDebuggerWindow(path, debuggerWindow, args);

    public bool UnregisterDebuggerWindow(string path) => Pages?.UnregisterDebuggerWindow(path) == true;

    public IDebuggerWindow? GetDebuggerWindow(string path) => Pages?.GetDebuggerWindow(path);

    public bool SelectDebuggerWindow(string path) => Pages?.SelectDebuggerWindow(path) == true;

    public void GetRecentLogs(List<LogNode> results)
    {
        if (ActiveWindow)
            _console.GetRecentLogs(results);
    }

    public void GetRecentLogs(List<LogNode> results, int count)
    {
        if (ActiveWindow)
            _console.GetRecentLogs(results, count);
    }

    public string Describe(LogNode line) => line.Line ??= _console.FormatLogLine(line);

    public void ResetLayout() => (IconRect, WindowRect, WindowScale) = (DefaultIconRect, DefaultWindowRect, DefaultWindowScale);

    protected override void OnAdded()
    {
        if (I is not null)
        {
            Log.Warn("场景里面有多个日志系统，删除后创建的一个");
            Node.Destroy();
            return;
        }
        Instance.Value = this;
    }

    protected override void OnStart()
    {
        _manager = new DebuggerManager();
        if (GlobalData.IsReleaseVersion)
        {
            Node.Active = false;
            return;
        }
        ActiveWindow = true;
        WindowScale *= Math.Min(View.Width / UsualWidth, LargestFirstScale);
        RegisterPages(_manager);
        _lastFrame = Clock.AlwaysNow;
        DebugGui.Draw += DrawFrame;
    }

    protected override void OnRemoved()
    {
        DebugGui.Draw -= DrawFrame;
        _manager?.Shutdown();
        if (I == this)
            Instance.Value = null;
    }

    // Also called while the game is suspended and components don't run.
    private void DrawFrame()
    {
        if (!ActiveWindow)
            return;
        var passed = (float)(Clock.AlwaysNow - _lastFrame);
        _lastFrame = Clock.AlwaysNow;
        _fps.Update(Clock.Delta, passed);
        _manager!.Update(Clock.Delta, passed);
        Draw();
    }
}
