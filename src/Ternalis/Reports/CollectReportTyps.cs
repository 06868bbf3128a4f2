namespace Ternalis;

/// <summary>What happens in the albums.</summary>
public enum CollectReportTyps
{
    UseBg,
    UseBuild,
    GetCard,
    GetCardReward,
    GetCardSystemReward,
}
