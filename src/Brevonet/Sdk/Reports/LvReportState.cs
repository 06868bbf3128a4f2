namespace VyrSDK;

/// <summary>The player's state in a level. All values from <see cref="LvRunning"/> on are inside a level.</summary>
public enum LvReportState
{
    LvNoStart,

    /// <summary>Failed; only a revival can follow.</summary>
    LvCanRevive,

    /// <summary>Left; can be continued.</summary>
    LvQuit,

    /// <summary>Separates the states outside a level from those inside.</summary>
    TempNone = 100,

    LvRunning = 101,
    LvPause,
}
