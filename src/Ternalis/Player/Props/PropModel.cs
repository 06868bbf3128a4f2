/*
 * Counts the props bought with videos in a day, and hands out awards. Complete starts a new count
 * if the day has changed. Awards don't touch that count: AddProp passes them to Reward, which
 * gives them.
 */
using Brevonet;

namespace Ternalis;

[ModelRegister("Ternalis")]
public sealed class PropModel : SavedModel<PropData_TurnTable>
{
    public int LastVideoBuyPropDay { get => data.LastVideoBuyPropDay; set => Save(ref data.LastVideoBuyPropDay, value); }

    public int TodayVideoBuyPropNumber { get => data.TodayVideoBuyPropNumber; set => Save(ref data.TodayVideoBuyPropNumber, value); }

    public void initPropData()
    {
        var today = GameHelper.GetDateTimeTotalDay();
        // With 100 as the last day, 99 and 100 keep the count, while 101 or 98 reset it.
        if (!GameDay.IsNew(today, data.LastVideoBuyPropDay))
            return;
        // Set without asking for a save. If this is lost, the next load simply resets again.
        data.LastVideoBuyPropDay = today;
        data.TodayVideoBuyPropNumber = 0;
    }

    public void AddPropList(IEnumerable<PropBean> awards, int multiplier)
    {
        foreach (var award in awards)
            AddProp(award, multiplier);
    }

    public void AddProp(int propId, int count, bool unused = false) => AddProp(new PropBean { PropID = propId, PropCount = count }, 1);

    public void AddProp(PropBean award, int multiplier, bool unused = false) // for lives, the count is minutes without limit
    {
        // The award itself is changed: a count of 2 with multiplier 3 leaves 6 in the caller's
        // object.
        award.PropCount *= multiplier;
        Reward.Of(award.PropID, award.PropCount).Give();
    }

    public PropBean? GetPropBeanByPropID(int propId) => data.PropList?.Find(prop => prop.PropID == propId);

    public int GetPropCountByPropID(int propId) => GetPropBeanByPropID(propId)?.PropCount ?? 0;

    protected override void Complete() => initPropData();
}
