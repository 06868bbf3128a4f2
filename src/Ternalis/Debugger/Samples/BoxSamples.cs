using Brevonet;
using Ternalis;
using Ternalis.UI.MineGameMain;

namespace CommonGameModule.Debugger;

internal sealed class BoxSamples : WindowSamples
{
    public override IReadOnlyList<WindowSample> AtHome =>
    [
        new("StarCollectUI", Win),
        new("LevelCollectUI"),
        new("CoinCollectUI"),
        new("StarBoxOpenUI"),
        new("LevelBoxOpenUI"),
        new("ModelCollectUI"),
        new("ModelCollectEnterUI"),
        new("ModelCollectRewardUI"),
        new("CommonRewardUI", static () => CommonRewardUI.Open(Rewards([2001, 50], [3001, 1], [3005, 2], [2002, 15]))),
        new("CommonRewardUI", static () => CommonRewardUI.Open(Rewards([2001, 60], [3004, 1]))),
    ];

    /// <summary>A few levels with finds in the heap.</summary>
    private static void Win()
    {
        (GameControl.I.CoinCollectCount, GameControl.I.ModelCollectCount) = (7, 3);
        for (var level = 0; level < 3; level++)
            Models.Get<ActivityModel>().UpdateActivityDataOfLevelUp(stars: 2);
    }

    private static List<BaseConfig.ListArrayInt> Rewards(params int[][] rewards) => [.. rewards.Select(reward => new BaseConfig.ListArrayInt { datas = reward })];
}
