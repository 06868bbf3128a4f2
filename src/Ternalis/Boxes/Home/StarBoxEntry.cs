/*
 * Home entry of the star box, whose gain flies in as a star. A tap opens the progress window and a
 * full box the gift window; both windows claim through the same method of Activities.
 */
using Brevonet;
using Ternalis.UI.MainMenu;

namespace Ternalis.UI.MineGameMain;

internal sealed class StarBoxEntry : BoxEntry
{
    public override int Order => 1;

    public override string Name => "StarBox";

    public override string Icon => "common/chest_star";

    protected override int Count => Activities.StarCount;

    protected override int OldCount => Activities.StarOldCount;

    protected override int Target => Activities.StarBox.Star;

    protected override string Thing => "star";

    public override void Open() => ViewQueneManager.Instance.Show<StarCollectUI>();

    public override void OpenBox() => ViewQueneManager.Instance.Show<StarBoxOpenUI>();

    public override void Settle() => Activities.RefreshStarOldCount();
}
