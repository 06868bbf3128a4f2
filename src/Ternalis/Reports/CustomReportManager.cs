/*
 * Fills in records for a level's start, end and revival and for items gained, spent or used, and
 * passes them to ReportManager. Each public method gets its record through New, which sets the
 * game's name, then adds the fields of its event and sends it. The level methods also tell
 * PlayReport when play begins and ends, because it reports pauses only in between.
 */
using Brevonet;
using VyrSDK;
using VyrSDK.NewReport.JsonProperties;

namespace Ternalis;

public sealed class CustomReportManager : BaseInstance<CustomReportManager>
{
    private const string Game = "Ternalis";

    private static int Level => Player.CurLevel;

    private static ReportManager Reports => ReportManager.Instance;

    public void ReportGameStart()
    {
        var level = New<game_start>();
        level.mode_level = Level;
        Reports.NewReportGameStart(level);
        PlayReport.Instance.OnStarted();
    }

    public void ReprotGameFail(string reason)
    {
        var level = New<game_fail>();
        level.mode_level = Level;
        level.activity_name = reason;
        // Has to come before the report: if the level is still paused, OnEnding first sends the
        // continue event that closes the pause.
        PlayReport.Instance.OnEnding();
        Reports.NewReportGameFail(level);
    }

    public void ReportGameRevive(string reason)
    {
        var level = New<game_revive>();
        level.activity_name = reason;
        Reports.NewReportGameRevive(level);
        // The loss has stopped PlayReport. Without a new start, later pauses would go unreported.
        PlayReport.Instance.OnStarted();
    }

    public void ReportGameComplete()
    {
        var level = New<game_complete>();
        level.mode_level = Level;
        PlayReport.Instance.OnEnding();
        Reports.NewReportGameComplete(level);
    }

    public void ReporrtItemCost(int propId)
    {
        var item = New<item_cost>();
        item.item_id = propId;
        Reports.NewReport_item_cost(item);
    }

    public void ReportItemGet(int propId)
    {
        var item = New<item_get>();
        item.item_id = propId;
        Reports.NewReport_item_get(item);
    }

    public void ReportGetHp()
    {
        var item = New<item_get>();
        item.item_id = (int)PropType.HP;
        item.mode_level = Level;
        Reports.NewReport_item_get(item);
    }

    public void ReprotPaySuccess(string productId) => ReportGain(null, productId);

    public void ReportActivityReward(string name, string id) => ReportGain(name, id);

    public void ReportGameSettingHome() => ReportUse("SettingHome");

    public void ReportGameSetting() => ReportUse("ClickSetting");

    private static T New<T>() where T : NewReportJsonProperties, new()
    {
        var record = Reports.GetNewReportJsonData<T>();
        record.game_name = Game;
        return record;
    }

    /// <summary>
    /// Reports a gain without an item id. For a purchase the activity is null and the mode holds
    /// the product id.
    /// </summary>
    private static void ReportGain(string? activity, string mode)
    {
        var item = New<item_get>();
        item.mode_level = Level;
        item.activity_name = activity;
        item.activity_mode = mode;
        Reports.NewReport_item_get(item);
    }

    private static void ReportUse(string name)
    {
        var item = New<item_use>();
        item.item_game = name;
        Reports.NewReport_item_use(item);
    }
}
