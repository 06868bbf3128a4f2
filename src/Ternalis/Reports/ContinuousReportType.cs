namespace Ternalis;

public enum ContinuousReportType // events of the win streak
{
    OpenMenu,
    ShowUI,
    Enter,
    MaxCount,
    Reward,
}
