/*
 * Passes the game's questions and changes about lives on to one Lives object, which holds the
 * rules. InitHpRecoveryTime starts the recovery that then runs every second, and _lives must be
 * set before any of these members is used.
 */
using Brevonet;

namespace Ternalis;

public sealed partial class GameModel
{
    private Lives _lives = null!;
    private int _recoveryTimer;

    public int HpValue { get => _lives.Count; set => _lives.Count = value; }

    public int HP_Calculated_Recovery_Speed => _lives.RecoveryTime; // seconds per life

    public int SecondsToNextHp => _lives.SecondsToNext;

    /// <summary>
    /// Minutes aren't split into hours: 125 seconds give "02:05", and 3700 give "61:40".
    /// </summary>
    public string HPTIME => $"{SecondsToNextHp / 60:00}:{SecondsToNextHp % 60:00}";

    public string LastHpRecoveryTime { get => _lives.WaitingSince; set => _lives.WaitingSince = value; }

    public string Infinite_HP_Value { get => _lives.EndlessUntilText; set => _lives.EndlessUntilText = value; }

    public DateTime InfiniteHpEnd => _lives.EndlessUntil;

    /// <summary>
    /// Setting this only stores a flag. The getter goes by the end time, so true doesn't start
    /// unlimited time; AddInfiniteHp does.
    /// </summary>
    public bool IsInfinite_HP_Value { get => _lives.IsEndless; set => _lives.NoteEndless(value); }

    public int MAX_HP() => _lives.Most;

    public bool AddHp() => _lives.Add();

    public bool ReduceHp() => _lives.Take();

    public void InitHpRecoveryTime()
    {
        // Regains the lives of the time away at once, without waiting for the first tick. Removing
        // the old timer keeps a repeated call from leaving two.
        RecoverHp();
        Timers.RemoveEngineTimer(_recoveryTimer);
        _recoveryTimer = Timers.AddEngineEverySecondTimer(false, RecoverHp);
    }

    public void FullMaxHP() => _lives.FillWhileEndless();

    public void AddInfiniteHp(float seconds) => _lives.AddEndless(seconds);

    public void ReportAddHp() => ItemReports.Get((int)PropType.HP, GoldsType.Hp, MAX_HP(), MAX_HP()); // bought for coins

    public bool Get_Hp_Share_Speed() => _lives.IsFasterBySharing;

    public void SetHp_Share_Speed() => _lives.IsFasterBySharing = true;

    public void SetGetShareHp(bool taken) => _lives.HasTakenShared = taken;

    public int GetShareCount() => _lives.ShareCount;

    public void SetShareCount(int count) => _lives.ShareCount = count;

    private void RecoverHp() => DataManagerPool.Instance.ChangeByRoutine(_lives.Recover);
}
