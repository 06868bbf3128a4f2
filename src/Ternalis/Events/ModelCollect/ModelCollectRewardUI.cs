namespace Ternalis.UI.MainMenu;

/// <summary>A stage of the treasure hunt is complete.</summary>
public sealed class ModelCollectRewardUI : BoxOpenUI
{
    protected override string Kind => "Model";

    protected override IReadOnlyList<Reward> Gifts => [Reward.Of(Activities.ModelCollectGift)];

    protected override bool Claim()
    {
        var isPaid = Activities.GetModelCollectReward();
        BoxMessages.CheckProgress.Send();
        return isPaid;
    }
}
