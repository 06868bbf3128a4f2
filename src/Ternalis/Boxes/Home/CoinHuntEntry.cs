/*
 * Home entry of the coin box, with counts, target and time left taken from Activities. A gain
 * flies in as a coin, and both a tap and a full box lead to CoinCollectUI.
 */
using Brevonet;
using Ternalis.UI.MainMenu;

namespace Ternalis.UI.MineGameMain;

internal sealed class CoinHuntEntry : BoxEntry
{
    public override int Order => 3;

    public override string Name => "CoinCollect";

    public override string Icon => "home/chest_coin";

    public override string Time => Activities.GetCoinCollectLeftTime();

    /// <summary>
    /// A full box stays due after the activity has ended, so it can still be opened.
    /// </summary>
    public override bool IsDue => Activities.IsCoinCollectRunning || IsFull;

    protected override int Count => Activities.CoinCollectCount;

    protected override int OldCount => Activities.CoinCollectOldCount;

    protected override int Target => Activities.CoinCollectConfig.Target;

    protected override string Thing => "coin";

    public override void Open() => ViewQueneManager.Instance.Show<CoinCollectUI>();

    // The window itself gives the reward.
    public override void OpenBox() => Open();

    public override void Settle() => Activities.RefreshCoinCollectOldCount();
}
