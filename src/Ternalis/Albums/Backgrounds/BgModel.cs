using Brevonet;

namespace Ternalis;

[ModelRegister("Ternalis")]
public sealed class BgModel : SavedModel<BgData>
{
    private const int DefaultPassBackground = 1;

    public BgModel() => ShopMessages.SubscriptionChanged.Listen(UnlockForPass);

    public int ID { get => data.id; set => Save(ref data.id, value); }

    public List<BgItem> BgList { get => data.bgList; set => data.bgList = value; }

    private static Dictionary<int, BgConfig> Table => ConfigMgr.Instance.dicBg;

    public BgItem GetCurrentBgItem() => GetBgItemByID(ID);

    public BgItem GetBgItemByID(int id) => BgList.Find(item => item.id == id) ?? BgList[0];

    public string GetResName(int id) => $"textures/bg/BG_{RowOf(id).ResName}.png";

    public string GetPassResName() => GetResName(Table.Values.FirstOrDefault(row => row.PassShow == 1)?.Id ?? DefaultPassBackground);

    public int GetPanelId(int id) => RowOf(id).panelId;

    public int GetCurPanelId() => GetPanelId(ID);

    public int GetSize(int id) => RowOf(id).Size; // puzzle pieces on each side

    public void AddReward(int id) // one random missing piece
    {
        var pieces = GetBgItemByID(id).mapList;
        List<int> missing = [.. Enumerable.Range(0, pieces.Count).Where(place => pieces[place] == 0)];
        if (missing.Count == 0)
            return;
        pieces[RandomHelper.Random(missing)] = 1;
        SaveSoon();
    }

    public void UnlockOneMap(int id)
    {
        var item = GetBgItemByID(id);
        item.unlock = true;
        item.mapList = [.. item.mapList.Select(_ => 1)];
        SaveSoon();
    }

    // Each video uncovers an equal share of the pieces, the last one all that remain.
    public void CountVideo(BgItem background, int needed)
    {
        background.ADCount = Math.Min(background.ADCount + 1, needed);
        var due = background.mapList.Count * background.ADCount / needed;
        while (background.mapList.Count(piece => piece == 1) < due)
            AddReward(background.id);
        if (background.ADCount >= needed)
            UnlockOneMap(background.id);
        SaveSoon();
    }

    protected override BgData CreateData()
    {
        var list = CreateList();
        return new BgData
        {
            Version = RowOf(0).Version,
            bgList = list,
            id = list.Find(item => item.bgGetType == BgGetType.Free)?.id ?? 0,
        };
    }

    // Adds new rows of the table and applies changed ones.
    protected override void Complete()
    {
        var version = RowOf(0).Version;
        if (data.Version == version && data.bgList.Count > 0)
            return;

        var owned = data.bgList;
        data.bgList = CreateList();
        data.Version = version;
        foreach (var item in data.bgList)
            if (owned.FindLast(other => other.Name == item.Name) is { } same)
                TakeOver(item, same);
    }

    // Some backgrounds come with the pass. They stay unlocked when it ends.
    private void UnlockForPass()
    {
        if (Player.TryBuyDY().DY_type == DYType.None)
            return;
        foreach (var background in BgList.Where(static item => item is { bgGetType: BgGetType.Pass, unlock: false }))
            UnlockOneMap(background.id);
    }

    private static BgConfig RowOf(int id) => Table.GetValueOrDefault(id) ?? Table.Values.First();

    private static List<BgItem> CreateList() => [.. Table.Values.Select(row => new BgItem
    {
        id = row.Id,
        Name = row.Name,
        type = (BgType)row.Type,
        bgGetType = (BgGetType)row.GetType,
        mapList = [.. new int[row.Size * row.Size]],
    })];

    private static void TakeOver(BgItem item, BgItem owned)
    {
        item.unlock = owned.unlock;
        item.ADCount = owned.ADCount;
        for (var i = 0; i < Math.Min(item.mapList.Count, owned.mapList.Count); i++)
            item.mapList[i] = owned.mapList[i];
    }
}
