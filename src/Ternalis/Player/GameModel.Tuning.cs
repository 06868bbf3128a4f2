namespace Ternalis;

/// <summary>The game's settings, prepared for use.</summary>
public sealed partial class GameModel
{
    /// <summary>Scale of toys on the board.</summary>
    public const float MultiScale = 1.2f;
    public const float RingMultiScale = 1.4f;

    private const int UsualFallInterval = 10;
    private const int NoHardLevel = -999;

    private int _dynamicHardLevel = NoHardLevel;

    public SettingConfig settingConfig => Settings;

    public int PropTipCloseLevel => Settings.PropTipCloseLevel;
    public float TimeToStarFactor => (float)Settings.TimeToStarFactor;
    public bool IsDynamicHardOpen => Settings.DynamicHardOpen == 1;
    public int DynamicHardStartLevel => Settings.DynamicHardStartLevel;
    public int DynamicHardMin => Settings.DynamicHardRangeMin;
    public int DynamicHardMax => Settings.DynamicHardRangeMax;
    public float DynamicHardFactor_Low => (float)Settings.DynamicHardFactor[0];
    public float DynamicHardFactor_High => (float)Settings.DynamicHardFactor[1];

    public int DynamicHardLevel
    {
        get => _dynamicHardLevel == NoHardLevel ? _dynamicHardLevel = Settings.DynamicHardInitLevel : _dynamicHardLevel;
        set => _dynamicHardLevel = Math.Clamp(value, DynamicHardMin, DynamicHardMax);
    }

    public int[] VideoPropFactor => [Settings.VideoPropFactor_1, Settings.VideoPropFactor_2, Settings.VideoPropFactor_3, Settings.VideoPropFactor_4];
    public bool IsUseTimeAD => Settings.UseTimeAD == 1;
    public bool IsUseBuildStarAD => Settings.UseBuildStarAD == 1;
    public int TimeADInterval => Settings.TimeADInterval;
    public int TimeOutType => Settings.TimeOutType;
    public int BackHoldType => Settings.BackHoldType;

    /// <summary>The bar for the free thunder: its length, gain per combo, loss, and delay before it loses.</summary>
    public double[] comboThunder => [Settings.thunderTotal, Settings.thunderStep, Settings.thunderReduce, Settings.thunderDelay];

    /// <summary>From this level on, consecutive wins add cubes to the board.</summary>
    public int MagicStartLevel => Settings.MagicBoxLevel;

    /// <summary>Whether a hint highlights toys while the player is thinking.</summary>
    public bool IsModelTipOpen => Settings.ModelTipCloseLevel == -1 || CurLevel <= Settings.ModelTipCloseLevel;

    /// <summary>Seconds.</summary>
    public int FallItemIntervalMax => ConfigMgr.Instance.dicFallLevel.GetValueOrDefault(CurLeveCfg.FallLevel)?.fallTime ?? UsualFallInterval;

    /// <summary>True if winning this level opens a ring level.</summary>
    public bool IsCurLevelSpecial => CurLeveCfg.RingLevel != 0;

    public bool IsCurLevelHard => false;
    public int CurLevelType => 0;

    public bool ChangeMainBtnPos() => Settings.ChangeMainBtnPos != 0;

    public bool GameStarUIMode() => Settings.GameStarUIMode != 0;
}
