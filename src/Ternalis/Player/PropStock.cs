/*
 * Keeps the player's props as a list of ids and counts inside the saved data. Adding and using
 * both change the entry first, then save, report and send PropMessages.Changed, so receivers
 * already find the new count. Removing only saves.
 */
using Brevonet.Console;
using VyrSDK;

namespace Ternalis;

public sealed class PropStock(GameData record, Action save) : RecordPart(record, save)
{
    public IReadOnlyList<PropData> All => Record.PropDatas;

    public PropData? Find(int id) => Record.PropDatas.Find(prop => prop.PropId == id);

    public void Add(int id, int count, bool noSave = false)
    {
        // Ids without a row are ignored silently; the overload below doesn't check.
        if (PropConfigManager.Instance.GetPropConfigByID(id) is not null)
            Add(new PropData { PropId = id, Count = count }, noSave);
    }

    public void Add(PropData added, bool noSave = false) // noSave: the caller saves
    {
        // The count goes into the stock's own entry, so the object passed in is never kept.
        var owned = Find(added.PropId);
        if (owned is null)
            Record.PropDatas.Add(owned = new PropData { PropId = added.PropId });
        owned.Count += added.Count;

        NLogger.Log($"增加道具{added.PropId}");
        if (!noSave)
            SaveSoon();
        ItemReports.Get(added.PropId, GoldsType.PROP, added.Count, owned.Count);
        PropMessages.Changed.Send(new PropChange(Added: true, added.PropId, added.Count));
    }

    public bool Use(int id, int count)
    {
        // An entry stays in the list at 0, so finding one isn't enough.
        if (Find(id) is not { } owned || owned.Count <= 0 || owned.Count < count)
            return false;

        owned.Count -= count;
        Record.usePropCount++;
        SaveSoon();
        NLogger.Log($"扣除道具{id}");
        ItemReports.Cost(id, GoldsType.PROP, count, owned.Count, Record.CurLevel);
        ReportMilestone();
        // Carries what is left, whereas adding sends the amount added.
        PropMessages.Changed.Send(new PropChange(Added: false, id, owned.Count));
        return true;
    }

    public void Remove(int id)
    {
        if (Record.PropDatas.RemoveAll(prop => prop.PropId == id) > 0)
            SaveSoon();
    }

    private void ReportMilestone()
    {
        // The total grows by 1 per use, whatever the count, so comparing for equality can't skip a
        // milestone.
        foreach (var row in ConfigMgr.Instance.dicPropUseCount.Values)
            if (row.count == Record.usePropCount && row.id < PropMilestone.Kinds.Length)
                ReportManager.Instance.ReportAttEvent(PropMilestone.Kinds[row.id](row.count));
    }
}
