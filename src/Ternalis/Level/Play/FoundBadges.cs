using Brevonet;
using Diorama.Ui;

namespace Ternalis.UI.MineGameMain;

/// <summary>What the player has found in the level for the events that are on. Windows that end a level show it.</summary>
internal static class FoundBadges
{
    /// <param name="coins">Holds a text.</param>
    /// <param name="finds">Holds a text and a picture.</param>
    /// <param name="firecrackers">Holds a text.</param>
    public static void Show(UiNode coins, UiNode finds, UiNode firecrackers)
    {
        Show(coins, GameControl.I.CoinCollectCount);
        Show(firecrackers, GameControl.I.FirecrackersCount);
        if (Show(finds, GameControl.I.ModelCollectCount))
            finds.Children.OfType<Picture>().First().SetSprite($"Collect{Models.Get<ActivityModel>().ModelCollectConfig.ModelType}", "common");
    }

    private static bool Show(UiNode badge, int count)
    {
        badge.Active = count > 0;
        badge.First<Label>()!.Text = $"{count}";
        return count > 0;
    }
}
