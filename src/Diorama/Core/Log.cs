using System.Diagnostics;
using System.Runtime.CompilerServices;
using System.Text.RegularExpressions;

namespace Diorama;

/// <summary>What happened, for the console, the log file and <see cref="Written"/>. May be called from any thread.</summary>
public static partial class Log
{
    private const int MostEarly = 200;

    private static readonly Lock Gate = new();
    private static readonly Dictionary<string, int> Repeats = [];
    private static readonly List<string> Early = [];
    private static TextWriter? _file;
    private static bool _isQuiet;

    /// <summary>Comes on the main thread.</summary>
    public static event Action<LogEntry>? Written;

    public static bool ShowInfo { get; set; } = true;

    /// <summary>The log file of the running or last session; null without one.</summary>
    public static string? FilePath { get; private set; }

    public static void Info(string text)
    {
        if (ShowInfo)
            Write(LogKind.Info, text);
    }

    // The trace leaves out two methods, this one and Write. Optimized code may have only one of them on the stack.
    [MethodImpl(MethodImplOptions.NoOptimization)]
    public static void Warn(string text) => Write(LogKind.Warning, text);

    [MethodImpl(MethodImplOptions.NoOptimization)]
    public static void Error(string text) => Write(LogKind.Error, text);

    /// <summary>Writes an exception in full the first time that its place throws it; after that it is only counted.</summary>
    public static void Error(Exception error, string? place = null)
    {
        if (error is AggregateException { InnerExceptions: [var only] })
            error = only;
        if (IsFirst(Origin(error)))
            Write(LogKind.Exception, $"{(place == null ? "" : place + ": ")}{error.GetType().Name}: {error.Message}", error.ToString());
    }

    /// <summary>For misuse that does no harm: the same text is written once a session.</summary>
    internal static void WarnOnce(string text)
    {
        if (IsFirst(text))
            Write(LogKind.Warning, text);
    }

    /// <summary>Writes to "log.txt" from now on, also what nobody has caught. The log of the run before is kept beside it.</summary>
    internal static void UseFolder(string folder, bool isQuiet = false)
    {
        TaskScheduler.UnobservedTaskException += WriteUnobserved;
        AppDomain.CurrentDomain.UnhandledException += WriteUnhandled;
        var path = Path.Combine(folder, "log.txt");
        try
        {
            if (File.Exists(path))
                File.Move(path, Path.Combine(folder, "log-before.txt"), overwrite: true);
            lock (Gate)
            {
                _file = new StreamWriter(path);
                FilePath = path;
                _isQuiet = isQuiet;
                Early.ForEach(_file.WriteLine);
                Early.Clear();
            }
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Warn($"There is no log file: {error.Message}");
        }
    }

    /// <summary>Forgets the listeners and counts of the session that ends.</summary>
    internal static void Reset()
    {
        TaskScheduler.UnobservedTaskException -= WriteUnobserved;
        AppDomain.CurrentDomain.UnhandledException -= WriteUnhandled;
        Written = null;
        ShowInfo = true;
        lock (Gate)
        {
            foreach (var (origin, count) in Repeats)
                if (count > 1)
                    WriteToFile($"{count} times: {origin}");
            Repeats.Clear();
            Try(static () => _file?.Dispose());
            _file = null;
            _isQuiet = false;
        }
    }

    private static void WriteUnobserved(object? sender, UnobservedTaskExceptionEventArgs failed) => Error(failed.Exception, "Task");

    private static void WriteUnhandled(object sender, UnhandledExceptionEventArgs failed) => Error((Exception)failed.ExceptionObject, "Crash");

    private static bool IsFirst(string origin)
    {
        lock (Gate)
            return (Repeats[origin] = Repeats.GetValueOrDefault(origin) + 1) == 1;
    }

    /// <summary>The kind of exception and the line of our own code it comes from, not the runtime's helper that threw it.</summary>
    private static string Origin(Exception error)
    {
        var frames = new StackTrace(error, false).GetFrames();
        var frame = Array.Find(frames, f => f.GetMethod()?.DeclaringType?.Namespace?.StartsWith("System", StringComparison.Ordinal) != true) ?? frames.FirstOrDefault();
        var method = frame?.GetMethod();
        return $"{error.GetType().Name} in {method?.DeclaringType}.{method?.Name} at {frame?.GetILOffset()}";
    }

    private static void Write(LogKind kind, string text, string? trace = null)
    {
        var time = Session.CurrentOrNull?.Time;
        // A stack trace takes a while, so it is only made when somebody listens.
        var caller = trace ?? (Written != null && kind is LogKind.Warning or LogKind.Error ? new StackTrace(2, fNeedFileInfo: true).ToString() : null);
        var entry = new LogEntry(kind, text, caller, time?.Frame ?? 0, time?.Wall ?? DateTimeOffset.Now);
        lock (Gate)
        {
            var plain = trace == null ? text : text + "\n" + trace;
            if (plain.Contains("color", StringComparison.Ordinal))
                plain = ColorMarkup().Replace(plain, "");
            // Tests and bots run headless, and show what they need of the rest themselves.
            if (kind is LogKind.Error or LogKind.Exception || (!_isQuiet && (kind == LogKind.Warning || Session.CurrentOrNull?.Options.Host != HostKind.Headless)))
                (kind == LogKind.Info ? Console.Out : Console.Error).WriteLine(kind == LogKind.Info ? plain : $"{kind}: {plain}");
            WriteToFile($"{entry.Time:HH:mm:ss.fff} {kind}: {plain}");
        }
        if (Written == null)
            return;
        if (Session.CurrentOrNull == null || App.IsMainThread)
            Guard.Raise(Written, entry);
        else
            App.Post(() => Guard.Raise(Written, entry));
    }

    /// <summary>Lines from outside a session are added to the file of the last one and wait for that of the next.</summary>
    private static void WriteToFile(string line)
    {
        if (_file != null)
        {
            Try(() =>
            {
                _file.WriteLine(line);
                _file.Flush();
            });
        }
        else if (Session.CurrentOrNull?.Options.Host != HostKind.Headless)
        {
            if (Early.Count < MostEarly)
                Early.Add(line);
            if (FilePath == null)
                return;
            Try(() => File.AppendAllText(FilePath, line + Environment.NewLine));
        }
    }

    /// <summary>On a full disk the game goes on without a log. Whoever writes a line must not fail for that.</summary>
    private static void Try(Action write)
    {
        try
        {
            write();
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
        }
    }

    [GeneratedRegex("</?color[^>]*>")]
    private static partial Regex ColorMarkup();
}
