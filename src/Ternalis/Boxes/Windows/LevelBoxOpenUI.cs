using static Brevonet.BaseConfig;

namespace Ternalis.UI.MainMenu;

public sealed class LevelBoxOpenUI : BoxOpenUI
{
    protected override string Kind => "Level";

    protected override IReadOnlyList<ListArrayInt> Gifts => Activities.LevelBox.Gift;

    protected override bool Claim() => Activities.GetLevelBoxReward();
}
