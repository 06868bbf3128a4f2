using static Brevonet.BaseConfig;

namespace Ternalis.UI.MainMenu;

/// <summary>A stage of the treasure hunt is complete.</summary>
public sealed class ModelCollectRewardUI : BoxOpenUI
{
    protected override string Kind => "Model";

    protected override IReadOnlyList<ListArrayInt> Gifts => [Activities.ModelCollectConfig.Gift[Activities.ModelCollectTargetCountIndex]];

    protected override bool Claim()
    {
        var isPaid = Activities.GetModelCollectReward();
        BoxMessages.CheckProgress.Send();
        return isPaid;
    }
}
