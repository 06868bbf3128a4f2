using Brevonet;

namespace Ternalis;

/// <summary>The player's open ring level. Winning a special level opens one for a day.</summary>
[ModelRegister("Ternalis")]
public sealed class RingModel : SavedModel<RingData>
{
    private static readonly TimeSpan OpenTime = TimeSpan.FromHours(24);

    private DateTime _gameStartTime;

    public int CurrentLevel { get => data.currentLevel; set => Save(ref data.currentLevel, value); }

    public bool CanChangeLevel // winning the next special level opens a new one
    {
        get
        {
            if (IsOver)
                Save(ref data.canChangeLevel, true);
            return data.canChangeLevel;
        }
        set => Save(ref data.canChangeLevel, value);
    }

    public bool RingLead { get => data.ringLead; set => Save(ref data.ringLead, value); }
    public DateTime EndTime { get => data.endTime; set => Save(ref data.endTime, value); }
    public bool IsLock => CanChangeLevel || IsOver; // no ring level is open

    // Another attempt costs a video. The first ring that counts sets it, so that leaving early doesn't avoid the loss; a win or a video resets it.
    public bool IsLost { get => data.isLost; set => Save(ref data.isLost, value); }

    public string LeftTime => IsOver ? "00:00:00" : $"{(int)(Closing - Now).TotalHours:00}:{Closing - Now:mm\\:ss}";
    public int GameDuration => (int)(Now - _gameStartTime).TotalSeconds;

    private static DateTime Now => TimeUtil.DeviceNow;

    private bool IsOver => Closing <= Now || Moments.IsAhead(data.endTime - OpenTime, Now);

    // When the ring level closes. Its day is extended by a festival, because home doesn't show the ring level then.
    private DateTime Closing
    {
        get
        {
            var (end, opened) = (data.endTime, data.endTime - OpenTime);
            if (ActivityConfigManager.Instance.Festival is not { OpenStatus: 1 } festival)
                return end;
            var begins = ByDevice(festival.StartTimeStamp);
            var ends = ByDevice(festival.EndTimeStamp);
            return end <= begins || opened >= ends ? end : ends + (end - (opened > begins ? opened : begins));
        }
    }

    public void SetGameStartTime() => _gameStartTime = Now;

    public LevelsRingConfig GetRingLevelConfig() => ConfigMgr.Instance.dicLevelsRing[data.currentLevel];

    public void SetChangeRingLevel() // call it after a win, before the player's level is increased
    {
        if (Player.IsCurLevelSpecial)
            ApplyRingLevel(Player.LevelOfBoard);
    }

    public void ApplyRingLevel(LevelsAConfig level)
    {
        if (!CanChangeLevel)
            return;
        (data.currentLevel, data.endTime, data.canChangeLevel) = (level.RingLevel, Now + OpenTime, false);
        data.isLost = false;
        SaveSoon();
    }

    public void CreateNewRingData() => CreateNewData();

    protected override void UpdateDataCallBack(string text) => Replace(text);

    // Converts a festival's time from the game clock to the device's clock, which ring levels use.
    private static DateTime ByDevice(long gameSeconds) => DateTime.UnixEpoch.AddSeconds(gameSeconds - TimeUtil.severTime + TimeUtil.DeviceSeconds);
}
