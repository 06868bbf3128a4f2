/*
 * Forms one level of the debug console's tree: an ordered list of named windows, some of which are
 * groups themselves. Methods that take a path cut off its first name and hand the rest to the
 * group of that name, until one name is left. Enter, leave and update calls go only to the
 * selected window, so they follow one branch down the tree. Every change of the list must be
 * followed by NoteNames, which renews the cached names.
 */
namespace Brevonet.Debugger;

public sealed partial class DebuggerManager
{
    private sealed class DebuggerWindowGroup : IDebuggerWindowGroup
    {
        private readonly List<(string Name, IDebuggerWindow Window)> _windows = [];
        /// <summary>
        /// Kept so that asking for the names creates no new array each time. Callers get this very
        /// array and must not change it.
        /// </summary>
        private string[] _names = [];

        public int DebuggerWindowCount => _windows.Count;

        public int SelectedIndex { get; set; }

        /// <summary>
        /// The index is set freely and isn't adjusted when windows are removed, so it can lie
        /// outside the list; the result is then null.
        /// </summary>
        public IDebuggerWindow? SelectedWindow => SelectedIndex >= 0 && SelectedIndex < _windows.Count ? _windows[SelectedIndex].Window : null;

        public void Initialize(params object[] args) { }

        public void Shutdown()
        {
            // A nested group shuts down its own windows in turn, so this reaches the whole branch.
            foreach (var (_, window) in _windows)
                window.Shutdown();
            _windows.Clear();
            NoteNames();
        }

        public void OnEnter() => SelectedWindow?.OnEnter();

        public void OnLeave() => SelectedWindow?.OnLeave();

        public void OnUpdate(float elapseSeconds, float realElapseSeconds) => SelectedWindow?.OnUpdate(elapseSeconds, realElapseSeconds);

        public void OnDraw() { }

        public string[] GetDebuggerWindowNames() => _names;

        public IDebuggerWindow? GetDebuggerWindow(string path)
        {
            if (string.IsNullOrEmpty(path))
                return null;
            // "Information/Input/Touch" looks up the group "Information" and asks it for
            // "Input/Touch". A missing group gives null, but a plain window in a group's place
            // makes FindGroup throw.
            return Split(path, out var name, out var rest) ? FindGroup(name)?.GetDebuggerWindow(rest) : Find(name);
        }

        /// <summary>
        /// DebuggerManager initializes the window only after this returns, so a window whose path
        /// is refused is never initialized by it.
        /// </summary>
        public void RegisterDebuggerWindow(string path, IDebuggerWindow debuggerWindow)
        {
            if (string.IsNullOrEmpty(path))
                throw new BrevonetException("Path is invalid.");

            var isBelow = Split(path, out var name, out var rest);
            var present = Find(name);
            if (!isBelow)
            {
                if (present is not null)
                    throw new BrevonetException("Debugger window has been registered.");
                Add(name, debuggerWindow);
                return;
            }
            // A name is either a page or a group: with a page at "Input", "Input/Touch" can't be
            // added.
            if (present is not (null or DebuggerWindowGroup))
                throw new BrevonetException("Debugger window has been registered, can not create debugger window group.");
            if (present is not DebuggerWindowGroup group)
                Add(name, group = new DebuggerWindowGroup());
            group.RegisterDebuggerWindow(rest, debuggerWindow);
        }

        public bool UnregisterDebuggerWindow(string path)
        {
            if (string.IsNullOrEmpty(path))
                return false;
            // Groups emptied this way stay in the list. A path that ends at a group removes it
            // with all its pages.
            if (Split(path, out var name, out var rest))
                return FindGroup(name)?.UnregisterDebuggerWindow(rest) == true;
            if (IndexOf(name) is not (>= 0 and var index))
                return false;

            var window = _windows[index].Window;
            // The window leaves the list and the names before its Shutdown runs, so code called
            // from there no longer finds it.
            _windows.RemoveAt(index);
            NoteNames();
            window.Shutdown();
            return true;
        }

        /// <summary>
        /// Only moves the index on each level; OnEnter and OnLeave are not called here.
        /// </summary>
        public bool SelectDebuggerWindow(string path)
        {
            if (string.IsNullOrEmpty(path))
                return false;
            var isBelow = Split(path, out var name, out var rest);
            var group = isBelow ? FindGroup(name) : null;
            if (IndexOf(name) is not (>= 0 and var index))
                return false;

            SelectedIndex = index;
            // The group can't be null here: the name was found, and FindGroup would have thrown
            // for a plain window.
            return !isBelow || group!.SelectDebuggerWindow(rest);
        }

        // Splits a path at its first '/'. If nothing follows, the whole text is the name, including the '/'.
        private static bool Split(string path, out string name, out string rest)
        {
            var cut = path.IndexOf('/');
            // "Input/Touch" splits into "Input" and "Touch", while "Input/" stays whole. The rest
            // is therefore never empty when this is true.
            var isBelow = cut >= 0 && cut < path.Length - 1;
            (name, rest) = isBelow ? (path[..cut], path[(cut + 1)..]) : (path, "");
            return isBelow;
        }

        private void Add(string name, IDebuggerWindow window)
        {
            _windows.Add((name, window));
            NoteNames();
        }

        private void NoteNames() => _names = [.. _windows.Select(static entry => entry.Name)];

        /// <summary>
        /// Names are compared exactly, including case; -1 means there is no such window.
        /// </summary>
        private int IndexOf(string name) => _windows.FindIndex(entry => entry.Name == name);

        private IDebuggerWindow? Find(string name) => IndexOf(name) is >= 0 and var index ? _windows[index].Window : null;

        private DebuggerWindowGroup? FindGroup(string name) => Find(name) switch
        {
            null => null,
            DebuggerWindowGroup group => group,
            _ => throw new BrevonetException($"'{name}' is not a window group."),
        };
    }
}
