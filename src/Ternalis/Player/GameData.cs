namespace Ternalis;

// The names of the fields are the keys in the player's file.
public sealed class GameData
{
    public List<int>? RankAwardList; // a flag for each row of RankAwardConfig

    public GetRankResponseData _Last_WEEKLYRankResponseData = new();

    public int _cntinuousSignDay;
    public int _SignDay_Lock;

    public int STATICSTARS; // collected in total
    public int weekTempSTATICSTARS;

    public int _lastGetGetFreeCoinTime; // Unix seconds; 0: never
    public bool _isCanGetFreeCoin = true;

    public bool isFirstLookVideoGift = true;

    public int ADS_enterState_time; // Unix seconds
    public ADS_GiftType ADS_State;

    public bool IsRigester;

    public string? infinite_HP_Value; // end of unlimited lives; null or empty: never had any
    public bool isInfinite_HP_Value;
    public DateTime infiniteGivenAt = TimeUtil.DeviceNow;

    public bool hp_VIP_Speed;
    public bool mult;
    public bool unLockAllProp;
    public string lastDYGiftTime = "";
    public DYClass DY_data = new();

    public List<string> PaidOrders = [];
    public List<string> LostOrders = []; // purchases that newer data from another device lacks, to be given again
    public long TradedAt; // last change of coins or props in Unix seconds; 0: never

    public bool magnetTipBool;
    public bool clockTipBool;
    public bool noticeTipBool;
    public bool backTipBool;
    public bool fanTipBool;
    public bool thunderTipBool;
    public bool fallTipBool;
    public bool shelterTipBool;

    public bool closeAutoDayGift;
    public DateTime closeAutoDayGiftLastDay = TimeUtil.DeviceNow;

    public List<VideoLimitData> videoLimitCount = [];
    public DateTime videoLimitTime = TimeUtil.DeviceNow;

    public bool getShareHp;
    public bool hp_Share_Speed;
    public int shareCount;
    public DateTime shareLastDay = TimeUtil.DeviceNow;

    public int lastShowGrifOpenUILeveL;
    public string modelFullText = "";

    public List<freeGift> list_interval = [];
    public List<EveryDayGift> list_everydayGift = [];

    public int Stars;
    public int CurLevel = 1;
    public int Coin = 100;

    public int magicBoxLevel;
    public int nextModelLevel; // the level before the next one with new toys; 0: not determined yet, -1: none
    public int starBoxLevel;
    public int usePropCount;
    public List<PropData> PropDatas = [];

    public long TotalGameDuration; // today, in milliseconds
    public bool FinishEvaluateGameDuration;

    public DateTime LastRestartGameTime = TimeUtil.DeviceNow;

    public int returnGiftDay = 3; // days away before the player gets a gift for returning
    public bool returnGiftWaits;

    public string LastGameTimeTicks = TimeUtil.TicksText(TimeUtil.DeviceNow);
    public string LastHpRecoveryTime = TimeUtil.TicksText(TimeUtil.DeviceNow);

    public int hpValue = ConfigMgr.Instance.settingConfig.HP_Max;

    public int flipLevel;
    public bool flipCardsWait;
    public int CurDayOverLevels;

    public string ActivityDailyGiftProductID = "";
    public string ActivityNormalGiftProductID = "";
    public bool HasBuyActivityNormalGift;
    public bool HasBuyActivityDailyGift;
}
