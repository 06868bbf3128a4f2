/*
 * Translates events of the win streak and the collection into reports with a fixed set of leading
 * fields. The two public methods choose the event name, mode and extra field for each enum value,
 * and the private Report adds the game's name and sends it all through DeviceServices. An enum
 * value without a case sends nothing, so a new one needs its own case here.
 */
using Brevonet;

namespace Ternalis;

/// <summary>Reports of the win streak, the albums and the ring game.</summary>
public sealed class MineReportManager : BaseInstance<MineReportManager>
{
    private const string Game = "Ternalis";

    /// <summary>
    /// The value is sent only with MaxCount; for other kinds it is ignored.
    /// </summary>
    public void ContinuousMsg(ContinuousReportType kind, int value = 0)
    {
        switch (kind)
        {
            // OpenMenu and ShowUI send the same report except for "activity_param", which is
            // "active" or "passive".
            case ContinuousReportType.OpenMenu:
                Report("activity_start", "continuity", "entrance", ("activity_param", "active"));
                break;
            case ContinuousReportType.ShowUI:
                Report("activity_start", "continuity", "entrance", ("activity_param", "passive"));
                break;
            case ContinuousReportType.Enter:
                Report("activity_start", "continuity", "start");
                break;
            case ContinuousReportType.MaxCount:
                Report("activity_success", "continuity", "copy", ("activity_step_old", value));
                break;
            case ContinuousReportType.Reward:
                Report("activity_reward", "continuity", "reward");
                break;
        }
    }

    /// <summary>
    /// The text is sent only with UseBg and UseBuild, where null becomes an empty string.
    /// </summary>
    public void CollectMsg(CollectReportTyps kind, string? text = null)
    {
        switch (kind)
        {
            case CollectReportTyps.UseBg:
                Report("activity_success", "collect", "bg", ("activity_param", text ?? ""));
                break;
            case CollectReportTyps.UseBuild:
                Report("activity_success", "collect", "build", ("activity_param", text ?? ""));
                break;
            case CollectReportTyps.GetCard:
                Report("activity_reward", "collect", "card");
                break;
            case CollectReportTyps.GetCardReward:
                Report("activity_reward", "collect", "cardreward");
                break;
            case CollectReportTyps.GetCardSystemReward:
                Report("activity_reward", "collect", "cardsystemreward");
                break;
        }
    }

    /// <summary>
    /// The extra pairs follow the three common ones: Enter passes none and sends three, MaxCount
    /// passes one and sends four.
    /// </summary>
    private static void Report(string kind, string activity, string mode, params ReadOnlySpan<(string, object?)> more) =>
        DeviceServices.Report(kind, [("game_name", Game), ("activity_name", activity), ("activity_mode", mode), .. more]);
}
