namespace Ternalis.UI.MainMenu;

public sealed class ModelCollectRewardUI : BoxOpenUI
{
    protected override string Kind => "Model";

    protected override IReadOnlyList<Reward> Gifts => [Reward.Of(Activities.ModelCollectGift)];

    // No delay: the gift has already been animated at home.
    protected override float GiftTime => 0;

    protected override bool Claim() => Activities.GetModelCollectReward();
}
