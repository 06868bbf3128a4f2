/*
 * Counts levels won, stars and collected pieces in the saved data, and pays out the level and star
 * boxes from these counts. A win adds to them; a box method then compares its count with the
 * current box's threshold, and if it is reached, pays the gift, moves on to the next box and
 * starts again from zero. Each count has an old twin that stays behind until a Refresh method or
 * an opened box levels the two, so their difference is what was added since.
 */
using Brevonet;

namespace Ternalis;

/// <summary>Boxes for stars and levels, collections on the board, and the win streak.</summary>
[ModelRegister("Ternalis")]
public sealed partial class ActivityModel : SavedModel<ActivityData>
{
    public int LevelBoxID => data.LevelBoxID;
    public int LevelCount => data.LevelCount;
    public int LevelOldCount => data.LevelOldCount;

    public int StarBoxID => data.StarBoxID;
    public int StarCount => data.StarCount;
    public int StarOldCount => data.StarOldCount;

    private static GameModel Player => Models.Get<GameModel>();

    /// <summary>A level has been won.</summary>
    /// <param name="stars">1 to 3.</param>
    public void UpdateActivityDataOfLevelUp(int stars)
    {
        data.StarCount += stars;
        data.LevelCount++;
        // Adds the running totals of the level just played, so call this once per win: a second
        // call would add them again.
        data.CoinCollectCount += GameControl.I.CoinCollectCount;
        data.ModelCollectCount += GameControl.I.ModelCollectCount;
        SaveSoon();
    }

    public void RefreshLevelOldCount() => data.LevelOldCount = data.LevelCount;

    public void RefreshStarOldCount() => data.StarOldCount = data.StarCount;

    public void RefreshCoinCollectOldCount() => data.CoinCollectOldCount = data.CoinCollectCount;

    public void RefreshModelCollectOldCount() => data.ModelCollectOldCount = data.ModelCollectCount;

    /// <summary>Opens the level box, if it is due.</summary>
    public bool GetLevelBoxReward()
    {
        var boxes = ConfigMgr.Instance.dicLevelBox;
        // Past the end of the table the last box repeats: with 5 boxes, ID 7 uses box 5.
        var box = boxes[Math.Min(LevelBoxID, boxes.Count)];
        if (LevelCount < box.Lv)
            return false;

        // Reported before the ID goes up, so that the report names the box being opened.
        CustomReportManager.Instance.ReportActivityReward("Level", $"{LevelBoxID}");
        AddReward(box.Gift);
        data.LevelBoxID++;
        data.LevelCount = data.LevelOldCount = 0;
        SaveSoon();
        MsgDispatcher.SendMessage(GameEvent.REFRESH_LEVEL_BOX);
        MsgDispatcher.SendMessage(GameEvent.CHECK_GAME_PROGRESS);
        return true;
    }

    /// <summary>Opens the star box, if it is due.</summary>
    public bool GetStarReward()
    {
        var boxes = ConfigMgr.Instance.dicStarBox;
        var box = boxes[Math.Min(StarBoxID, boxes.Count)];
        if (StarCount < box.Star)
            return false;

        CustomReportManager.Instance.ReportActivityReward("Star", $"{StarBoxID}");
        AddReward(box.Gift);
        data.StarBoxID++;
        // Surplus stars are dropped: with a threshold of 20 and a count of 22, the next box starts
        // from 0.
        data.StarCount = data.StarOldCount = 0;
        SaveSoon();
        MsgDispatcher.SendMessage(GameEvent.REFRESH_STAR_BOX);
        MsgDispatcher.SendMessage(GameEvent.CHECK_GAME_PROGRESS);
        return true;
    }

    /// <summary>Progress here is this device's own.</summary>
    protected override void UpdateDataCallBack(string text) { }
}
