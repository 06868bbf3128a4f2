/*
 * Presents the star box's gifts, which BoxOpenUI claims through GetStarReward as it closes.
 */
namespace Ternalis.UI.MainMenu;

public sealed class StarBoxOpenUI : BoxOpenUI
{
    protected override string Kind => "Star";

    protected override IReadOnlyList<Reward> Gifts => Reward.All(Activities.StarBox.Gift);

    protected override bool Claim() => Activities.GetStarReward();
}
