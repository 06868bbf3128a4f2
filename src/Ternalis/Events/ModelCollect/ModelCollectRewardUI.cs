namespace Ternalis.UI.MainMenu;

/// <summary>The reward window for a completed stage of the treasure hunt.</summary>
public sealed class ModelCollectRewardUI : BoxOpenUI
{
    protected override string Kind => "Model";

    protected override IReadOnlyList<Reward> Gifts => [Reward.Of(Activities.ModelCollectGift)];

    /// <summary>The gift has just flown here.</summary>
    protected override float GiftTime => 0;

    protected override bool Claim()
    {
        var isPaid = Activities.GetModelCollectReward();
        BoxMessages.CheckProgress.Send();
        return isPaid;
    }
}
