using System.Numerics;
using Diorama.Scenes;
using static Brevonet.BaseConfig;

namespace Ternalis;

public sealed partial class ActivityModel
{
    public const int FreeUse = 2009; // [this, prop, minutes] makes a prop free for some time
    public const int CardPack = 2007; // [this, pack]

    private const int MostFlies = 3;
    private const int CoinFlies = 2;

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

    public void AddReward(ListArrayInt reward) => Reward.Of(reward).Give();

    public void ShowRewardUI(int id) => UI.MineGameMain.CommonRewardUI.Open(GetRewardConfig(id).ActivityReward);

    /// <summary>For rewards that have already been given.</summary>
    public void RewardAni(IReadOnlyList<ListArrayInt> rewards, IReadOnlyList<Node> anchors) => RewardAni(Reward.All(rewards), anchors);

    // Any sum of coins flies as the same number of them. Of other props, each one flies, up to a limit. That of times is fixed, as their amount is in minutes.
    internal void RewardAni(IReadOnlyList<Reward> rewards, IReadOnlyList<Node> anchors, int coins = CoinFlies, int most = MostFlies)
    {
        var isFirst = true;
        for (var i = 0; i < rewards.Count; i++)
        {
            if (rewards[i].IsNothing)
                continue;
            Fly(rewards[i], anchors[i % anchors.Count].Position, isFirst, coins, rewards[i].IsTime ? MostFlies : most);
            isFirst = false;
        }
    }

    private static void Fly(Reward reward, Vector3 start, bool sound, int coins, int most)
    {
        if (reward.Prop == PropType.Coin)
            GameControl.I.SendCoins(coins, reward.Count, start, GameControl.I.CoinPos, sound);
        else if (Player.propDic.TryGetValue((int)reward.Prop, out var path))
            GameControl.I.PlayStarEffect(path, Math.Min(most, reward.Amount), null, start, CounterOf(reward.Prop, start),
                reward.Prop == PropType.HP ? 0 : reward.Amount, sound: sound);
    }

    // Props without a counter just rise.
    private static Vector3 CounterOf(PropType prop, Vector3 start) => prop switch
    {
        PropType.HP => GameControl.I.LivesPos,
        _ => GameControl.I.CoinPos with { X = start.X },
    };
}
