namespace Brevonet.Debugger;

/// <summary>Pages and further groups, of which one is selected.</summary>
public interface IDebuggerWindowGroup : IDebuggerWindow
{
    int DebuggerWindowCount { get; }

    /// <summary>Setting it calls neither <see cref="IDebuggerWindow.OnLeave"/> nor <see cref="IDebuggerWindow.OnEnter"/>.</summary>
    int SelectedIndex { get; set; }

    /// <summary>Null when the index points to none.</summary>
    IDebuggerWindow? SelectedWindow { get; }

    /// <summary>The same array until an entry comes or goes.</summary>
    string[] GetDebuggerWindowNames();

    IDebuggerWindow? GetDebuggerWindow(string path);

    void RegisterDebuggerWindow(string path, IDebuggerWindow debuggerWindow);
}
