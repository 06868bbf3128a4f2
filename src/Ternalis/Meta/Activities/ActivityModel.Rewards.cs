/*
 * Pays out activity rewards and lets icons fly for them. The AddReward overloads lead from a
 * config id to its entries and on to the overload for a single entry, which alone changes what the
 * player owns and calls FlyUp. RewardAni changes nothing the player owns and only plays the
 * effect, from anchors that the caller supplies.
 */
using System.Numerics;
using Brevonet;
using Diorama.Scenes;
using static Brevonet.BaseConfig;

namespace Ternalis;

/// <summary>Gives what boxes, collections and streaks pay. An entry is [prop, count]; lives are minutes without limit.</summary>
public sealed partial class ActivityModel
{
    private const int FlyingEntry = 2009;
    private const int FliesOfReward = 7;
    private const int MostFlies = 3;
    private const int CoinFlies = 2;

    private static readonly Vector3 RewardRise = new(0, 10, 0);

    public ActivityRewardConfig GetRewardConfig(int id) => ConfigMgr.Instance.dicActivityReward[id];

    public PropsConfig GetFlipPropConfig() => Player.GetFlipGiftConfig();

    /// <summary>
    /// The itemvalue of the flip gift serves as the id of a reward config.
    /// </summary>
    public ActivityRewardConfig GetFlipRewardConfig() => GetRewardConfig(GetFlipPropConfig().itemvalue);

    public void AddReward(int id) => AddReward(GetRewardConfig(id));

    public void AddReward(ActivityRewardConfig reward) => AddReward(reward.ActivityReward);

    public void AddReward(IEnumerable<ListArrayInt> rewards)
    {
        foreach (var reward in rewards)
            AddReward(reward);
    }

    public void AddReward(ListArrayInt reward)
    {
        var (id, count) = (reward.datas[0], reward.datas[1]);
        if (count == 0)
            return;

        if (id == (int)PropType.HP)
        {
            // Turns minutes into seconds: a count of 30 adds 1800. Lives end here and don't reach
            // FlyUp.
            Player.AddInfiniteHp(count * 60);
            return;
        }
        if (id == (int)PropType.Coin)
            Player.CoinChange(true, count);
        else
            Player.AddProp(id, count);
        FlyUp(id, count);
    }

    public void ShowRewardUI(int id) => GameFrameEntry.GetModule<UIModule>().Show<UI.MineGameMain.CommonRewardUI>(GetRewardConfig(id).ActivityReward);

    /// <summary>Shows rewards, which have been given already, flying up from their places in a window.</summary>
    public void RewardAni(IReadOnlyList<ListArrayInt> rewards, IReadOnlyList<Node> anchors)
    {
        var isFirst = true;
        for (var i = 0; i < rewards.Count; i++)
        {
            var entry = rewards[i].datas;
            if (entry[1] == 0)
                continue;

            // An entry led by FlyingEntry holds the id second and the count third: [2009, 5, 8]
            // lets min(3, 8) = 3 icons of prop 5 fly. Other entries start with the id, so [5, 2]
            // gives 2 icons.
            var (id, flies) = entry[0] == FlyingEntry ? (entry[1], Math.Min(MostFlies, entry[2])) : (entry[0], Math.Min(MostFlies, entry[1]));
            if (Player.propDic.TryGetValue(id, out var path))
            {
                // Skipped entries count in i too, so rewards keep their own anchors. With three
                // anchors, the fourth reward starts from the first again; an empty list would
                // divide by zero.
                var start = anchors[i % anchors.Count].Position;
                // Keeps the X of the start, so the icons head for the position of the coins
                // without moving sideways.
                var target = GameControl.I.CoinPos with { X = start.X };
                GameControl.I.PlayStarEffect(path, id == (int)PropType.Coin ? CoinFlies : flies, null, start, target, entry[1], sound: isFirst);
            }
            isFirst = false;
        }
    }

    private static void FlyUp(int id, int count)
    {
        var start = GameControl.I.tipUIRoot.Position;
        // A prop without a path in propDic is still given, just without the effect.
        if (Player.propDic.TryGetValue(id, out var path))
            GameControl.I.PlayStarEffect(path, FliesOfReward, null, start, start + RewardRise, count, sound: true);
    }
}
