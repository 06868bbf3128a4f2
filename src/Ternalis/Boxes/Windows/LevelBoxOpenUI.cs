/*
 * Presents the level box's gifts, which BoxOpenUI claims through GetLevelBoxReward as it closes.
 */
namespace Ternalis.UI.MainMenu;

public sealed class LevelBoxOpenUI : BoxOpenUI
{
    protected override string Kind => "Level";

    protected override IReadOnlyList<Reward> Gifts => Reward.All(Activities.LevelBox.Gift);

    protected override bool Claim() => Activities.GetLevelBoxReward();
}
