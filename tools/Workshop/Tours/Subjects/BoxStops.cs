/*
 * Lists the same reward window twice, once with four rewards and once with two, so that both a
 * longer and a shorter list can be seen.
 */
using Brevonet;
using Ternalis.UI.MineGameMain;

namespace Workshop.Tours;

internal sealed class BoxStops : Stops
{
    public override IReadOnlyList<Stop> AtHome =>
    [
        new("CommonRewardUI", static () => CommonRewardUI.Open(Rewards([2001, 50], [3001, 1], [3005, 2], [2002, 15]))),
        new("CommonRewardUI", static () => CommonRewardUI.Open(Rewards([2001, 60], [3004, 1]))),
    ];

    private static List<BaseConfig.ListArrayInt> Rewards(params int[][] rewards) => [.. rewards.Select(reward => new BaseConfig.ListArrayInt { datas = reward })];
}
