using Brevonet;

namespace Ternalis;

/// <summary>Settings that balance the whole game. The values here are the defaults for missing columns.</summary>
public sealed class SettingConfig : BaseConfig
{
    public int HP_Max = 5;

    /// <summary>Seconds to regain a life.</summary>
    public int HP_Recovery_Speed = 1800;

    /// <summary>Levels won in a row before the player is asked to rate the game.</summary>
    public int EvaluateContinueLevelCount;

    public int EvaluateContinuePickerNumber;

    /// <summary>Hours of play per day before the player is asked to rate the game.</summary>
    public int EvaluateGameDuration;

    public int ReachDailyGiftActivityLevelCount;
    public int ReachNormalGiftActivityLevelCount;
    public int VibrateDurtion;
    public int VibrateLevel;

    /// <summary>Seconds for a combo: at the start, the reduction with each combo, and the minimum.</summary>
    public double[] COMBO_DURATION = [4.0, 0.2, 2.0];

    /// <summary>The highest combo number shown.</summary>
    public int MAX_COMBO = 20;

    public int Combo_Create;

    /// <summary>Maximum number of stars for a combo.</summary>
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

    /// <summary>Free spins of the wheel per day.</summary>
    public int TurnTableFree;

    /// <summary>Spins per day for watching videos; below 0: unlimited.</summary>
    public int TurnTableVideo;

    /// <summary>Spins needed to open the wheel's chest.</summary>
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

    /// <summary>Range of coins for a video, in tens. The maximum is exclusive.</summary>
    public int VideoCoinMin = 10;
    public int VideoCoinMax = 16;

    public int UseTimeAD;
    public int TimeADInterval;

    /// <summary>Which ad removals are offered: for a day (0), forever (1) or both (2).</summary>
    public int ADGiftType;

    /// <summary>First level of the win streak.</summary>
    public int ActivityOpenLevel;

    public int DynamicHardOpen;
    public int DynamicHardStartLevel;
    public int DynamicHardInitLevel;
    public int DynamicHardRangeMin = -4;
    public int DynamicHardRangeMax = 7;

    /// <summary>Low and high factor.</summary>
    public double[] DynamicHardFactor = [1, 1];

    public int VideoPropFactor_1 = 1;
    public int VideoPropFactor_2 = 1;
    public int VideoPropFactor_3 = 1;
    public int VideoPropFactor_4 = 1;
    public int repeatBuildCoin;
    public int PropVideoLv;
    public int BuildTipID;

    /// <summary>From this level on, consecutive wins add more and more cubes to the board.</summary>
    public int MagicBoxLevel;

    /// <summary>Seconds between two hints while the player is thinking.</summary>
    public int TipInterval = 5;

    /// <summary>The last level with hints; -1: all levels have them.</summary>
    public int ModelTipCloseLevel;

    /// <summary>The last level in which prop cubes are outlined.</summary>
    public int PropTipCloseLevel;

    public int ReverseShop;
    public int TimeOutType;
    public int BackHoldType;

    /// <summary>Price in coins of extra time after losing.</summary>
    public int TimeReviveCoin;

    /// <summary>Price in coins of emptying a full slot row.</summary>
    public int BackReviveCoin;

    /// <summary>Number of cubes of each kind after one, two and three consecutive wins.</summary>
    public int[] Winningstreak = [1, 2, 3];

    /// <summary>First levels of the treasure hunt and the coin collection.</summary>
    public int CollectionChallengeLv;
    public int CoinChallengeLv;

    public override object UniqueID => HP_Max;
}
