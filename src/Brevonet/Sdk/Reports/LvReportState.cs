namespace VyrSDK;

public enum LvReportState
{
    LvNoStart,
    LvCanRevive, // failed; only a revival can follow
    LvQuit, // left; can be continued

    TempNone = 100, // separates the states outside a level from those inside

    LvRunning = 101,
    LvPause,
}
