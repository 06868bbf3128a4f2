namespace Ternalis;

/// <summary>Reported events of ring levels.</summary>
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
