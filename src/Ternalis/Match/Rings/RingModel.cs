using Brevonet;

namespace Ternalis;

/// <summary>
/// The ring level that is open to the player. A special level that is won opens one for a day; its prize, or the end of that day, closes it.
/// </summary>
[ModelRegister("Ternalis")]
public sealed class RingModel : SavedModel<RingData>
{
    private static readonly TimeSpan OpenTime = TimeSpan.FromHours(24);

    private DateTime _gameStartTime;

    public int CurrentLevel { get => data.currentLevel; set => Save(ref data.currentLevel, value); }

    /// <summary>Whether the next special win opens another ring level.</summary>
    public bool CanChangeLevel
    {
        get
        {
            if (IsOver)
                Save(ref data.canChangeLevel, true);
            return data.canChangeLevel;
        }
        set => Save(ref data.canChangeLevel, value);
    }

    /// <summary>The player has not been shown yet how to throw.</summary>
    public bool RingLead { get => data.ringLead; set => Save(ref data.ringLead, value); }

    public DateTime EndTime { get => data.endTime; set => Save(ref data.endTime, value); }

    /// <summary>There is no ring level to play.</summary>
    public bool IsLock => CanChangeLevel || IsOver;

    /// <summary>The open level has been lost. Another try costs a video.</summary>
    public bool IsLost { get; set; }

    /// <summary>Like "23:05:09".</summary>
    public string LeftTime => IsOver ? "00:00:00" : $"{data.endTime - Now:hh\\:mm\\:ss}";

    /// <summary>Whole seconds since <see cref="SetGameStartTime"/>.</summary>
    public int GameDuration => (int)(Now - _gameStartTime).TotalSeconds;

    private static DateTime Now => TimeUtil.DeviceNow;

    private bool IsOver => !Moments.Runs(data.endTime, Now, OpenTime);

    public void SetGameStartTime() => _gameStartTime = Now;

    /// <exception cref="KeyNotFoundException">The table has no such row.</exception>
    public LevelsRingConfig GetRingLevelConfig() => ConfigMgr.Instance.dicLevelsRing[data.currentLevel];

    /// <summary>Call it for a level that has just been won, before the player goes up.</summary>
    public void SetChangeRingLevel()
    {
        if (Player.IsCurLevelSpecial)
            ApplyRingLevel(Player.CurLeveCfg);
    }

    public void ApplyRingLevel(LevelsAConfig level)
    {
        if (!CanChangeLevel)
            return;
        (data.currentLevel, data.endTime, data.canChangeLevel) = (level.RingLevel, Now + OpenTime, false);
        IsLost = false;
        SaveSoon();
    }

    /// <summary>The player begins anew.</summary>
    public void CreateNewRingData()
    {
        Replace(Json.Instance.ToJson(new RingData()));
        SaveNow();
    }

    protected override void UpdateDataCallBack(string text) => Replace(text);
}
