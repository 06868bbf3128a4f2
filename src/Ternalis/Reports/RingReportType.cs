namespace Ternalis;

/// <summary>What happens in ring levels.</summary>
public enum RingReportType
{
    UnLock,
    Start,
    Complete,
    Fail,
    Pause,
    Continue,
    Rivive,
    LevelTime,
}
