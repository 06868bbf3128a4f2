/*
 * Turns events of the game into named reports with key and value pairs, and hands them to
 * DeviceServices. No state is kept: the level is read from GameModel during the call, so a report
 * about a level has to be sent before CurLevel moves on. Different events share the names
 * "item_get" and "item_use", and only their fields tell them apart.
 */
using Brevonet;

namespace Ternalis;

/// <summary>Reports of levels, props and rewards.</summary>
public sealed class CustomReportManager : BaseInstance<CustomReportManager>
{
    private const string Game = "Ternalis";

    private static int Level => Models.Get<GameModel>().CurLevel;

    public void ReporrtItemCost(int propId) => DeviceServices.Report("item_cost", ("game_name", Game), ("item_id", propId));

    public void ReportItemGet(int propId) => DeviceServices.Report("item_get", ("game_name", Game), ("item_id", propId));

    public void ReportGameStart() => DeviceServices.Report("game_start", ("game_name", Game), ("mode_level", Level));

    public void ReprotGameFail(string reason) => DeviceServices.Report("game_fail", ("game_name", Game), ("mode_level", Level), ("activity_name", reason));

    /// <summary>
    /// A purchase counts as "item_get" too, but carries the product in "activity_mode" and has no
    /// "item_id".
    /// </summary>
    public void ReprotPaySuccess(string productId) => DeviceServices.Report("item_get", ("game_name", Game), ("mode_level", Level), ("activity_mode", productId));

    public void ReportGameRevive(string reason) => DeviceServices.Report("game_revive", ("game_name", Game), ("activity_name", reason));

    public void ReportGameComplete() => DeviceServices.Report("game_complete", ("game_name", Game), ("mode_level", Level));

    public void ReportGetHp() => DeviceServices.Report("item_get", ("game_name", Game), ("item_id", (int)PropType.HP), ("mode_level", Level));

    /// <summary>
    /// ActivityModel passes the kind of box as the name and the box's number as the ID.
    /// </summary>
    public void ReportActivityReward(string name, string id) =>
        DeviceServices.Report("item_get", ("game_name", Game), ("mode_level", Level), ("activity_name", name), ("activity_mode", id));

    public void ReportGameSettingHome() => DeviceServices.Report("item_use", ("game_name", Game), ("item_game", "SettingHome"));

    public void ReportGameSetting() => DeviceServices.Report("item_use", ("game_name", Game), ("item_game", "ClickSetting"));
}
