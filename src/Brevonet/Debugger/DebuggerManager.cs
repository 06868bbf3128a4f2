namespace Brevonet.Debugger;

/// <summary>The pages of the debug console by path, such as "Information/Input/Touch". Groups are created with their first page.</summary>
public sealed partial class DebuggerManager
{
    private readonly DebuggerWindowGroup _root = new();

    /// <summary>Whether pages are updated.</summary>
    public bool ActiveWindow { get; set; }

    public IDebuggerWindowGroup DebuggerWindowRoot => _root;

    /// <exception cref="BrevonetException">The path is empty or already used.</exception>
    public void RegisterDebuggerWindow(string path, IDebuggerWindow debuggerWindow, params object[] args)
    {
        if (string.IsNullOrEmpty(path))
            throw new BrevonetException("Path is invalid.");
        if (debuggerWindow is null)
            throw new BrevonetException("Debugger window is invalid.");

        _root.RegisterDebuggerWindow(path, debuggerWindow);
        debuggerWindow.Initialize(args);
    }

    /// <returns>False if there is no such page.</returns>
    public bool UnregisterDebuggerWindow(string path) => _root.UnregisterDebuggerWindow(path);

    public IDebuggerWindow? GetDebuggerWindow(string path) => _root.GetDebuggerWindow(path);

    /// <summary>Selects every existing part of the path.</summary>
    /// <returns>True if the whole path exists.</returns>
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
