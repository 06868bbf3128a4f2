using Brevonet.Console;
using VyrSDK;

namespace Ternalis;

/// <summary>The props that the player owns.</summary>
public sealed partial class GameModel
{
    private static readonly (string Text, int[] Offers)[] OfferTitles =
    [
        ("Lives Bundle", [101, 802]),
        ("Magnet Bundle", [102, 803, 901, 1001]),
        ("Stopwatch Bundle", [103, 804, 902, 1002]),
        ("Hint Bundle", [104, 805, 903, 1003]),
        ("Undo Bundle", [105, 806, 904, 1004]),
        ("Fan Bundle", [106, 807, 905, 1005]),
        ("Lightning Bundle", [107, 808, 906, 1006]),
        ("Coins Bundle", [801]),
    ];

    /// <summary>What flies when a prop is given: layouts below "prefabs".</summary>
    public IReadOnlyDictionary<int, string> propDic { get; } = new Dictionary<int, string>
    {
        [2001] = "Fly/Coin",
        [2002] = "Fly/Hp",
        [2004] = "Fly/BuildStar",
        [3001] = "Fly/Magnet",
        [3002] = "Fly/Clock",
        [3003] = "Fly/Ice",
        [3004] = "Fly/Notice",
        [3005] = "Fly/Back",
        [3006] = "Fly/Reform",
        [3007] = "Fly/Thunder",
    };

    /// <summary>The titles of offers: keys of the language table.</summary>
    public IReadOnlyDictionary<int, string> PropTittleDic { get; } =
        OfferTitles.SelectMany(title => title.Offers, (title, offer) => (offer, title.Text)).ToDictionary();

    public PropsConfig? getPropConfig(int id) => PropConfigManager.Instance.GetPropConfigByID(id);

    /// <summary>What one use of it does: seconds, steps, or sets of three.</summary>
    public int StrengthOf(PropType prop) => getPropConfig((int)prop)?.itemvalue ?? 1;

    public int GetPropPrice_OnNum(int count, int id) => count * (getPropConfig(id)?.price ?? 0);

    public PropData? GetPropData(int id) => data.PropDatas.Find(prop => prop.PropId == id);

    public int GetPropCount(int id) => GetPropData(id)?.Count ?? 0;

    public int GetPropCount(PropType prop) => GetPropCount((int)prop);

    /// <param name="noSave">Somebody else saves soon.</param>
    public void AddProp(int id, int count, bool noSave = false)
    {
        if (getPropConfig(id) is not null)
            AddProp(new PropData { PropId = id, Count = count }, noSave);
    }

    /// <inheritdoc cref="AddProp(int, int, bool)"/>
    public void AddProp(PropData added, bool noSave = false)
    {
        var owned = GetPropData(added.PropId);
        if (owned is null)
            data.PropDatas.Add(owned = new PropData { PropId = added.PropId });
        owned.Count += added.Count;

        NLogger.Log($"增加道具{added.PropId}");
        if (!noSave)
            SaveSoon();
        ItemReports.Get(added.PropId, GoldsType.PROP, added.Count, owned.Count);
        PropMessages.Changed.Send(new PropChange(Added: true, added.PropId, added.Count));
    }

    /// <returns>False when the player has too few; then nothing changes.</returns>
    public bool UseProp(int id, int count = 1)
    {
        if (GetPropData(id) is not { } owned || owned.Count <= 0 || owned.Count < count)
            return false;

        owned.Count -= count;
        data.usePropCount++;
        SaveSoon();
        NLogger.Log($"扣除道具{id}");
        ItemReports.Cost(id, GoldsType.PROP, count, owned.Count, CurLevel);
        ReportMilestone();
        PropMessages.Changed.Send(new PropChange(Added: false, id, owned.Count));
        return true;
    }

    public void RemoveProp(int id)
    {
        if (GetPropData(id) is not { } owned)
            return;
        data.PropDatas.Remove(owned);
        SaveSoon();
    }

    /// <summary>How many coupons the player has for a product of the store.</summary>
    public int GetCouponPropCountByProductKey(string key) => PropConfigManager.Instance.GetCouponPropByProductKey(key) is { } coupon ? GetPropCount(coupon.id) : 0;

    private void ReportMilestone()
    {
        foreach (var row in ConfigMgr.Instance.dicPropUseCount.Values)
            if (row.count == data.usePropCount && row.id < PropMilestone.Kinds.Length)
                ReportManager.Instance.ReportAttEvent(PropMilestone.Kinds[row.id](row.count));
    }
}
