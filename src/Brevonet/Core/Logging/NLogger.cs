namespace Brevonet.Console;

/// <summary>The game's own log lines, in blue.</summary>
public sealed class NLogger : CLog
{
    private NLogger() { }

    public static void Log(string text)
    {
        if (IsShowLog)
            CLog.Log($"<color=blue>{text}</color>");
    }

    /// <param name="id">Not used.</param>
    public static void Log(int id, string text) => Log(text);

    public static void LogError(string text, int id = 0) => Error(text);
}
