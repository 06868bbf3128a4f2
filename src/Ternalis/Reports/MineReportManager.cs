/*
 * Turns events of the win streak, the albums and the ring levels into records for ReportManager.
 * Each public method switches on its enum to pick the record type and the mode. Streak and album
 * records are filled by New, ring records by NewOfRings or, with two more parameters, by
 * NewOfPlace. RingMsg also starts and stops PlayReport, which calls it back with Pause and
 * Continue during a ring level.
 */
using Brevonet;
using VyrSDK;
using VyrSDK.NewReport.JsonProperties;

namespace Ternalis;

public sealed class MineReportManager : BaseInstance<MineReportManager>
{
    private const string Game = "Ternalis";
    private const string Streak = "continuity";
    private const string Albums = "collect";
    private const string RingMode = "ferrule";

    private static ReportManager Reports => ReportManager.Instance;

    /// <summary>
    /// The value is read for MaxCount only; the other kinds ignore it.
    /// </summary>
    public void ContinuousMsg(ContinuousReportType kind, int value = 0)
    {
        switch (kind)
        {
            case ContinuousReportType.OpenMenu:
                Reports.NewReport_activity_start(New<activity_start>(Streak, "entrance", "active"));
                break;
            case ContinuousReportType.ShowUI:
                // Differs from OpenMenu only in the parameter, so "active" and "passive" must stay
                // distinct.
                Reports.NewReport_activity_start(New<activity_start>(Streak, "entrance", "passive"));
                break;
            case ContinuousReportType.Enter:
                Reports.NewReport_activity_start(New<activity_start>(Streak, "start"));
                break;
            case ContinuousReportType.MaxCount:
                var longest = New<activity_success>(Streak, "copy");
                longest.activity_step_old = value; // length of the win streak
                Reports.NewReport_activity_success(longest);
                break;
            case ContinuousReportType.Reward:
                Reports.NewReport_activity_reward(New<activity_reward>(Streak, "reward"));
                break;
        }
    }

    /// <summary>
    /// The text becomes activity_param for UseBg and UseBuild. The other kinds ignore it, and their
    /// parameter stays null.
    /// </summary>
    public void CollectMsg(CollectReportTyps kind, string? text = null)
    {
        switch (kind)
        {
            case CollectReportTyps.UseBg:
                Reports.NewReport_activity_success(New<activity_success>(Albums, "bg", text));
                break;
            case CollectReportTyps.UseBuild:
                Reports.NewReport_activity_success(New<activity_success>(Albums, "build", text));
                break;
            case CollectReportTyps.GetCard:
                Reports.NewReport_activity_reward(New<activity_reward>(Albums, "card"));
                break;
            case CollectReportTyps.GetCardReward:
                Reports.NewReport_activity_reward(New<activity_reward>(Albums, "cardreward"));
                break;
            case CollectReportTyps.GetCardSystemReward:
                Reports.NewReport_activity_reward(New<activity_reward>(Albums, "cardsystemreward"));
                break;
        }
    }

    public void RingMsg(RingReportType kind)
    {
        switch (kind)
        {
            case RingReportType.UnLock:
                Reports.NewReport_game_unlock(NewOfRings<game_unlock>());
                break;
            case RingReportType.Start:
                Reports.NewReportGameStart(NewOfRings<game_start>());
                PlayReport.Instance.OnStarted();
                break;
            case RingReportType.Complete:
                // If the ring level is still paused, this calls RingMsg again with Continue. It
                // comes first so that the pause is closed before the result is sent.
                PlayReport.Instance.OnEnding();
                Reports.NewReportGameComplete(NewOfPlace<game_complete>());
                break;
            case RingReportType.Fail:
                PlayReport.Instance.OnEnding();
                Reports.NewReportGameFail(NewOfPlace<game_fail>());
                break;
            case RingReportType.Pause:
                Reports.NewReportGamePause(NewOfRings<game_pause>());
                break;
            case RingReportType.Continue:
                Reports.NewReportGameContinue(NewOfRings<game_continue>());
                break;
            case RingReportType.Rivive:
                Reports.NewReportGameRevive(NewOfRings<game_revive>());
                // Fail has stopped PlayReport, so a revival must start it again or the next pause
                // is dropped.
                PlayReport.Instance.OnStarted();
                break;
            case RingReportType.LevelTime:
                var time = NewOfPlace<game_draw>();
                // The time is taken from Rings. This event leaves PlayReport as it is, so it can
                // be sent without ending the attempt.
                time._duration = Rings.GameDuration;
                Reports.NewReportGameDraw(time);
                break;
        }
    }

    // Adds the levels before and after the ring level, and its number.
    private static T NewOfPlace<T>() where T : LevelEvent, new()
    {
        // NewOfRings must run first, because the first parameter is read from the mode_level it
        // sets. With a player level of 12 and a ring level of 3, the parameters are "12" and "3".
        var record = NewOfRings<T>();
        (record.activity_param1, record.activity_param2) = ($"{record.mode_level}", $"{Rings.CurrentLevel}");
        return record;
    }

    /// <summary>
    /// Unlike New, this doesn't set game_name.
    /// </summary>
    private static T NewOfRings<T>() where T : LevelEvent, new()
    {
        var record = Reports.GetNewReportJsonData<T>();
        (record.activity_mode, record.mode_level) = (RingMode, Player.CurLevel);
        return record;
    }

    private static T New<T>(string activity, string mode, string? param = null) where T : ActivityEvent, new()
    {
        var record = Reports.GetNewReportJsonData<T>();
        record.game_name = Game;
        record.activity_name = activity;
        record.activity_mode = mode;
        record.activity_param = param;
        return record;
    }
}
