namespace Ternalis;

public enum BundleMainType
{
    /// <summary>Only in the gift menu.</summary>
    PropType = 1,

    ADType = 2,
    DayGiftType = 3,
    NormalGiftType = 4,
    CoinGiftType = 5,
    PigType_Half = 6,
    PigType_Full = 7,

    /// <summary>Gifts on certain dates, with windows of their own.</summary>
    TimerGift = 8,

    VideoType = 9,
    BalanceProp = 10,
    BalanceFix = 11,
}
