/*
 * Sends a record to ReportManager for an item gained or spent. Both methods only copy their
 * arguments, so the caller must work out the amount and the total first.
 */
using VyrSDK;
using VyrSDK.NewReport.JsonProperties;

namespace Ternalis;

internal static class ItemReports
{
    private static ReportManager Reports => ReportManager.Instance;

    public static void Get(int id, GoldsType type, int number, int total)
    {
        var item = Reports.GetNewReportJsonData<item_get>();
        item.item_id = id;
        item.item_type1 = (int)type;
        item.item_number = number;
        item.item_count = total; // owned afterwards
        Reports.NewReport_item_get(item);
    }

    /// <summary>
    /// Only a cost can carry a level; if the caller gives none, mode_level is set to null.
    /// </summary>
    public static void Cost(int id, GoldsType type, int number, int total, int? level = null)
    {
        var item = Reports.GetNewReportJsonData<item_cost>();
        item.item_id = id;
        item.item_type1 = (int)type;
        item.item_number = number;
        item.item_count = total;
        item.mode_level = level;
        Reports.NewReport_item_cost(item);
    }
}
