namespace Brevonet.Debugger;

public interface IDebuggerWindowGroup : IDebuggerWindow
{
    int DebuggerWindowCount { get; }

    int SelectedIndex { get; set; } // setting it calls neither OnLeave nor OnEnter

    IDebuggerWindow? SelectedWindow { get; }

    string[] GetDebuggerWindowNames(); // the same array until an entry is added or removed

    IDebuggerWindow? GetDebuggerWindow(string path);

    void RegisterDebuggerWindow(string path, IDebuggerWindow debuggerWindow);
}
