using System.Numerics;
using Brevonet;
using Diorama.Scenes;
using static Brevonet.BaseConfig;

namespace Ternalis;

/// <summary>Gives what boxes, collections and streaks pay. An entry is [prop, count]; lives are minutes without limit.</summary>
public sealed partial class ActivityModel
{
    /// <summary>An entry that lets a prop be used freely for a time: [this, prop, minutes].</summary>
    public const int FreeUse = 2009;

    /// <summary>An entry that opens a pack of cards: [this, pack].</summary>
    public const int CardPack = 2007;

    private const int MostFlies = 3;
    private const int CoinFlies = 2;

    /// <summary>Coins that the player has got already, but that have yet to fly to their counter. Home doesn't count them before.</summary>
    public int UnseenCoins
    {
        get;
        set
        {
            field = Math.Max(0, value);
            MsgDispatcher.SendMessage(GameEvent.COIN_CHANGED);
        }
    }

    public ActivityRewardConfig GetRewardConfig(int id) => ConfigMgr.Instance.dicActivityReward[id];

    public PropsConfig GetFlipPropConfig() => Player.GetFlipGiftConfig();

    public ActivityRewardConfig GetFlipRewardConfig() => GetRewardConfig(GetFlipPropConfig().itemvalue);

    public void AddReward(int id) => AddReward(GetRewardConfig(id));

    public void AddReward(ActivityRewardConfig reward) => AddReward(reward.ActivityReward);

    public void AddReward(IEnumerable<ListArrayInt> rewards)
    {
        foreach (var reward in rewards)
            AddReward(reward);
    }

    /// <summary>A window presents it, out of which it flies when the player collects it.</summary>
    public void AddReward(ListArrayInt reward)
    {
        if (reward.datas is [(int)PropType.Coin, var coins, ..])
            UnseenCoins += coins;
        if (reward.datas is [FreeUse, var prop, var minutes])
            Models.Get<TimeModel>().AddPropTime(prop, minutes);
        else if (reward.datas is [CardPack, var pack, ..])
            Models.Get<CardModel>().AddRewardByGroup(pack);
        else if (reward.datas is [var id, not 0 and var count, ..])
            Models.Get<PropModel>().AddProp(id, count);
    }

    /// <summary>The window that presents them has gone before they could fly: home counts their coins at once.</summary>
    public void SkipFlight(IEnumerable<ListArrayInt> rewards) =>
        UnseenCoins -= rewards.Where(static reward => reward.datas[0] == (int)PropType.Coin).Sum(static reward => reward.datas[1]);

    public void ShowRewardUI(int id) => UI.MineGameMain.CommonRewardUI.Open(GetRewardConfig(id).ActivityReward);

    /// <summary>Shows rewards, which have been given already, flying up from their places in a window.</summary>
    public void RewardAni(IReadOnlyList<ListArrayInt> rewards, IReadOnlyList<Node> anchors)
    {
        var isFirst = true;
        for (var i = 0; i < rewards.Count; i++)
        {
            var entry = rewards[i].datas;
            if (entry[1] == 0)
                continue;

            var (id, count) = entry[0] == FreeUse ? (entry[1], entry[2]) : (entry[0], entry[1]);
            if (Player.propDic.TryGetValue(id, out var path))
            {
                var start = anchors[i % anchors.Count].Position;
                var prop = (PropType)id;
                GameControl.I.PlayStarEffect(path, prop == PropType.Coin ? CoinFlies : Math.Min(MostFlies, count), null, start, CounterOf(prop, start),
                    prop == PropType.HP ? 0 : count, onLast: prop == PropType.Coin ? () => UnseenCoins -= count : null, sound: isFirst);
            }
            isFirst = false;
        }
    }

    /// <summary>What has no counter just rises.</summary>
    private static Vector3 CounterOf(PropType prop, Vector3 start) => prop switch
    {
        PropType.Coin => GameControl.I.CoinPos,
        PropType.HP => GameControl.I.LivesPos,
        _ => GameControl.I.CoinPos with { X = start.X },
    };
}
