namespace Ternalis;

/// <summary>How many videos of each kind the player may still watch for a reward.</summary>
/// <param name="now">This device's clock.</param>
public sealed class VideoLimits(GameData record, Func<DateTime> now, Action save) : RecordPart(record, save)
{
    private static Dictionary<int, VideoLimitConfig> Table => ConfigMgr.Instance.dicVideoLimit;

    /// <summary>The counts are of another day, or the table has other kinds.</summary>
    private bool IsOld => Record.videoLimitCount.Count != Table.Count || GameDay.HasPassed(Record.videoLimitTime, now());

    /// <summary>Kinds that the table doesn't know have no limit.</summary>
    /// <param name="perDay">Else the limit of a level counts.</param>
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

    /// <summary>Begins to count anew.</summary>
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

    /// <summary>Written with the next save. A day that begins is no news for the server.</summary>
    public void Renew()
    {
        if (!IsOld)
            return;
        Record.videoLimitCount = [.. Table.Keys.Select(id => new VideoLimitData { id = id })];
        Record.videoLimitTime = now();
    }

    private VideoLimitData? Find(VideoLimitType kind) => Record.videoLimitCount.Find(count => count.id == (int)kind);
}
