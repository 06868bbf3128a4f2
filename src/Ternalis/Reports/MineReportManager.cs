using Brevonet;
using VyrSDK;
using VyrSDK.NewReport.JsonProperties;

namespace Ternalis;

/// <summary>Reports of the win streak and the albums.</summary>
public sealed class MineReportManager : BaseInstance<MineReportManager>
{
    private const string Game = "Ternalis";
    private const string Streak = "continuity";
    private const string Albums = "collect";

    private static ReportManager Reports => ReportManager.Instance;

    /// <param name="value">The length of the streak.</param>
    public void ContinuousMsg(ContinuousReportType kind, int value = 0)
    {
        switch (kind)
        {
            case ContinuousReportType.OpenMenu:
                Reports.NewReport_activity_start(New<activity_start>(Streak, "entrance", "active"));
                break;
            case ContinuousReportType.ShowUI:
                Reports.NewReport_activity_start(New<activity_start>(Streak, "entrance", "passive"));
                break;
            case ContinuousReportType.Enter:
                Reports.NewReport_activity_start(New<activity_start>(Streak, "start"));
                break;
            case ContinuousReportType.MaxCount:
                var longest = New<activity_success>(Streak, "copy");
                longest.activity_step_old = value;
                Reports.NewReport_activity_success(longest);
                break;
            case ContinuousReportType.Reward:
                Reports.NewReport_activity_reward(New<activity_reward>(Streak, "reward"));
                break;
        }
    }

    /// <param name="text">What was chosen.</param>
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
