using static Brevonet.BaseConfig;

namespace Ternalis.UI.MainMenu;

public sealed class StarBoxOpenUI : BoxOpenUI
{
    protected override string Kind => "Star";

    protected override IReadOnlyList<ListArrayInt> Gifts => Activities.StarBox.Gift;

    protected override bool Claim() => Activities.GetStarReward();
}
