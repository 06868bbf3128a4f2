namespace Ternalis;

public sealed partial class GameModel
{
    public const float MultiScale = 1.2f; // of toys on the board

    private const int UsualFallInterval = 10; // seconds
    private const int NoHardLevel = -999;

    private int _dynamicHardLevel = NoHardLevel;

    public SettingConfig settingConfig => Settings;

    public int PropTipCloseLevel => Settings.PropTipCloseLevel;
    public int DynamicHardMin => Settings.DynamicHardRangeMin;
    public int DynamicHardMax => Settings.DynamicHardRangeMax;

    public int DynamicHardLevel
    {
        get => _dynamicHardLevel == NoHardLevel ? _dynamicHardLevel = Settings.DynamicHardInitLevel : _dynamicHardLevel;
        set => _dynamicHardLevel = Math.Clamp(value, DynamicHardMin, DynamicHardMax);
    }

    public bool IsUseTimeAD => Settings.UseTimeAD == 1;
    public int TimeADInterval => Settings.TimeADInterval;

    public int MagicStartLevel => Settings.MagicBoxLevel; // from here on, consecutive wins add cubes to the board

    // A hint highlights toys while the player is thinking.
    public bool IsModelTipOpen => Settings.ModelTipCloseLevel == -1 || CurLevel <= Settings.ModelTipCloseLevel;

    public int FallItemIntervalMax => ConfigMgr.Instance.dicFallLevel.GetValueOrDefault(CurLeveCfg.FallLevel)?.fallTime ?? UsualFallInterval;

    // After the last level, earlier boards come again, and their ring levels with them. CurLeveCfg then only repeats the last ten rows.
    public LevelsAConfig LevelOfBoard => GetLevelCfgByID(GameControl.ChooseLevel().id);
    public bool IsCurLevelSpecial => LevelOfBoard.RingLevel != 0; // winning it opens a ring level
}
