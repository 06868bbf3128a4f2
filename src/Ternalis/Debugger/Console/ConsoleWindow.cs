using Brevonet;
using Brevonet.Debugger;
using Diorama;

namespace CommonGameModule.Debugger;

public sealed partial class ConsoleWindow : IDebuggerWindow
{
    private readonly Queue<LogNode> _nodes = new();
    private readonly StoredSwitch
        _lockScroll = new("Debugger.Console.LockScroll"),
        _infoFilter = new("Debugger.Console.InfoFilter"),
        _warningFilter = new("Debugger.Console.WarningFilter"),
        _errorFilter = new("Debugger.Console.ErrorFilter"),
        _fatalFilter = new("Debugger.Console.FatalFilter");

    public bool LockScroll { get => _lockScroll.On; set => _lockScroll.On = value; } // keeps the newest line in view
    public int MaxLine { get; set; } = 100; // a change takes effect with the next line
    public bool InfoFilter { get => _infoFilter.On; set => _infoFilter.On = value; }
    public bool WarningFilter { get => _warningFilter.On; set => _warningFilter.On = value; }
    public bool ErrorFilter { get => _errorFilter.On; set => _errorFilter.On = value; }
    public bool FatalFilter { get => _fatalFilter.On; set => _fatalFilter.On = value; } // exceptions; the page has no switch for them
    public int InfoCount { get; private set; }
    public int WarningCount { get; private set; }
    public int ErrorCount { get; private set; }
    public int FatalCount { get; private set; }
    public Rgba InfoColor { get; set => SetColor(ref field, value); } = new(1, 1, 1, 1);
    public Rgba WarningColor { get; set => SetColor(ref field, value); } = new(1, 0.921568632f, 0.0156862754f, 1);
    public Rgba ErrorColor { get; set => SetColor(ref field, value); } = new(1, 0, 0, 1);
    public Rgba FatalColor { get; set => SetColor(ref field, value); } = new(0.7f, 0.2f, 0.2f, 1);

    internal LogKind WorstKind => FatalCount > 0 ? LogKind.Exception : ErrorCount > 0 ? LogKind.Error : WarningCount > 0 ? LogKind.Warning : LogKind.Info;

    private StoredSwitch[] Switches => [_lockScroll, _infoFilter, _warningFilter, _errorFilter, _fatalFilter];

    public void Initialize(params object[] args)
    {
        Log.Written += Add;
        foreach (var item in Switches)
            item.Load();
    }

    public void Shutdown()
    {
        Log.Written -= Add;
        ClearLogs();
    }

    public void OnEnter() => Log.Info("OnEnter");

    public void OnLeave() { }

    public void OnUpdate(float elapseSeconds, float realElapseSeconds)
    {
        _lockScroll.Store();
        _infoFilter.Store();
        _warningFilter.Store();
        _errorFilter.Store();
        _fatalFilter.Store();
    }

    public void RefreshCount()
    {
        (InfoCount, WarningCount, ErrorCount, FatalCount) = (0, 0, 0, 0);
        foreach (var node in _nodes)
        {
            switch (node.LogType)
            {
                case LogKind.Info:
                    InfoCount++;
                    break;
                case LogKind.Warning:
                    WarningCount++;
                    break;
                case LogKind.Error:
                    ErrorCount++;
                    break;
                case LogKind.Exception:
                    FatalCount++;
                    break;
            }
        }
    }

    public void GetRecentLogs(List<LogNode> results) => Copy(results, _nodes.Count); // all lines, oldest first

    public void GetRecentLogs(List<LogNode> results, int count) // the newest lines, oldest of them first
    {
        if (results is not null && count <= 0)
            CLog.Error("Count is invalid.");
        else
            Copy(results, count);
    }

    public void ClearLogs()
    {
        _selected = null;
        while (_nodes.TryDequeue(out var node))
            ReferencePool.Release(node);
    }

    public Rgba GetLogColor(LogKind kind) => kind switch
    {
        LogKind.Error => ErrorColor,
        LogKind.Warning => WarningColor,
        LogKind.Info => InfoColor,
        LogKind.Exception => FatalColor,
        _ => new Rgba(1, 1, 1, 1),
    };

    public string FormatLogLine(LogNode node)
    {
        var line = $"[{node.LogTime:HH:mm:ss.fff}][{node.LogFrameCount}] {node.LogMessage}";
        return node.LogType == LogKind.Info ? line : $"<color=#{Hex(GetLogColor(node.LogType))}>{line}</color>";
    }

    internal static string Hex(Rgba color) // eight digits: red, green, blue, alpha
    {
        return $"{Byte(color.R):x2}{Byte(color.G):x2}{Byte(color.B):x2}{Byte(color.A):x2}";

        static int Byte(float channel) => (int)MathF.Round(channel * 255);
    }

    private void Copy(List<LogNode>? results, int count)
    {
        if (results is null)
        {
            CLog.Error("Results is invalid.");
            return;
        }
        results.Clear();
        results.AddRange(_nodes.Skip(_nodes.Count - count));
    }

    private void Add(LogEntry entry)
    {
        _nodes.Enqueue(LogNode.Create(entry.Kind, entry.Text, entry.Trace ?? ""));
        while (_nodes.Count > MaxLine)
        {
            var oldest = _nodes.Dequeue();
            if (oldest == _selected)
                _selected = null;
            ReferencePool.Release(oldest);
        }
    }

    private void SetColor(ref Rgba color, Rgba value)
    {
        color = value;
        foreach (var node in _nodes)
            node.Line = null;
    }
}
