using Brevonet;

namespace Ternalis;

public sealed partial class GameModel
{
    private Lives _lives = null!;
    private int _recoveryTimer;

    /// <inheritdoc cref="Lives.Count"/>
    public int HpValue { get => _lives.Count; set => _lives.Count = value; }

    /// <inheritdoc cref="Lives.RecoveryTime"/>
    public int HP_Calculated_Recovery_Speed => _lives.RecoveryTime;

    /// <inheritdoc cref="Lives.SecondsToNext"/>
    public int SecondsToNextHp => _lives.SecondsToNext;

    /// <summary><see cref="SecondsToNextHp"/> as minutes and seconds.</summary>
    public string HPTIME => $"{SecondsToNextHp / 60:00}:{SecondsToNextHp % 60:00}";

    /// <inheritdoc cref="Lives.WaitingSince"/>
    public string LastHpRecoveryTime { get => _lives.WaitingSince; set => _lives.WaitingSince = value; }

    /// <inheritdoc cref="Lives.EndlessUntilText"/>
    public string Infinite_HP_Value { get => _lives.EndlessUntilText; set => _lives.EndlessUntilText = value; }

    /// <inheritdoc cref="Lives.EndlessUntil"/>
    public DateTime InfiniteHpEnd => _lives.EndlessUntil;

    public bool IsInfinite_HP_Value { get => _lives.IsEndless; set => _lives.NoteEndless(value); }

    public bool HP_VIP_Speed { get => _lives.IsFasterByPass; set => _lives.IsFasterByPass = value; }

    public int MAX_HP() => _lives.Most;

    /// <inheritdoc cref="Lives.Add"/>
    public bool AddHp() => _lives.Add();

    /// <inheritdoc cref="Lives.Take"/>
    public bool ReduceHp() => _lives.Take();

    /// <summary>Adds lives regained in the meantime, and keeps adding them from now on.</summary>
    public void InitHpRecoveryTime()
    {
        RecoverHp();
        Timers.RemoveEngineTimer(_recoveryTimer);
        _recoveryTimer = Timers.AddEngineEverySecondTimer(false, RecoverHp);
    }

    /// <inheritdoc cref="Lives.FillWhileEndless"/>
    public void FullMaxHP() => _lives.FillWhileEndless();

    /// <inheritdoc cref="Lives.AddEndless"/>
    public void AddInfiniteHp(float seconds) => _lives.AddEndless(seconds);

    /// <summary>Reports lives bought for coins.</summary>
    public void ReportAddHp() => ItemReports.Get((int)PropType.HP, GoldsType.Hp, MAX_HP(), MAX_HP());

    public bool Get_Hp_Share_Speed() => _lives.IsFasterBySharing;

    public void SetHp_Share_Speed() => _lives.IsFasterBySharing = true;

    /// <inheritdoc cref="Lives.HasTakenShared"/>
    public bool GetGetShareHp() => _lives.HasTakenShared;

    public void SetGetShareHp(bool taken) => _lives.HasTakenShared = taken;

    public int GetShareCount() => _lives.ShareCount;

    public void SetShareCount(int count) => _lives.ShareCount = count;

    private void RecoverHp() => DataManagerPool.Instance.ChangeByRoutine(_lives.Recover);
}
