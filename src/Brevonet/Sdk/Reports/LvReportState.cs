namespace VyrSDK;

/// <summary>Where the player stands in a level. From <see cref="LvRunning"/> on he is in it.</summary>
public enum LvReportState
{
    LvNoStart,

    /// <summary>Failed; only a revival can follow.</summary>
    LvCanRevive,

    /// <summary>Left; it may be continued.</summary>
    LvQuit,

    /// <summary>Between the states outside a level and those in it.</summary>
    TempNone = 100,

    LvRunning = 101,
    LvPause,
}
