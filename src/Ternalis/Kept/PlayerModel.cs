/*
 * Counts lives that return with time, and periods of unlimited lives. Changes to the number go
 * through SetHpValue, except in AddInfiniteHp, which fills it directly; both save at once. While
 * running, the two times live as numbers in _times; Complete reads them from the saved texts and
 * OnSave writes them back. Lives don't return by themselves: UpdatePlayInfo must be called to add
 * those that are due.
 */
using System.Globalization;
using Brevonet;

namespace Ternalis;

/// <summary>Lives based on the game clock. Levels use those of <see cref="GameModel"/>, which are saved separately.</summary>
[ModelRegister("Ternalis")]
public sealed class PlayerModel : SavedModel<PlayerData>
{
    /// <summary>
    /// Factor for the interval after sharing. VipBonus is subtracted from it, not multiplied: the
    /// pass alone turns 1800 seconds into 900, and both together leave about 35 percent.
    /// </summary>
    private const float SharingFactor = 0.85f;
    private const float VipBonus = 0.5f;
    private const double SpeedUp = 0.7;

    /// <summary>
    /// Change the times here and not in data, whose texts are overwritten on each save.
    /// </summary>
    private readonly LongJsonData _times = new();

    public int HpValue => data.hpValue;

    private static SettingConfig Settings => ConfigMgr.Instance.settingConfig;

    public bool IsHpFull() => HpValue >= Settings.HP_Max;

    public bool IsleftInfiniteTime() => TimeUtil.severTime < _times.infiniteEndTime;

    // Seconds per life.
    public int GetRecoverInterval() => (int)(((data.hp_Share_Speed ? SharingFactor : 1) - (data.hp_VIP_Speed ? VipBonus : 0)) * Settings.HP_Recovery_Speed);

    public void SetNextRecoverHpTime() => _times.hpRecoveryTime = TimeUtil.severTime + GetRecoverInterval();

    /// <summary>
    /// During unlimited time the value is ignored and the lives stay full. Any result below the
    /// maximum starts a full interval from now.
    /// </summary>
    public void SetHpValue(int value)
    {
        data.hpValue = IsleftInfiniteTime() ? Settings.HP_Max : value;
        if (!IsHpFull())
            SetNextRecoverHpTime();
        SaveNow();
    }

    public void AddHp(int count, string reason) => SetHpValue(HpValue + count); // the reason is ignored

    public void ReduceHp(int count, string reason) => SetHpValue(HpValue - Math.Abs(count)); // callers may pass a negative number

    public void AddInfiniteHp(int seconds, string reason)
    {
        // Extends a period that is still running: 100 seconds left plus 3600 gives 3700. An
        // expired one starts from now.
        _times.infiniteEndTime = Math.Max(_times.infiniteEndTime, TimeUtil.severTime) + seconds;
        data.hpValue = Settings.HP_Max;
        SaveNow();
    }

    public string GetHpString() => IsleftInfiniteTime() ? "∞" : $"{HpValue}";

    /// <summary>
    /// Shortens only the current wait, to 70 percent: 1000 seconds left become 700. Later intervals
    /// keep their length.
    /// </summary>
    public void AccelerationHp()
    {
        if (!IsHpFull())
            _times.hpRecoveryTime = (long)((_times.hpRecoveryTime - TimeUtil.severTime) * SpeedUp + TimeUtil.severTime);
    }

    public void SetHp_Share_Speed() => data.hp_Share_Speed = true;

    public bool Get_Hp_Share_Speed() => data.hp_Share_Speed;

    public void UpdatePlayInfo() // adds lives regained in the meantime
    {
        var late = TimeUtil.severTime - _times.hpRecoveryTime;
        if (IsHpFull() || late <= 0)
            return;
        var interval = GetRecoverInterval();
        // One life is due at the recovery time itself and one more for each full interval since:
        // 650 seconds late with an interval of 300 gives 650 / 300 + 1 = 3. An interval of 0 would
        // otherwise divide by zero.
        var due = interval == 0 ? 1 : late / interval + 1;
        // Never adds more than is missing, however long the player was away.
        AddHp((int)Math.Min(due, Settings.HP_Max - HpValue), "");
    }

    public override void OnSave()
    {
        (data.hpRecoveryTime, data.infiniteEndTime) = (Text(_times.hpRecoveryTime), Text(_times.infiniteEndTime));
        // Comes after the texts are filled, so that it works with the current times.
        base.OnSave();
    }

    protected override PlayerData CreateData() => new() { hpValue = Settings.HP_Max };

    protected override void Complete() => (_times.hpRecoveryTime, _times.infiniteEndTime) = (Number(data.hpRecoveryTime), Number(data.infiniteEndTime));

    private static string Text(long time) => time.ToString(CultureInfo.InvariantCulture);

    /// <summary>
    /// Empty or unreadable text gives 0, a time long past, so a new player starts without unlimited
    /// lives.
    /// </summary>
    private static long Number(string text) => long.TryParse(text, CultureInfo.InvariantCulture, out var time) ? time : 0;
}
