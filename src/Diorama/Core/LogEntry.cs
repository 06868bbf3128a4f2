/*
 * One message as listeners of Log.Written receive it; Frame is 0 when no session runs.
 */
namespace Diorama;

public sealed record LogEntry(LogKind Kind, string Text, string? Trace, long Frame, DateTimeOffset Time);
