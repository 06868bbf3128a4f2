using System.Globalization;
using Brevonet;
using VyrSDK;

namespace Ternalis;

/// <summary>Benefits that last for a time: no ads, and props that may be used any number of times.</summary>
[ModelRegister("Ternalis")]
public sealed class TimeModel : SavedModel<TimeData>
{
    private const int NoAdsForGood = 1;
    private const long Never = long.MaxValue;

    public bool IsInfiniteRemoveAD { get => data.isInfiniteRemoveAD; set => Save(ref data.isInfiniteRemoveAD, value); }

    /// <summary>When the time without ads ends, on the game clock; null when there was none.</summary>
    public DateTime? AdsReturn => DateTime.TryParse(data.endRemoveADTime, CultureInfo.InvariantCulture, DateTimeStyles.AdjustToUniversal, out var end) ? end : null;

    private static AdsManager Ads => AdsManager.Instance;

    public void SetBuyInfiniteRemoveAD()
    {
        IsInfiniteRemoveAD = true;
        Ads.RemoveAdsUntil = Never;
    }

    /// <summary>No ads for 24 more hours.</summary>
    /// <param name="order">The order that brings them; the same one brings them once.</param>
    public void SetBuyTemporaryADTime(string order = "")
    {
        if (!PaidOrders.Add(data.PaidOrders, order))
            return;
        var now = TimeUtil.GameNow;
        var end = (AdsReturn is { } last && last > now ? last : now).AddDays(1);
        data.endRemoveADTime = end.ToString("O", CultureInfo.InvariantCulture);
        Ads.RemoveAdsUntil = Math.Max(Ads.RemoveAdsUntil, SecondsOf(end));
        SaveSoon();
    }

    /// <summary>The home window has been opened.</summary>
    public void CheckGoBackHome() => CheckTemporaryADTime();

    /// <summary>
    /// Brings ads back when the time without them is over. They are removed on the computer, for everybody who plays here, so their end lies there as well:
    /// another player's record doesn't know it.
    /// </summary>
    public void CheckTemporaryADTime()
    {
        if (ConfigMgr.Instance.settingConfig.ADGiftType == NoAdsForGood && Player.GetDesignMode())
            return;
        if (!Ads.IsOpenRemoveAds_Override())
            return;
        // Former versions kept the end in the player's record alone.
        if (Ads.RemoveAdsUntil == 0)
            Ads.RemoveAdsUntil = IsInfiniteRemoveAD ? Never : AdsReturn is { } end ? SecondsOf(end) : 0;
        if (Ads.RemoveAdsUntil > 0 && Ads.RemoveAdsUntil < TimeUtil.severTime)
            ResumeAD();
    }

    public void ResumeAD()
    {
        AdsManager.Instance.SetRestoreAdsStatic_Override();
        GameControl.I.ResetADEfficacyTime();
        ShopMessages.NoAdsChanged.Send();
    }

    /// <summary>The prop costs nothing now.</summary>
    public bool IsPropInfinite(int propId) => EndOf(propId) > TimeUtil.DeviceNow && !WasClockAhead;

    /// <inheritdoc cref="IsPropInfinite(int)"/>
    public bool IsPropInfinite(PropType prop) => IsPropInfinite((int)prop);

    /// <summary>For how long still: "2h5m".</summary>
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
            return;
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

    /// <summary>"1h30m", "1h", "45m"; nothing for 0.</summary>
    public string GetTimeStr(int minutes) => GameHelper.ConvertSecondToDateString(minutes * 60);

    private static long SecondsOf(DateTime moment) => new DateTimeOffset(moment).ToUnixTimeSeconds();

    private bool WasClockAhead => Moments.IsAhead(data.givenAt, TimeUtil.DeviceNow);

    /// <summary>Null for props that always cost something.</summary>
    private DateTime? EndOf(int propId) => HelperKind.Find((PropType)propId)?.FreeUntil is { } end ? end(data) : null;
}
