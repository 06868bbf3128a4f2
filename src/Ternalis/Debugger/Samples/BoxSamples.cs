/*
 * Supplies samples of the collecting, box and reward windows. Some entries first change the shared
 * configuration or report won levels, and those changes remain for the entries after them. The
 * first entry opens the collections through BeginHunts, then adds progress through Win.
 */
using Brevonet;
using Ternalis;
using Ternalis.UI.MineGameMain;

namespace CommonGameModule.Debugger;

internal sealed class BoxSamples : SubjectSamples
{
    public override IReadOnlyList<WindowSample> AtHome =>
    [
        new("StarCollectUI", static () => { BeginHunts(); Win(3); }),
        new("LevelCollectUI"),
        new("CoinCollectUI"),
        new("StarBoxOpenUI"),
        new("LevelBoxOpenUI"),
        new("ModelCollectUI"),
        new("ModelCollectEnterUI"),
        new("ModelCollectRewardUI"),
        new("CommonRewardUI", static () => CommonRewardUI.Open(Rewards([2001, 50], [3001, 1], [3005, 2], [2002, 15]))),
        new("CommonRewardUI", static () => CommonRewardUI.Open(Rewards([2001, 60], [3004, 1]))),
        new("CoinCollectUI", static () => Win(2)),
        new("StarCollectUI", static () => Win(2)),
    ];

    // Opens both collections today, whatever the weekday.
    private static void BeginHunts()
    {
        // The opening days are changed in the loaded configuration itself, before the two activity
        // checks below that follow them.
        foreach (var coins in ConfigMgr.Instance.dicCoinCollect.Values)
            coins.OpenWeekTime = [0, 6];
        ConfigMgr.Instance.dicModelCollect[1].OpenWeekTime = [TimeUtil.CaculateWeekDay(0), 2];
        Activities.IsOpenCoinCollect();
        Activities.IsOpenModelCollect();
    }

    // Wins some levels with treasures on the board.
    private static void Win(int levels)
    {
        (GameControl.I.CoinCollectCount, GameControl.I.ModelCollectCount) = (7, 1);
        // Reports one level with two stars per pass, so Win(3) reports three levels and Win(2)
        // two.
        for (var level = 0; level < levels; level++)
            Activities.UpdateActivityDataOfLevelUp(stars: 2);
    }

    /// <summary>
    /// Wraps each array as one reward, so [2001, 50] becomes a single entry holding both numbers.
    /// </summary>
    private static List<BaseConfig.ListArrayInt> Rewards(params int[][] rewards) => [.. rewards.Select(reward => new BaseConfig.ListArrayInt { datas = reward })];
}
