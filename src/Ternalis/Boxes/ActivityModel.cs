/*
 * Holds the saved progress of the level and star boxes and hands out their gifts. A won level adds
 * to all counters at once; the Get...Reward methods then empty a box if it is full, carry the
 * surplus over and send messages. The Refresh methods bring the "old" counts up to the current
 * ones after a window has shown them.
 */
using Brevonet;

namespace Ternalis;

[ModelRegister("Ternalis")]
public sealed partial class ActivityModel : SavedModel<ActivityData>
{
    // The boxes being filled now. The last one repeats.
    public LevelBoxConfig LevelBox => RowOrLast(ConfigMgr.Instance.dicLevelBox, LevelBoxID);
    public StarBoxConfig StarBox => RowOrLast(ConfigMgr.Instance.dicStarBox, StarBoxID);

    public int LevelBoxID => data.LevelBoxID;
    public int LevelCount => data.LevelCount;
    public int LevelOldCount => data.LevelOldCount;

    public int StarBoxID => data.StarBoxID;
    public int StarCount => data.StarCount;
    public int StarOldCount => data.StarOldCount;

    public void UpdateActivityDataOfLevelUp(int stars) // after a won level, with 1 to 3 stars
    {
        data.StarCount += stars;
        data.LevelCount++;
        data.CoinCollectCount += GameControl.I.CoinCollectCount;
        data.ModelCollectCount += GameControl.I.ModelCollectCount;
        SaveSoon();
    }

    /// <summary>
    /// Takes the stars from the level just played, so call it while GameControl still holds that
    /// level's result.
    /// </summary>
    public void UpdateActivityDataOfLevelUp() => UpdateActivityDataOfLevelUp(GameControl.I.GetWinStarCount());

    public void RefreshLevelOldCount() => Save(ref data.LevelOldCount, data.LevelCount);

    public void RefreshStarOldCount() => Save(ref data.StarOldCount, data.StarCount);

    public void RefreshCoinCollectOldCount() => Save(ref data.CoinCollectOldCount, data.CoinCollectCount);

    public void RefreshModelCollectOldCount() => Save(ref data.ModelCollectOldCount, data.ModelCollectCount);

    /// <summary>
    /// Opens one box at most per call. With 7 levels and a box of 5, 2 levels stay for the next
    /// box; if they fill that one too, it takes another call.
    /// </summary>
    public bool GetLevelBoxReward()
    {
        // Kept in a variable because LevelBox gives the next row as soon as the id rises.
        var box = LevelBox;
        if (LevelCount < box.Lv)
            return false;

        CustomReportManager.Instance.ReportActivityReward("Level", $"{LevelBoxID}");
        // Reset the box before the gifts are announced. Listeners look for full boxes and would open it again.
        data.LevelBoxID++;
        // Surplus levels count for the next box.
        (data.LevelCount, data.LevelOldCount) = (data.LevelCount - box.Lv, 0);
        AddReward(box.Gift);
        SaveSoon();
        BoxMessages.LevelBoxEmptied.Send();
        BoxMessages.CheckProgress.Send();
        return true;
    }

    public bool GetStarReward()
    {
        var box = StarBox;
        if (StarCount < box.Star)
            return false;

        // Reported before the id rises, so the report names the box being opened.
        CustomReportManager.Instance.ReportActivityReward("Star", $"{StarBoxID}");
        data.StarBoxID++;
        (data.StarCount, data.StarOldCount) = (data.StarCount - box.Star, 0);
        AddReward(box.Gift);
        SaveSoon();
        BoxMessages.StarBoxEmptied.Send();
        BoxMessages.CheckProgress.Send();
        return true;
    }

    /// <summary>
    /// With 5 rows, id 7 gives row 5. This needs ids that run from 1 without gaps; an empty table
    /// throws.
    /// </summary>
    private static T RowOrLast<T>(Dictionary<int, T> rows, int id) => rows[Math.Min(id, rows.Count)];
}
