namespace Ternalis;

public enum BundleMainType
{
    PropType = 1, // only in the gift menu
    ADType = 2,
    DayGiftType = 3,
    NormalGiftType = 4,
    CoinGiftType = 5,
    PigType_Half = 6,
    PigType_Full = 7,
    TimerGift = 8, // on certain dates, with windows of their own
    VideoType = 9,
    BalanceProp = 10,
    BalanceFix = 11,
}
