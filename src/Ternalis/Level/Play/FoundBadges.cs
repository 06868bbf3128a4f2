using Diorama.Ui;

namespace Ternalis.UI.MineGameMain;

/// <summary>Objects collected for the current events, as shown in windows at the end of a level.</summary>
internal static class FoundBadges
{
    /// <param name="coins">Contains a label.</param>
    /// <param name="finds">Contains a label and a picture.</param>
    /// <param name="firecrackers">Contains a label.</param>
    public static void Show(UiNode coins, UiNode finds, UiNode firecrackers)
    {
        Show(coins, GameControl.I.CoinCollectCount);
        Show(firecrackers, GameControl.I.FirecrackersCount);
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
