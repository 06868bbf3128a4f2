using System.Globalization;
using Brevonet;
using Brevonet.Console;

namespace Ternalis;

/// <summary>Lives: each start of a level takes one, and they come back with time, also while the game is closed.</summary>
public sealed partial class GameModel
{
    private const float SharingFactor = 0.85f;
    private const float VipBonus = 0.5f;

    private int _recoveryTimer;

    /// <summary>The most while lives are unlimited.</summary>
    public int HpValue
    {
        get => IsInfinite_HP_Value ? MAX_HP() : data.hpValue;
        set
        {
            if (data.hpValue >= MAX_HP())
                LastHpRecoveryTime = TimeUtil.TicksText(TimeUtil.DeviceNow);
            data.hpValue = Math.Clamp(value, 0, MAX_HP());
            if (data.hpValue == 0)
                ItemReports.Cost((int)PropType.HP, GoldsType.Hp, 1, 0, CurLevel);
            SaveSoon();
        }
    }

    /// <summary>Seconds for one life.</summary>
    public int HP_Calculated_Recovery_Speed =>
        (int)(((data.hp_Share_Speed ? SharingFactor : 1) - (data.hp_VIP_Speed ? VipBonus : 0)) * Settings.HP_Recovery_Speed);

    /// <summary>0 while nothing is missing.</summary>
    public int SecondsToNextHp => HpValue >= MAX_HP() || TimeUtil.FromTicksText(LastHpRecoveryTime) is not { } since
        ? 0
        : Math.Clamp((int)Math.Ceiling(HP_Calculated_Recovery_Speed - (TimeUtil.DeviceNow - since).TotalSeconds), 0, HP_Calculated_Recovery_Speed);

    /// <summary><see cref="SecondsToNextHp"/> as minutes and seconds.</summary>
    public string HPTIME => $"{SecondsToNextHp / 60:00}:{SecondsToNextHp % 60:00}";

    /// <summary>When the present wait for a life began: local time in ticks, as text.</summary>
    public string LastHpRecoveryTime { get => data.LastHpRecoveryTime; set => Save(ref data.LastHpRecoveryTime, value); }

    /// <summary>When unlimited lives end, as text.</summary>
    public string Infinite_HP_Value
    {
        get => string.IsNullOrEmpty(data.infinite_HP_Value) ? data.infinite_HP_Value = TimeText(TimeUtil.DeviceNow) : data.infinite_HP_Value;
        set => Save(ref data.infinite_HP_Value, value);
    }

    /// <summary>The same as a time; long past when there were none.</summary>
    public DateTime InfiniteHpEnd => DateTime.TryParse(data.infinite_HP_Value, CultureInfo.InvariantCulture, DateTimeStyles.RoundtripKind, out var end) ? end : DateTime.MinValue;

    /// <summary>Whether lives are unlimited now.</summary>
    public bool IsInfinite_HP_Value { get => InfiniteHpEnd > TimeUtil.DeviceNow; set => Save(ref data.isInfinite_HP_Value, value); }

    public bool HP_VIP_Speed { get => data.hp_VIP_Speed; set => Save(ref data.hp_VIP_Speed, value); }

    private static TimeModule Timers => GameFrameEntry.GetModule<TimeModule>();

    public int MAX_HP() => Settings.HP_Max;

    /// <returns>False when nothing was missing.</returns>
    public bool AddHp()
    {
        if (HpValue >= MAX_HP())
        {
            NLogger.Log("体力已满");
            return false;
        }

        HpValue++;
        MsgDispatcher.SendMessage(GameEvent.HP_ADD);
        return true;
    }

    /// <summary>Takes a life.</summary>
    /// <returns>False when they are unlimited, or there is none.</returns>
    public bool ReduceHp()
    {
        if (IsInfinite_HP_Value || HpValue <= 0)
            return false;

        HpValue--;
        ItemReports.Cost((int)PropType.HP, GoldsType.Hp, 1, HpValue, CurLevel);
        MsgDispatcher.SendMessage(GameEvent.HP_REDUCE);
        return true;
    }

    /// <summary>Gives the lives that have come back meanwhile, and goes on doing so.</summary>
    public void InitHpRecoveryTime()
    {
        RecoverHp();
        Timers.RemoveEngineTimer(_recoveryTimer);
        _recoveryTimer = Timers.AddEngineEverySecondTimer(false, RecoverHp);
    }

    /// <summary>Fills up while lives are unlimited, so that none is missing when that ends.</summary>
    public void FullMaxHP()
    {
        if (IsInfinite_HP_Value)
            Save(ref data.hpValue, MAX_HP());
    }

    /// <summary>Times of unlimited lives add up.</summary>
    public void AddInfiniteHp(float seconds)
    {
        NLogger.Log($"无限体力时间加{seconds}");
        var start = IsInfinite_HP_Value ? InfiniteHpEnd : TimeUtil.DeviceNow;
        Infinite_HP_Value = TimeText(start.AddSeconds(seconds));
        IsInfinite_HP_Value = true;
        FullMaxHP();
        SaveSoon();
        MsgDispatcher.SendMessage(GameEvent.RefreshMainMenuUI);
        MsgDispatcher.SendMessage(GameEvent.HP_REDUCE);
    }

    /// <summary>Lives were bought for coins.</summary>
    public void ReportAddHp() => ItemReports.Get((int)PropType.HP, GoldsType.Hp, MAX_HP(), MAX_HP());

    public bool Get_Hp_Share_Speed() => data.hp_Share_Speed;

    public void SetHp_Share_Speed() => Save(ref data.hp_Share_Speed, true);

    /// <summary>Whether today's lives for sharing have been taken.</summary>
    public bool GetGetShareHp()
    {
        if (IsDayOver(data.shareLastDay))
            data.getShareHp = false;
        return data.getShareHp;
    }

    public void SetGetShareHp(bool taken) => Save(ref data.getShareHp, taken);

    public int GetShareCount()
    {
        if (IsDayOver(data.shareLastDay))
            data.shareCount = 0;
        return data.shareCount;
    }

    public void SetShareCount(int count)
    {
        data.shareCount = count;
        data.shareLastDay = TimeUtil.DeviceNow;
        SaveSoon();
    }

    private static string TimeText(DateTime time) => time.ToString("O", CultureInfo.InvariantCulture);

    private static bool IsDayOver(DateTime since) => TimeUtil.DeviceNow - since >= TimeSpan.FromDays(1);

    private void RecoverHp()
    {
        if (data.hpValue == MAX_HP())
            return;

        var now = LifeRecovery.At(TimeUtil.DeviceNow, data.hpValue, TimeUtil.FromTicksText(LastHpRecoveryTime), MAX_HP(), HP_Calculated_Recovery_Speed);
        LastHpRecoveryTime = TimeUtil.TicksText(now.Since);
        if (now.Lives == data.hpValue)
            return;

        HpValue = now.Lives;
        MsgDispatcher.SendMessage(GameEvent.HP_ADD);
    }
}
