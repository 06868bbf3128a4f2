/*
 * Pairs a window name with an optional opener, and lists such pairs for the home screen and for a
 * level. Both lists are built once, but an opener runs only when a caller invokes it, so values
 * such as the revive price are read at that moment and not when the list is made.
 */
using System.Numerics;
using Brevonet;
using Ternalis;
using Ternalis.UI.MainMenu;
using Ternalis.UI.MineGameMain;

namespace Workshop.Tours;

/// <summary>A window, and how it opens if it needs sample data.</summary>
internal sealed record Stop(string Window, Action? Open = null)
{
    /// <summary>
    /// Names can repeat, so they don't work as keys: LodingUI comes once with an opener and once
    /// with Open left null.
    /// </summary>
    public static IReadOnlyList<Stop> AtHome { get; } =
    [
        new("LodingUI", static () => LodingUI.OpenAtStart()),
        new("LodingUI"),
        new("SettingUI"),
        new("GetHPUI"),
        new("GameReadyUI"),
        new("BuyPropUI", static () => BuyPropUI.Open(PropType.Thunder, inLevel: false)),
        new("AlertUI", static () => AlertUI.Open(new DialogInfo { titleInfo = "Guild.Leave", contentInfo = "Guild.LeaveText", onSure = static () => { }, onCancel = static () => { } })),
        new("CommonRewardUI", static () => CommonRewardUI.Open(Rewards([2001, 50], [3001, 1], [3005, 2], [2002, 15]))),
        new("CommonRewardUI", static () => CommonRewardUI.Open(Rewards([2001, 60], [3004, 1]))),
    ];

    public static IReadOnlyList<Stop> InLevel { get; } =
    [
        new("AttachTipUI", static () => AttachTipUI.Open(new Vector3(-3.9f, -7.86f, 0), "Clears 3 toys at once!", static () => { })),
        new("GameSettingUI"),
        new("GameMaskUI"),
        new("StayQuitUI"),
        new("BuyPropUI", static () => BuyPropUI.Open(PropType.NOTICE, inLevel: true)),
        new("TimeoutUI"),
        new("BackHoldUI"),
        new("LoseUI", static () => LoseUI.Open(static () => { }, ConfigMgr.Instance.settingConfig.BackReviveCoin)),
        new("FreeMagnetUI"),
    ];

    /// <summary>
    /// Turns each inner array into one ListArrayInt in the same order, so [2001, 60], [3004, 1]
    /// gives two entries.
    /// </summary>
    private static List<BaseConfig.ListArrayInt> Rewards(params int[][] rewards) => [.. rewards.Select(reward => new BaseConfig.ListArrayInt { datas = reward })];
}
