using System.Diagnostics;
using System.Runtime.CompilerServices;
using System.Text.RegularExpressions;

namespace Diorama;

/// <summary>Writes to the console, the log file and <see cref="Written"/>. May be called from any thread.</summary>
public static partial class Log
{
    private const int MostEarly = 200;

    private static readonly Lock Gate = new();
    private static readonly Dictionary<string, int> Repeats = [];
    private static readonly List<string> Early = [];
    private static TextWriter? _file;
    private static bool _isQuiet;

    public static event Action<LogEntry>? Written; // raised on the main thread

    public static bool ShowInfo { get; set; } = true;

    public static string? FilePath { get; private set; } // of the running or last session

    public static void Info(string text)
    {
        if (ShowInfo)
            Write(LogKind.Info, text);
    }

    // The stack trace skips two methods, this one and Write. Inlining would remove one of them.
    [MethodImpl(MethodImplOptions.NoOptimization)]
    public static void Warn(string text) => Write(LogKind.Warning, text);

    [MethodImpl(MethodImplOptions.NoOptimization)]
    public static void Error(string text) => Write(LogKind.Error, text);

    /// <summary>Logs an exception in full only the first time it is thrown at this place. Repetitions are counted.</summary>
    public static void Error(Exception error, string? place = null)
    {
        if (error is AggregateException { InnerExceptions: [var only] })
            error = only;
        if (IsFirst(Origin(error)))
            Write(LogKind.Exception, $"{(place == null ? "" : place + ": ")}{error.GetType().Name}: {error.Message}", error.ToString());
    }

    internal static void WarnOnce(string text)
    {
        if (IsFirst(text))
            Write(LogKind.Warning, text);
    }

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

    // The type of exception and the first frame outside the runtime, so that two errors from one helper count separately.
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
        // A stack trace is slow, so it is only made for listeners.
        var caller = trace ?? (Written != null && kind is LogKind.Warning or LogKind.Error ? new StackTrace(2, fNeedFileInfo: true).ToString() : null);
        var entry = new LogEntry(kind, text, caller, time?.Frame ?? 0, time?.Wall ?? DateTimeOffset.Now);
        lock (Gate)
        {
            var plain = trace == null ? text : text + "\n" + trace;
            if (plain.Contains("color", StringComparison.Ordinal))
                plain = ColorMarkup().Replace(plain, "");
            // Headless runs are tests and bots, which print what they need themselves.
            if (kind is LogKind.Error or LogKind.Exception || (!_isQuiet && (kind == LogKind.Warning || Session.CurrentOrNull?.Options.Host != HostKind.Headless)))
                Try(() => (kind == LogKind.Info ? Console.Out : Console.Error).WriteLine(kind == LogKind.Info ? plain : $"{kind}: {plain}"));
            WriteToFile($"{entry.Time:HH:mm:ss.fff} {kind}: {plain}");
        }
        if (Written == null)
            return;
        if (Session.CurrentOrNull == null || App.IsMainThread)
            Guard.Raise(Written, entry);
        else
            App.Post(() => Guard.Raise(Written, entry));
    }

    // Between sessions, lines are appended to the last log file and also kept for the next one.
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

    // On a full disk the game continues without a log.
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
