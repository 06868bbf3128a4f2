namespace Ternalis;

/// <summary>Reported events of the albums.</summary>
public enum CollectReportTyps
{
    UseBg,
    UseBuild,
    GetCard,
    GetCardReward,
    GetCardSystemReward,
}
