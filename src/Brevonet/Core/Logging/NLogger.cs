/*
 * Forwards text to CLog, info in blue under GameTAG1 and errors uncoloured; ids are ignored.
 */
namespace Brevonet.Console;

public sealed class NLogger : CLog
{
    private NLogger() { }

    public static void Log(string text)
    {
        if (IsShowLog)
            CLog.Log($"<color=blue>{text}</color>");
    }

    public static void Log(int id, string text) => Log(text);

    public static void LogError(string text, int id = 0) => Error(text);
}
