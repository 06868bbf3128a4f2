/*
 * Events of a ring level, which MineReportManager.RingMsg turns into reports.
 */
namespace Ternalis;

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
