/*
 * Progress window of the level box. Its tip names a level: at level 20 with 3 of 5 counted, it
 * says 22, and for a full box the current level.
 */
using static Brevonet.BaseConfig;

namespace Ternalis.UI.MainMenu;

public sealed class LevelCollectUI : BoxUI
{
    protected override string Kind => "Level";

    protected override int Count => Activities.LevelCount;

    protected override int Target => Activities.LevelBox.Lv;

    // Mentions the level that will fill the box.
    protected override string Tip => Text("Treasure chest2", Player.CurLevel + Math.Max(0, Target - Count));

    protected override IReadOnlyList<ListArrayInt> Gifts => Activities.LevelBox.Gift;

    protected override bool Claim() => Activities.GetLevelBoxReward();
}
