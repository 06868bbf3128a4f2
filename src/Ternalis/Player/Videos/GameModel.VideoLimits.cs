namespace Ternalis;

/// <summary>How many videos of each kind the player may still watch for a reward.</summary>
public sealed partial class GameModel
{
    /// <summary>The kind of video that belongs to a gift.</summary>
    public IReadOnlyDictionary<int, VideoLimitType> giftVideoLimitDic { get; } = new Dictionary<int, VideoLimitType>
    {
        [20001] = VideoLimitType.CoinGift,
        [20002] = VideoLimitType.HpGift,
        [30001] = VideoLimitType.MagnetGift,
        [30002] = VideoLimitType.ClockGift,
        [30004] = VideoLimitType.NoticeGift,
        [30005] = VideoLimitType.BackGift,
        [30006] = VideoLimitType.FanGift,
        [30007] = VideoLimitType.ThunderGift,
    };

    /// <summary>Counts anew when a day has passed, or the table has other kinds.</summary>
    public void InitVideoLimit()
    {
        var table = ConfigMgr.Instance.dicVideoLimit;
        if (data.videoLimitCount.Count == table.Count && !IsDayOver(data.videoLimitTime))
            return;
        data.videoLimitCount = [.. table.Keys.Select(id => new VideoLimitData { id = id })];
        data.videoLimitTime = TimeUtil.DeviceNow;
    }

    /// <returns>Whether another one may be offered.</returns>
    /// <param name="perDay">Else the limit of a level counts.</param>
    public bool GetVideoLimit(VideoLimitType kind, bool perDay)
    {
        if (CountOf(kind) is not { } count || !ConfigMgr.Instance.dicVideoLimit.TryGetValue((int)kind, out var row))
            return true;
        var limit = perDay ? row.DayLimit : row.LevelLimit;
        return limit < 0 || (perDay ? count.day : count.level) < limit;
    }

    /// <param name="reset">The count goes back to 0 instead.</param>
    public void SetVideoLimit(VideoLimitType kind, int delta, bool perDay, bool reset = false)
    {
        if (CountOf(kind) is not { } count)
            return;

        if (perDay)
            count.day = reset ? 0 : count.day + delta;
        else
            count.level = reset ? 0 : count.level + delta;
        if (!reset)
            SaveSoon();
    }

    private VideoLimitData? CountOf(VideoLimitType kind)
    {
        InitVideoLimit();
        return data.videoLimitCount.Find(count => count.id == (int)kind);
    }
}
