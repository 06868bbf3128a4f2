using System.Globalization;
using Brevonet;
using VyrSDK;

namespace Ternalis;

/// <summary>Benefits that last for a limited time: no ads, and free use of props.</summary>
[ModelRegister("Ternalis")]
public sealed class TimeModel : SavedModel<TimeData>
{
    private const int NoAdsForGood = 1;
    private const long Never = long.MaxValue;

    public bool IsInfiniteRemoveAD { get => data.isInfiniteRemoveAD; set => Save(ref data.isInfiniteRemoveAD, value); }

    // On the game clock; null: the player never had a time without ads.
    public DateTime? AdsReturn => DateTime.TryParse(data.endRemoveADTime, CultureInfo.InvariantCulture, DateTimeStyles.AdjustToUniversal, out var end) ? end : null;

    private static AdsManager Ads => AdsManager.Instance;

    public void SetBuyInfiniteRemoveAD()
    {
        IsInfiniteRemoveAD = true;
        Ads.RemoveAdsUntil = Never;
    }

    public void SetBuyTemporaryADTime(string order = "") // for 24 more hours; each order only counts once
    {
        if (!PaidOrders.Add(data.PaidOrders, order))
            return;
        var now = TimeUtil.GameNow;
        var end = (AdsReturn is { } last && last > now ? last : now).AddDays(1);
        data.endRemoveADTime = end.ToString("O", CultureInfo.InvariantCulture);
        Ads.RemoveAdsUntil = Math.Max(Ads.RemoveAdsUntil, SecondsOf(end));
        SaveSoon();
    }

    public void SetBuyTemporaryADTime(double unused) => SetBuyTemporaryADTime(); // always for 24 hours

    public void CheckGoBackHome() => CheckTemporaryADTime();

    // Ads are removed for everyone on this computer, so the end time is saved on the computer as well, not only in the player's data.
    public void CheckTemporaryADTime()
    {
        if (ConfigMgr.Instance.settingConfig.ADGiftType == NoAdsForGood && Player.GetDesignMode())
            return;
        // The player may have removed ads on another computer, or a start with the clock ahead may have brought them back too early.
        var end = IsInfiniteRemoveAD ? Never : AdsReturn is { } moment ? SecondsOf(moment) : 0;
        if (end > TimeUtil.severTime)
            Ads.SetRemoveAds_M();
        if (!Ads.IsOpenRemoveAds_Override())
            return;
        Ads.RemoveAdsUntil = Math.Max(Ads.RemoveAdsUntil, end);
        if (Ads.RemoveAdsUntil > 0 && Ads.RemoveAdsUntil < TimeUtil.severTime)
            ResumeAD();
    }

    public void ResumeAD()
    {
        AdsManager.Instance.SetRestoreAdsStatic_Override();
        GameControl.I.ResetADEfficacyTime();
        ShopMessages.NoAdsChanged.Send();
    }

    public bool IsPropInfinite(int propId) => EndOf(propId) > TimeUtil.DeviceNow && !WasClockAhead; // free to use for some time

    public bool IsPropInfinite(PropType prop) => IsPropInfinite((int)prop);

    public string GetPropTime(int propId)
    {
        var left = (EndOf(propId) ?? data.magnetTime) - TimeUtil.DeviceNow;
        if (left <= TimeSpan.Zero || WasClockAhead)
            return Texts.Get("Infinite");
        return GetTimeStr((int)left.TotalMinutes) is { Length: > 0 } text ? text : "1m";
    }

    public void AddPropTime(int propId, int minutes)
    {
        if (HelperKind.Find((PropType)propId)?.FreeUntil is not { } end)
        {
            CLog.Error($"Prop {propId} can't be free for a time: it has no FreeUntil in HelperKind.");
            return;
        }
        if (WasClockAhead)
            ClearPropTime();
        var now = data.givenAt = TimeUtil.DeviceNow;
        end(data) = (now > end(data) ? now : end(data)).AddMinutes(minutes);
        SaveSoon();
    }

    public void ClearPropTime()
    {
        foreach (var kind in HelperKind.All)
            if (kind.FreeUntil is { } end)
                end(data) = TimeUtil.DeviceNow;
    }

    public string GetTimeStr(int minutes) => GameHelper.ConvertSecondToDateString(minutes * 60); // "1h30m", "1h" or "45m"; empty for 0

    private static long SecondsOf(DateTime moment) => new DateTimeOffset(moment).ToUnixTimeSeconds();

    private bool WasClockAhead => Moments.IsAhead(data.givenAt, TimeUtil.DeviceNow);

    // Returns null for props that are never free.
    private DateTime? EndOf(int propId) => HelperKind.Find((PropType)propId)?.FreeUntil is { } end ? end(data) : null;
}
