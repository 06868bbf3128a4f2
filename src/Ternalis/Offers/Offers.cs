/*
 * Decides from the player's record when shop offers may be taken again: bundles on a new game day,
 * free coins after an interval, and the return gift after enough days away. FollowTable first
 * lines up the saved lists with the shop table. The Has methods only look, while the Take methods
 * check again before they hand anything out, so callers must go by their result.
 */
using Brevonet;
using Brevonet.Console;

namespace Ternalis;

/// <summary>Free and one-time offers of the shop: daily bundles, free coins, the gift for returning players, and bundles between levels.</summary>
/// <param name="now">The device's clock.</param>
public sealed class Offers(GameData record, Func<DateTime> now, Action save) : RecordPart(record, save)
{
    private const int DailyBundle = 1;
    private const int LaterReturnGiftDays = 7;

    // Earlier years mean "never".
    private const int UnsetYear = 2020;

    public IReadOnlyList<EveryDayGift> DailyBundles => Record.list_everydayGift;

    public int FreeCoinsTakenAt { get => Record._lastGetGetFreeCoinTime; set => Save(ref Record._lastGetGetFreeCoinTime, value); }

    public bool HasFreeCoins { get => Record._isCanGetFreeCoin; set => Save(ref Record._isCanGetFreeCoin, value); }

    /// <summary>
    /// Both years are checked because an unset date, such as year 1, would otherwise look like a
    /// very long absence.
    /// </summary>
    public bool IsReturnGiftDue => DaysAway >= Record.returnGiftDay && TimeUtil.GameNow.Year > UnsetYear && Record.LastRestartGameTime.Year > UnsetYear;

    private static Dictionary<int, ShopMessageConfig>.ValueCollection Shop => ConfigMgr.Instance.dicShopMessage.Values;

    /// <summary>
    /// Whole days only: 47 hours away count as 1.
    /// </summary>
    private int DaysAway => (TimeUtil.GameNow - Record.LastRestartGameTime).Days;

    public void FollowTable()
    {
        // Rows still in the table keep their saved entry, new rows get a blank one, and entries
        // without a row are dropped.
        Record.list_interval = [.. Shop.Where(row => int.TryParse(row.Interval, out _)).Select(row => Record.list_interval.Find(gift => gift.Id == row.id) ?? new freeGift { Id = row.id })];
        Record.list_everydayGift = [.. Shop.Where(row => row.Type == DailyBundle).Select(row => Record.list_everydayGift.Find(gift => gift.Id == row.id) ?? new EveryDayGift { Id = row.id })];
    }

    public bool HasBundle(int id) => FindBundle(id) is not null;

    public bool TakeBundle(int id)
    {
        if (FindBundle(id) is not { } bundle)
            return false;
        bundle.Time = GameDay.Of(now());
        SaveSoon();
        return true;
    }

    /// <summary>
    /// With an interval of 30 minutes, 1800 seconds after the last gift is too early and 1801 is
    /// enough. A saved time ahead of the clock also counts as ready, or the wait could last far
    /// longer than the interval. The flag and the time are shared, so taking coins of one id
    /// restarts the wait for all.
    /// </summary>
    public bool HasFreeCoinsOf(int id) => IntervalOf(id) is { } minutes
        && (HasFreeCoins || FreeCoinsTakenAt == 0 || TimeUtil.DeviceSeconds - FreeCoinsTakenAt > minutes * 60 || Moments.IsAhead(FreeCoinsTakenAt, TimeUtil.DeviceSeconds));

    public bool TakeFreeCoinsOf(int id)
    {
        if (!HasFreeCoinsOf(id))
            return false;
        HasFreeCoins = false;
        FreeCoinsTakenAt = (int)TimeUtil.DeviceSeconds;
        return true;
    }

    public bool TakeReturnGift()
    {
        // Must be read before LastRestartGameTime is overwritten below, which brings DaysAway back
        // to 0.
        var isDue = IsReturnGiftDue;
        if (CLog.IsShowLog)
        {
            NLogger.Log($"回归礼包现在时间：{TimeUtil.GameNow}_______过去时间：{Record.LastRestartGameTime}");
            NLogger.Log($"回归礼包时间差:{DaysAway}_______是否显示回归礼包:{DaysAway >= Record.returnGiftDay}");
        }
        if (isDue)
            // Later gifts need more days away.
            Record.returnGiftDay = LaterReturnGiftDays;
        // Runs whether or not a gift was due, so each call starts a new count of days.
        Record.LastRestartGameTime = TimeUtil.GameNow;
        return isDue;
    }

    private static int? IntervalOf(int id) =>
        ConfigMgr.Instance.dicShopMessage.TryGetValue(id, out var row) && int.TryParse(row.Interval, out var minutes) ? minutes : null;

    /// <summary>
    /// Null for an unknown id as well as for a bundle already taken today.
    /// </summary>
    private EveryDayGift? FindBundle(int id)
    {
        var today = GameDay.Of(now());
        return Record.list_everydayGift.Find(gift => gift.Id == id && GameDay.IsNew(today, gift.Time));
    }
}
