namespace Ternalis;

/// <summary>Limits the number of videos that the player can watch for rewards.</summary>
/// <param name="now">The device's clock.</param>
public sealed class VideoLimits(GameData record, Func<DateTime> now, Action save) : RecordPart(record, save)
{
    private static Dictionary<int, VideoLimitConfig> Table => ConfigMgr.Instance.dicVideoLimit;

    // True if the counts are from another day or the table has changed.
    private bool IsOld => Record.videoLimitCount.Count != Table.Count || GameDay.HasPassed(Record.videoLimitTime, now());

    /// <summary>Kinds missing in the table are unlimited.</summary>
    /// <param name="perDay">True checks the limit per day, false that per level.</param>
    public bool Allows(VideoLimitType kind, bool perDay)
    {
        if (!Table.TryGetValue((int)kind, out var row))
            return true;
        var limit = perDay ? row.DayLimit : row.LevelLimit;
        var count = IsOld ? null : Find(kind);
        return limit < 0 || (perDay ? count?.day : count?.level).GetValueOrDefault() < limit;
    }

    public void Count(VideoLimitType kind, int delta, bool perDay)
    {
        Renew();
        if (Find(kind) is not { } count)
            return;
        if (perDay)
            count.day += delta;
        else
            count.level += delta;
        SaveSoon();
    }

    public void Reset(VideoLimitType kind, bool perDay)
    {
        Renew();
        if (Find(kind) is not { } count)
            return;
        if (perDay)
            count.day = 0;
        else
            count.level = 0;
        SaveSoon();
    }

    /// <summary>Saved later; a new day alone does not trigger an upload.</summary>
    public void Renew()
    {
        if (!IsOld)
            return;
        Record.videoLimitCount = [.. Table.Keys.Select(id => new VideoLimitData { id = id })];
        Record.videoLimitTime = now();
    }

    private VideoLimitData? Find(VideoLimitType kind) => Record.videoLimitCount.Find(count => count.id == (int)kind);
}
