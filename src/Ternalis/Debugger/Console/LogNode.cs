using Brevonet;
using Diorama;

namespace CommonGameModule.Debugger;

public sealed class LogNode : IReference
{
    public DateTime LogTime { get; private set; }
    public int LogFrameCount { get; private set; }
    public LogKind LogType { get; private set; }
    public string LogMessage { get; private set; } = "";
    public string StackTrack { get; private set; } = "";

    internal string? Line { get; set; } // cached when the line is first shown

    public static LogNode Create(LogKind kind, string message, string stackTrace)
    {
        var node = ReferencePool.Acquire<LogNode>();
        node.LogTime = Clock.Wall.LocalDateTime;
        node.LogFrameCount = (int)Clock.Frame;
        (node.LogType, node.LogMessage, node.StackTrack) = (kind, message, stackTrace);
        return node;
    }

    public void Clear()
    {
        (LogTime, LogFrameCount, LogType) = (default, 0, default);
        (LogMessage, StackTrack, Line) = ("", "", null);
    }
}
