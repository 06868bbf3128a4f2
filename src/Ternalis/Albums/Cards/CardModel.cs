using Brevonet;

namespace Ternalis;

/// <summary>The player's card album. Copies come out of packs; every few copies a card pays, and a complete group pays once.</summary>
[ModelRegister("Ternalis")]
public sealed class CardModel : SavedModel<CardData>
{
    private CardPacks _packs = null!;
    private int _next;

    /// <summary>What the last packs held, for the windows that show it. The copies stand at the same places.</summary>
    public List<CardItem> lastRewardItemList { get; } = [];

    public List<int> lastAddNumList { get; } = [];

    public Dictionary<int, CardConfig> cardDic => ConfigMgr.Instance.dicCard;

    public List<CardSystem> SystemList { get => data.systemList; set => data.systemList = value; }

    public CardSystem GetSystemBySystemID(int id) => SystemList[id];

    public CardItem GetCardItemByPos(int systemID, int place) => SystemList[systemID].cardList[place];

    public string GetCardModelName(CardItem card) => cardDic[card.systemID].ItemList[card.id];

    /// <summary>How rare it is, as a sprite of the atlas cardalbum: level_1, level_2 or level_3.</summary>
    public string GetCardLevel(CardItem card) => cardDic[card.systemID].LevelList[card.id];

    /// <summary>Copies for one reward.</summary>
    public int GetCardNeedNum(CardItem card) => cardDic[card.systemID].NumList[card.id];

    public bool IsCardHasReward(CardItem card) => GetCardNeedNum(card) is > 0 and var need && card.num / need > card.rewardNum;

    public bool IsSystemHasReward_Slef(CardSystem system) => system.rewardNum == 0 && system.itemNum > 0 && system.cardList.Count(card => card.num == 0) == 0;

    public bool IsSystemHasReward_Group(CardSystem system) => system.cardList.Exists(IsCardHasReward);

    /// <summary>Something in the album waits to be taken.</summary>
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

    /// <summary>Opens a pack for the player.</summary>
    public void AddRewardByGroup(int pack)
    {
        var first = lastRewardItemList.Count;
        PreviewRewardByGroup(pack);
        Take(first);
    }

    /// <summary>Opens a pack, but the cards are the player's only with <see cref="AddRewardByPreview"/>.</summary>
    public void PreviewRewardByGroup(int pack)
    {
        foreach (var row in _packs.Open(pack))
            InitRewardByRewardID(row.Id);
    }

    /// <summary>Gives all cards that the last packs held; a second time, when they are doubled.</summary>
    public void AddRewardByPreview() => Take(0);

    /// <param name="id">A row of the table of packs.</param>
    public void InitRewardByRewardID(int id)
    {
        var row = ConfigMgr.Instance.dicCardReward[id];
        lastRewardItemList.Add(GetCardItemByPos(row.SystemID, row.ItemID));
        lastAddNumList.Add(row.ItemNum);
    }

    /// <summary>Each call tells the next card of the last packs, and after the last one the first again.</summary>
    public (CardItem Card, int Count) GetLastCardGroup()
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

    /// <summary>For tests: five copies of each.</summary>
    public void AddAllCard()
    {
        foreach (var card in SystemList.SelectMany(system => system.cardList))
            card.num += 5;
    }

    protected override CardData CreateData() => new() { version = cardDic[0].Version, systemList = CreateSystems() };

    /// <summary>Takes over what the table has gained or changed since. Groups offer their reward again then.</summary>
    protected override void Complete()
    {
        // The record that they belonged to is gone.
        ClearAwardIconList();
        _packs = new CardPacks(ConfigMgr.Instance.dicCardReward.Values);
        if (data.version == cardDic[0].Version)
            return;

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

    /// <param name="first">In the list of the last cards.</param>
    private void Take(int first)
    {
        for (var i = first; i < lastRewardItemList.Count; i++)
            lastRewardItemList[i].num += lastAddNumList[i];
        SaveSoon();
        MineReportManager.Instance.CollectMsg(CollectReportTyps.GetCard);
    }

    private void Pay(int reward, CollectReportTyps report)
    {
        SaveSoon();
        var activities = Models.Get<ActivityModel>();
        activities.AddReward(reward);
        activities.ShowRewardUI(reward);
        MineReportManager.Instance.CollectMsg(report);
    }
}
