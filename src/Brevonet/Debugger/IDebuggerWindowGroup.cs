namespace Brevonet.Debugger;

/// <summary>A group of pages and subgroups. One of them is selected.</summary>
public interface IDebuggerWindowGroup : IDebuggerWindow
{
    int DebuggerWindowCount { get; }

    /// <summary>Setting it calls neither <see cref="IDebuggerWindow.OnLeave"/> nor <see cref="IDebuggerWindow.OnEnter"/>.</summary>
    int SelectedIndex { get; set; }

    /// <summary>Null if the index is invalid.</summary>
    IDebuggerWindow? SelectedWindow { get; }

    /// <summary>The same array until an entry is added or removed.</summary>
    string[] GetDebuggerWindowNames();

    IDebuggerWindow? GetDebuggerWindow(string path);

    void RegisterDebuggerWindow(string path, IDebuggerWindow debuggerWindow);
}
