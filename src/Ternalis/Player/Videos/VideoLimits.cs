/*
 * Decides whether another video may be watched, by comparing the counts in the player's record
 * with the limits in the table. Changes first call Renew, which replaces counts that are out of
 * date, while Allows only reads.
 */
namespace Ternalis;

public sealed class VideoLimits(GameData record, Func<DateTime> now, Action save) : RecordPart(record, save)
{
    private static Dictionary<int, VideoLimitConfig> Table => ConfigMgr.Instance.dicVideoLimit;

    // True if the counts are from another day or the table has changed.
    private bool IsOld => Record.videoLimitCount.Count != Table.Count || GameDay.HasPassed(Record.videoLimitTime, now());

    public bool Allows(VideoLimitType kind, bool perDay)
    {
        // A kind without a row in the table has no limit.
        if (!Table.TryGetValue((int)kind, out var row))
            return true;
        var limit = perDay ? row.DayLimit : row.LevelLimit;
        // Outdated counts are taken as 0 here without being replaced.
        var count = IsOld ? null : Find(kind);
        // With a limit of 3, a count of 2 still allows a video and 3 doesn't; a limit of 0 allows
        // none.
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

    /// <summary>
    /// Replaces the whole list, so a new day also clears the counts for the level.
    /// </summary>
    public void Renew()
    {
        if (!IsOld)
            return;
        // Not saved here: a new day alone is no reason for an upload.
        Record.videoLimitCount = [.. Table.Keys.Select(id => new VideoLimitData { id = id })];
        Record.videoLimitTime = now();
    }

    private VideoLimitData? Find(VideoLimitType kind) => Record.videoLimitCount.Find(count => count.id == (int)kind);
}
