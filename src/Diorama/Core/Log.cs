#pragma warning disable // Signatures of the contract; the file is still to be filled.

namespace Diorama;

public static class Log
{
    public static void Info(string text) { }
    public static void Warn(string text) { }
    public static void Error(string text) { }
    public static void Error(Exception error, string? place = null) { }
    public static event Action<LogEntry>? Written;
    public static bool ShowInfo { get; set; } = default!;
}
