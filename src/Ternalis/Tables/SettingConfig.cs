using Brevonet;

namespace Ternalis;

/// <summary>Settings that balance the whole game. The values here are the defaults for missing columns.</summary>
public sealed class SettingConfig : BaseConfig
{
    public int HP_Max = 5;
    public int HP_Recovery_Speed = 1800; // seconds to regain a life
    public int EvaluateContinueLevelCount; // levels won in a row before the player is asked for a rating
    public int EvaluateContinuePickerNumber;
    public int EvaluateGameDuration; // hours of play per day before the player is asked for a rating
    public int ReachDailyGiftActivityLevelCount;
    public int ReachNormalGiftActivityLevelCount;
    public int VibrateDurtion;
    public int VibrateLevel;

    public double[] COMBO_DURATION = [4.0, 0.2, 2.0]; // seconds: at the start, the reduction with each combo, and the minimum
    public int MAX_COMBO = 20; // the highest number shown
    public int Combo_Create;
    public int Combo_Reward; // maximum number of stars for a combo

    public double thunderTotal = 1;
    public double thunderStep;
    public double thunderReduce = 1;
    public double thunderDelay;
    public double TimeToStarFactor = 1;
    public int Max_RedCout;
    public int RedCount;
    public int Share_Coins;
    public int StartReduceHp;

    public int TurnTableFree; // free spins per day
    public int TurnTableVideo; // spins per day for videos; below 0: unlimited
    public int OpenBoxNeeded = 1; // spins until the wheel's chest opens
    public double[] Bomb_ComboDuration = [];
    public int Star_UnlockLevel;
    public int Pig_AD_Or_Pay;
    public int Build_OpenContinue;
    public int GameStarUIMode;
    public int ChangeMainBtnPos;
    public int ShowBuildTaskInfo;
    public double[] multiList = [];
    public int UseBuildStarAD;
    public int VideoCoinMin = 10; // coins for a video, in tens
    public int VideoCoinMax = 16; // exclusive
    public int UseTimeAD;
    public int TimeADInterval;
    public int ADGiftType; // ad removals on offer: for a day (0), forever (1) or both (2)
    public int ActivityOpenLevel; // first level of the win streak

    public int DynamicHardOpen;
    public int DynamicHardStartLevel;
    public int DynamicHardInitLevel;
    public int DynamicHardRangeMin = -4;
    public int DynamicHardRangeMax = 7;
    public double[] DynamicHardFactor = [1, 1]; // low and high factor
    public int VideoPropFactor_1 = 1;
    public int VideoPropFactor_2 = 1;
    public int VideoPropFactor_3 = 1;
    public int VideoPropFactor_4 = 1;
    public int repeatBuildCoin;
    public int PropVideoLv;
    public int BuildTipID;

    public int MagicBoxLevel; // from this level on, consecutive wins add more and more cubes to the board
    public int TipInterval = 5; // seconds between two hints while the player is thinking
    public int ModelTipCloseLevel; // the last level with hints; -1: all levels have them
    public int PropTipCloseLevel; // the last level in which prop cubes are outlined
    public int ReverseShop;
    public int TimeOutType;
    public int BackHoldType;

    public int TimeReviveCoin; // price of extra time after losing
    public int BackReviveCoin; // price of emptying a full slot row
    public int[] Winningstreak = [1, 2, 3]; // cubes of each kind after one, two and three consecutive wins
    public int CollectionChallengeLv; // first level of the treasure hunt
    public int CoinChallengeLv; // first level of the coin collection

    public override object UniqueID => HP_Max;
}
