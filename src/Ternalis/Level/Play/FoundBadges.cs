/*
 * Fills the badges for what was found in this attempt and hides those at zero. Any sums the same
 * counts, and the pause window asks it before a restart.
 */
using Diorama.Ui;

namespace Ternalis.UI.MineGameMain;

internal static class FoundBadges
{
    public static bool Any => GameControl.I.CoinCollectCount + GameControl.I.ModelCollectCount + Firecrackers > 0;

    // After its last day, the festival pays none.
    private static int Firecrackers => GameHelper.IsFestival ? GameControl.I.FirecrackersCount : 0;

    public static void Show(UiNode coins, UiNode finds, UiNode firecrackers)
    {
        Show(coins, GameControl.I.CoinCollectCount);
        Show(firecrackers, Firecrackers);
        // Only a visible badge needs its picture, and it must have a Picture among its children.
        if (Show(finds, GameControl.I.ModelCollectCount))
            finds.Children.OfType<Picture>().First().ShowFind();
    }

    private static bool Show(UiNode badge, int count)
    {
        badge.Active = count > 0;
        badge.First<Label>()!.Text = $"{count}";
        return count > 0;
    }
}
