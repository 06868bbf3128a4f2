namespace Ternalis;

/// <summary>The player's progress. Field names are the keys in the file.</summary>
public sealed class GameData
{
    /// <summary>One flag per row of <see cref="RankAwardConfig"/>.</summary>
    public List<int>? RankAwardList;

    public GetRankResponseData _Last_WEEKLYRankResponseData = new();

    public int _cntinuousSignDay;
    public int _SignDay_Lock;

    /// <summary>Stars collected in total and this week.</summary>
    public int STATICSTARS;
    public int weekTempSTATICSTARS;

    /// <summary>Unix seconds; 0: never.</summary>
    public int _lastGetGetFreeCoinTime;
    public bool _isCanGetFreeCoin = true;

    public bool isFirstLookVideoGift = true;

    /// <summary>Unix seconds.</summary>
    public int ADS_enterState_time;
    public ADS_GiftType ADS_State;

    public bool IsRigester;

    /// <summary>End of unlimited lives; null or empty: never had any.</summary>
    public string? infinite_HP_Value;
    public bool isInfinite_HP_Value;

    /// <summary>Time when unlimited lives were last given.</summary>
    public DateTime infiniteGivenAt = TimeUtil.DeviceNow;

    public bool hp_VIP_Speed;
    public bool mult;
    public bool unLockAllProp;
    public string lastDYGiftTime = "";
    public DYClass DY_data = new();

    /// <inheritdoc cref="Ternalis.PaidOrders"/>
    public List<string> PaidOrders = [];

    /// <summary>Purchases on this device that are missing in newer data from another one. Their contents have to be given again.</summary>
    public List<string> LostOrders = [];

    /// <summary>Time of the last change of coins or props in Unix seconds; 0: never.</summary>
    public long TradedAt;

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

    /// <summary>The level before the next one with new toys; 0: not determined yet, -1: none.</summary>
    public int nextModelLevel;

    public int starBoxLevel;
    public int usePropCount;
    public List<PropData> PropDatas = [];

    /// <summary>Play time today in milliseconds.</summary>
    public long TotalGameDuration;
    public bool FinishEvaluateGameDuration;

    public DateTime LastRestartGameTime = TimeUtil.DeviceNow;

    /// <summary>Days away before the player gets a gift for returning.</summary>
    public int returnGiftDay = 3;
    public bool returnGiftWaits;

    /// <summary>Ticks as text, like <see cref="LastHpRecoveryTime"/>.</summary>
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
