namespace Ternalis;

/// <summary>Reported events of the win streak.</summary>
public enum ContinuousReportType
{
    OpenMenu,
    ShowUI,
    Enter,
    MaxCount,
    Reward,
}
