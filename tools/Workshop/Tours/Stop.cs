using System.Numerics;
using Brevonet;
using Ternalis;

namespace Workshop.Tours;

/// <summary>A window and what it opens with.</summary>
internal sealed record Stop(string Window, params object?[] Arguments)
{
    public static IReadOnlyList<Stop> AtHome { get; } =
    [
        new("LodingUI", 0),
        new("LodingUI"),
        new("SettingUI"),
        new("GetHPUI", 0, null),
        new("GameReadyUI"),
        new("BuyPropUI", (int)PropType.Thunder, null, false),
        new("AlertUI", new DialogInfo { titleInfo = "Guild.Leave", contentInfo = "Guild.LeaveText", onSure = static () => { }, onCancel = static () => { } }),
        new("CommonRewardUI", Rewards([2001, 50], [3001, 1], [3005, 2], [2002, 15])),
        new("CommonRewardUI", Rewards([2001, 60], [3004, 1])),
    ];

    public static IReadOnlyList<Stop> InLevel { get; } =
    [
        new("AttachTipUI", new Vector3(-3.9f, -7.86f, 0), 1f, "Clears 3 toys at once!", static () => { }),
        new("GameSettingUI"),
        new("GameMaskUI"),
        new("StayQuitUI"),
        new("BuyPropUI", (int)PropType.NOTICE, null, true),
        new("TimeoutUI"),
        new("BackHoldUI"),
        new("LoseUI", static () => { }),
        new("FreeMagnetUI"),
    ];

    private static List<BaseConfig.ListArrayInt> Rewards(params int[][] rewards) => [.. rewards.Select(reward => new BaseConfig.ListArrayInt { datas = reward })];
}
