using Brevonet;

namespace Ternalis;

/// <summary>The numbers that tune the whole game. The values here hold where the table says nothing.</summary>
public sealed class SettingConfig : BaseConfig
{
    /// <summary>Most lives.</summary>
    public int HP_Max = 5;

    /// <summary>Seconds until a life comes back.</summary>
    public int HP_Recovery_Speed = 1800;

    /// <summary>Levels won in a row before the player is asked for a rating.</summary>
    public int EvaluateContinueLevelCount;

    public int EvaluateContinuePickerNumber;

    /// <summary>Hours of play in a day before the player is asked for a rating.</summary>
    public int EvaluateGameDuration;

    public int ReachDailyGiftActivityLevelCount;
    public int ReachNormalGiftActivityLevelCount;
    public int VibrateDurtion;
    public int VibrateLevel;

    /// <summary>Seconds of the combo bar at first, what each combo takes off, and the least.</summary>
    public double[] COMBO_DURATION = [4.0, 0.2, 2.0];

    /// <summary>The highest number shown.</summary>
    public int MAX_COMBO = 20;

    public int Combo_Create;

    /// <summary>Most stars that one combo earns.</summary>
    public int Combo_Reward;

    public double thunderTotal = 1;
    public double thunderStep;
    public double thunderReduce = 1;
    public double thunderDelay;
    public double TimeToStarFactor = 1;
    public int Max_RedCout;
    public int RedCount;
    public int Share_Coins;
    public int StartReduceHp;

    /// <summary>Free draws a day.</summary>
    public int TurnTableFree;

    /// <summary>Draws a day for a video each; below 0: any number.</summary>
    public int TurnTableVideo;

    /// <summary>Draws that open the turntable's chest.</summary>
    public int OpenBoxNeeded = 1;

    public double[] Bomb_ComboDuration = [];
    public int Star_UnlockLevel;
    public int Pig_AD_Or_Pay;
    public int Build_OpenContinue;
    public int GameStarUIMode;
    public int ChangeMainBtnPos;
    public int ShowBuildTaskInfo;
    public double[] multiList = [];
    public int UseBuildStarAD;

    /// <summary>Tens of coins that a video pays: the least, and the first number that is too many.</summary>
    public int VideoCoinMin = 10;
    public int VideoCoinMax = 16;

    public int UseTimeAD;
    public int TimeADInterval;

    /// <summary>Ads can be removed for a day (0), for good (1), or both (2).</summary>
    public int ADGiftType;

    /// <summary>The win streak starts here.</summary>
    public int ActivityOpenLevel;

    public int DynamicHardOpen;
    public int DynamicHardStartLevel;
    public int DynamicHardInitLevel;
    public int DynamicHardRangeMin = -4;
    public int DynamicHardRangeMax = 7;

    /// <summary>The low and the high factor.</summary>
    public double[] DynamicHardFactor = [1, 1];

    public int VideoPropFactor_1 = 1;
    public int VideoPropFactor_2 = 1;
    public int VideoPropFactor_3 = 1;
    public int VideoPropFactor_4 = 1;
    public int repeatBuildCoin;
    public int PropVideoLv;
    public int BuildTipID;

    /// <summary>From this level on, wins in a row put more and more cubes on the board.</summary>
    public int MagicBoxLevel;

    /// <summary>Seconds between two nudges while the player thinks.</summary>
    public int TipInterval = 5;

    /// <summary>The last level with nudges; -1: all.</summary>
    public int ModelTipCloseLevel;

    /// <summary>The last level in which prop cubes are outlined.</summary>
    public int PropTipCloseLevel;

    public int ReverseShop;
    public int TimeOutType;
    public int BackHoldType;

    /// <summary>Coins for more time.</summary>
    public int TimeReviveCoin;

    /// <summary>Coins for taking back the last objects of a full row.</summary>
    public int BackReviveCoin;

    /// <summary>Cubes of each kind after one, two and three wins in a row.</summary>
    public int[] Winningstreak = [1, 2, 3];

    /// <summary>The collections of finds and of coins start here.</summary>
    public int CollectionChallengeLv;
    public int CoinChallengeLv;

    public override object UniqueID => HP_Max;
}
