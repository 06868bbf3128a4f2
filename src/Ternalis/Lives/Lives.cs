/*
 * Keeps the number of lives, the start of the current wait and the end of unlimited time in the
 * player's record. Recover is called every second and lets LifeRecovery turn the time since
 * WaitingSince into lives. Add, Take and Recover change the number through the setter of Count,
 * which limits it and restarts the wait when needed.
 */
using System.Globalization;
using Brevonet.Console;

namespace Ternalis;

/// <summary>Starting a level costs a life. Lives are regained over time, even while the game is closed.</summary>
public sealed class Lives(GameData record, Func<DateTime> now, Action save) : RecordPart(record, save)
{
    /// <summary>
    /// The part of the normal wait that remains. VipBonus is subtracted from it, so both together
    /// leave 0.85 - 0.5 = 0.35.
    /// </summary>
    private const float SharingFactor = 0.85f;
    private const float VipBonus = 0.5f;

    public int Most => Settings.HP_Max;

    public int Count
    {
        // During unlimited time this differs from the stored number, which comes back into view
        // afterwards.
        get => IsEndless ? Most : Record.hpValue;
        set
        {
            // Recover doesn't move the start while lives are full. Without this, the time spent
            // full would count towards the next life. It has to look at the old number, so it
            // comes before the change.
            if (Record.hpValue >= Most)
                WaitingSince = TimeUtil.TicksText(now());
            Record.hpValue = Math.Clamp(value, 0, Most);
            if (Record.hpValue == 0)
                ItemReports.Cost((int)PropType.HP, GoldsType.Hp, 1, 0); // none is left; with a level, it would look like a second life used there
            SaveSoon();
        }
    }

    // Seconds per life.
    public int RecoveryTime => (int)(((Record.hp_Share_Speed ? SharingFactor : 1) - (Record.hp_VIP_Speed ? VipBonus : 0)) * Settings.HP_Recovery_Speed);

    /// <summary>
    /// With a wait of 100 seconds, 30.5 passed seconds leave 70. The upper limit matters if the
    /// start lies in the future after the clock was set back.
    /// </summary>
    public int SecondsToNext => Count >= Most || TimeUtil.FromTicksText(WaitingSince) is not { } since
        ? 0
        : Math.Clamp((int)Math.Ceiling(RecoveryTime - (now() - since).TotalSeconds), 0, RecoveryTime);

    public string WaitingSince { get => Record.LastHpRecoveryTime; set => Save(ref Record.LastHpRecoveryTime, value); } // ticks as text

    public bool IsEndless => EndlessUntil > now() && !Moments.IsAhead(Record.infiniteGivenAt, now());

    /// <summary>
    /// Empty or unreadable text gives the earliest date, so unlimited time counts as over.
    /// </summary>
    public DateTime EndlessUntil => DateTime.TryParse(Record.infinite_HP_Value, CultureInfo.InvariantCulture, DateTimeStyles.AdjustToUniversal, out var end) ? end : DateTime.MinValue;

    public string EndlessUntilText
    {
        get => string.IsNullOrEmpty(Record.infinite_HP_Value) ? TimeText(now()) : Record.infinite_HP_Value;
        set
        {
            // IsEndless also checks this moment against the clock, so a new end has to be set
            // through this property.
            Record.infiniteGivenAt = now();
            Save(ref Record.infinite_HP_Value, value);
        }
    }

    public bool IsFasterByPass { get => Record.hp_VIP_Speed; set => Save(ref Record.hp_VIP_Speed, value); }

    public bool IsFasterBySharing { get => Record.hp_Share_Speed; set => Save(ref Record.hp_Share_Speed, value); }

    // Today's lives for sharing.
    public bool HasTakenShared { get => Record.getShareHp && !HasShareDayPassed; set => Save(ref Record.getShareHp, value); }

    public int ShareCount // today
    {
        get => HasShareDayPassed ? 0 : Record.shareCount;
        set
        {
            // Must come before the new date is stored. Otherwise, yesterday's flag would count as
            // today's.
            Record.getShareHp = HasTakenShared;
            Record.shareCount = value;
            Record.shareLastDay = now();
            SaveSoon();
        }
    }

    private static SettingConfig Settings => ConfigMgr.Instance.settingConfig;

    private bool HasShareDayPassed => GameDay.HasPassed(Record.shareLastDay, now());

    public bool Add()
    {
        if (Count >= Most)
        {
            NLogger.Log("体力已满");
            return false;
        }

        Count++;
        PurseMessages.LivesAdded.Send();
        return true;
    }

    public bool Take()
    {
        // False means that no life was taken, which is also the case during unlimited time.
        if (IsEndless || Count <= 0)
            return false;

        Count--;
        ItemReports.Cost((int)PropType.HP, GoldsType.Hp, 1, Count, Record.CurLevel);
        PurseMessages.LivesChanged.Send();
        return true;
    }

    public void Recover()
    {
        NoteEndless(IsEndless);
        // Checks the stored number, because Count is full during unlimited time and would stop the
        // recovery.
        if (Record.hpValue == Most)
            return;

        var recovery = LifeRecovery.At(now(), Record.hpValue, TimeUtil.FromTicksText(WaitingSince), Most, RecoveryTime);
        // Keeps the part of a wait that has already passed. The setter of Count leaves this start
        // alone while the stored number is below Most.
        WaitingSince = TimeUtil.TicksText(recovery.Since);
        if (recovery.Lives == Record.hpValue)
            return;

        Count = recovery.Lives;
        PurseMessages.LivesAdded.Send();
    }

    public void FillWhileEndless() // so that all lives are there when the unlimited time ends
    {
        if (IsEndless)
            Save(ref Record.hpValue, Most);
    }

    public void AddEndless(float seconds)
    {
        NLogger.Log($"无限体力时间加{seconds}");
        // Adds to time that is still running: 600 seconds left and 1800 new ones make 2400.
        // FillWhileEndless needs the new end, so it comes later.
        EndlessUntilText = TimeText((IsEndless ? EndlessUntil : now()).AddSeconds(seconds));
        Save(ref Record.isInfinite_HP_Value, true);
        FillWhileEndless();
        HomeMessages.Refresh.Send();
        PurseMessages.LivesChanged.Send();
    }

    public void NoteEndless(bool isEndless) => Save(ref Record.isInfinite_HP_Value, isEndless);

    private static string TimeText(DateTime time) => time.ToString("O", CultureInfo.InvariantCulture);
}
