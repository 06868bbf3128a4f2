namespace Ternalis;

// What a video is watched for, with the ids in VideoLimitConfig.
public enum VideoLimitType
{
    SavingUI = 1001,
    Notice = 1002,
    Back = 1003,
    Clock = 1004,
    Magnet = 1005,
    Reform = 1006,
    Thunder = 1007,
    MultiStar = 1008,
    AddTime = 1009,
    AddHp = 1010,
    AddCoin = 1011,
    LevelChest = 1012,
    StarChest = 1013,
    CoinGift = 1014,
    HpGift = 1015,
    MagnetGift = 1016,
    ClockGift = 1017,
    NoticeGift = 1018,
    BackGift = 1019,
    FanGift = 1020,
    ThunderGift = 1021,
    BuildStar = 1022,
}
