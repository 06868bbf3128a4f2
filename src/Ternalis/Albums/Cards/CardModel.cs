using Brevonet;

namespace Ternalis;

/// <summary>The player's card album. Enough copies of a card pay a reward, and a complete group pays once.</summary>
[ModelRegister("Ternalis")]
public sealed class CardModel : SavedModel<CardData>
{
    private CardPacks _packs = null!;
    private int _next;

    // Contents of the last packs, for the windows that show them. The numbers of copies have the same indexes.
    public List<CardItem> lastRewardItemList { get; } = [];
    public List<int> lastAddNumList { get; } = [];

    public Dictionary<int, CardConfig> cardDic => ConfigMgr.Instance.dicCard;

    public List<CardSystem> SystemList { get => data.systemList; set => data.systemList = value; }

    public CardSystem GetSystemBySystemID(int id) => SystemList[id];

    public CardItem GetCardItemByPos(int systemID, int place) => SystemList[systemID].cardList[place];

    public string GetCardModelName(CardItem card) => cardDic[card.systemID].ItemList[card.id];

    // The rarity, as a sprite of the atlas cardalbum: level_1, level_2 or level_3.
    public string GetCardLevel(CardItem card) => cardDic[card.systemID].LevelList[card.id];

    public int GetCardNeedNum(CardItem card) => cardDic[card.systemID].NumList[card.id];

    public bool IsCardHasReward(CardItem card) => GetCardNeedNum(card) is > 0 and var need && card.num / need > card.rewardNum;

    public bool IsSystemHasReward_Slef(CardSystem system) => system.rewardNum == 0 && system.itemNum > 0 && system.cardList.Count(card => card.num == 0) == 0;

    public bool IsSystemHasReward_Group(CardSystem system) => system.cardList.Exists(IsCardHasReward);

    public bool IsDataHasReward() => SystemList.Exists(system => IsSystemHasReward_Slef(system) || IsSystemHasReward_Group(system));

    public int CountRewards() => SystemList.Sum(system => system.cardList.Count(IsCardHasReward) + (IsSystemHasReward_Slef(system) ? 1 : 0));

    public void GetCardItemReward(CardItem card)
    {
        if (!IsCardHasReward(card))
            return;
        card.rewardNum++;
        Pay(cardDic[card.systemID].RewardList[card.id], CollectReportTyps.GetCardReward);
    }

    public void GetCardSystemReward(CardSystem system)
    {
        if (!IsSystemHasReward_Slef(system))
            return;
        system.rewardNum = 1;
        Pay(cardDic[system.id].FullReward, CollectReportTyps.GetCardSystemReward);
    }

    public void AddRewardByGroup(int pack)
    {
        var first = lastRewardItemList.Count;
        PreviewRewardByGroup(pack);
        Take(first);
    }

    /// <summary>Draws the contents of a pack without giving them. <see cref="AddRewardByPreview"/> does that.</summary>
    public void PreviewRewardByGroup(int pack)
    {
        // Look up all cards first, so that a pack with an unknown card adds nothing.
        var cards = _packs.Open(pack).Select(static row => row.Id).Select(FindReward).ToList();
        cards.ForEach(Note);
    }

    public void AddRewardByPreview() => Take(0); // a second call doubles them

    public void InitRewardByRewardID(int id) => Note(FindReward(id)); // id in the table of packs

    public (CardItem Card, int Count) GetLastCardGroup() // one after the other, then from the start again
    {
        if (_next >= lastRewardItemList.Count)
            _next = 0;
        var place = _next++;
        return (lastRewardItemList[place], lastAddNumList[place]);
    }

    public void ClearAwardIconList()
    {
        lastRewardItemList.Clear();
        lastAddNumList.Clear();
        _next = 0;
    }

    public void AddAllCard() // for tests
    {
        foreach (var card in SystemList.SelectMany(system => system.cardList))
            card.num += 5;
    }

    protected override CardData CreateData() => new() { version = cardDic[0].Version, systemList = CreateSystems() };

    // Applies changes of the table. Groups offer their reward again afterwards.
    protected override void Complete()
    {
        _packs = new CardPacks(ConfigMgr.Instance.dicCardReward.Values);
        if (data.version != cardDic[0].Version)
            TakeNewTable();
        data.systemList.AddRange(CreateSystems().Skip(data.systemList.Count)); // a damaged record may lack some
        // After a login, the cards that a window shows go into the new album.
        for (var i = 0; i < lastRewardItemList.Count; i++)
            lastRewardItemList[i] = GetCardItemByPos(lastRewardItemList[i].systemID, lastRewardItemList[i].id);
    }

    private void TakeNewTable()
    {
        var owned = data.systemList;
        (data.version, data.systemList) = (cardDic[0].Version, CreateSystems());
        foreach (var (system, before) in data.systemList.Zip(owned))
            foreach (var (card, same) in system.cardList.Zip(before.cardList))
                (card.num, card.rewardNum) = (same.num, same.rewardNum);
    }

    private List<CardSystem> CreateSystems() => [.. Enumerable.Range(0, cardDic.Count).Select(id => cardDic[id]).Select(row => new CardSystem
    {
        id = row.Id,
        name = row.Name,
        itemNum = row.itemNum,
        cardList = [.. row.ItemList.Select((_, place) => new CardItem { id = place, systemID = row.Id })],
    })];

    private (CardItem Card, int Count) FindReward(int id)
    {
        var row = ConfigMgr.Instance.dicCardReward[id];
        return (GetCardItemByPos(row.SystemID, row.ItemID), row.ItemNum);
    }

    private void Note((CardItem Card, int Count) reward)
    {
        lastRewardItemList.Add(reward.Card);
        lastAddNumList.Add(reward.Count);
    }

    private void Take(int first) // first: index in the list of previewed cards
    {
        for (var i = first; i < lastRewardItemList.Count; i++)
            lastRewardItemList[i].num += lastAddNumList[i];
        SaveSoon();
        MineReportManager.Instance.CollectMsg(CollectReportTyps.GetCard);
    }

    private void Pay(int reward, CollectReportTyps report)
    {
        SaveSoon();
        Activities.AddReward(reward);
        Activities.ShowRewardUI(reward);
        MineReportManager.Instance.CollectMsg(report);
    }
}
