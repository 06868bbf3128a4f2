/*
 * Home entry of the box that fills with levels. It names no sprite, so a gain shows without flight
 * or pop. A tap opens the progress window, a full box the window that presents its gifts.
 */
using Brevonet;
using Ternalis.UI.MainMenu;

namespace Ternalis.UI.MineGameMain;

internal sealed class LevelBoxEntry : BoxEntry
{
    public override int Order => 2;

    public override string Name => "LevelBox";

    public override string Icon => "common/chest";

    protected override int Count => Activities.LevelCount;

    protected override int OldCount => Activities.LevelOldCount;

    protected override int Target => Activities.LevelBox.Lv;

    public override void Open() => ViewQueneManager.Instance.Show<LevelCollectUI>();

    public override void OpenBox() => ViewQueneManager.Instance.Show<LevelBoxOpenUI>();

    public override void Settle() => Activities.RefreshLevelOldCount();
}
