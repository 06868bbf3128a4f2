namespace Ternalis;

public enum CollectReportTyps // events of the albums
{
    UseBg,
    UseBuild,
    GetCard,
    GetCardReward,
    GetCardSystemReward,
}
