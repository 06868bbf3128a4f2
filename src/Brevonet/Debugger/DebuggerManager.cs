namespace Brevonet.Debugger;

/// <summary>The pages of the debug console by path, such as "Information/Input/Touch". Groups are created with their first page.</summary>
public sealed partial class DebuggerManager
{
    private readonly DebuggerWindowGroup _root = new();

    public bool ActiveWindow { get; set; } // whether pages are updated

    public IDebuggerWindowGroup DebuggerWindowRoot => _root;

    public void RegisterDebuggerWindow(string path, IDebuggerWindow debuggerWindow, params object[] args)
    {
        if (string.IsNullOrEmpty(path))
            throw new BrevonetException("Path is invalid.");
        if (debuggerWindow is null)
            throw new BrevonetException("Debugger window is invalid.");

        _root.RegisterDebuggerWindow(path, debuggerWindow);
        debuggerWindow.Initialize(args);
    }

    public bool UnregisterDebuggerWindow(string path) => _root.UnregisterDebuggerWindow(path);

    public IDebuggerWindow? GetDebuggerWindow(string path) => _root.GetDebuggerWindow(path);

    /// <returns>True if the whole path exists. Its existing parts are selected in any case.</returns>
    public bool SelectDebuggerWindow(string path) => _root.SelectDebuggerWindow(path);

    public void Update(float elapseSeconds, float realElapseSeconds)
    {
        if (ActiveWindow)
            _root.OnUpdate(elapseSeconds, realElapseSeconds);
    }

    public void Shutdown()
    {
        ActiveWindow = false;
        _root.Shutdown();
    }
}
