/*
 * Progress window of the coin box, which adds the time left, updated every second and with each
 * refresh of the view. The close button is hidden while the box is full; the refresh after a claim
 * brings it back unless the box is full again.
 */
using Diorama.Ui;
using static Brevonet.BaseConfig;

namespace Ternalis.UI.MainMenu;

public sealed class CoinCollectUI : BoxUI
{
    protected override string Kind => "Coin";

    protected override int Count => Activities.CoinCollectCount;

    protected override int Target => Activities.CoinCollectConfig.Target;

    /// <summary>
    /// With 30 of 50 coins, the tip names the missing 20.
    /// </summary>
    protected override string Tip => IsFull ? "" : Text("Treasure chest3", Target - Count);

    protected override IReadOnlyList<ListArrayInt> Gifts => Activities.CoinCollectConfig.Gift;

    public override void OnInitialized()
    {
        base.OnInitialized();
        EverySecond(UpdateTime, useTimeScale: true);
    }

    protected override void RefreshView()
    {
        base.RefreshView();
        UpdateTime();
        // A full box has to be opened before the window closes.
        Get("BtnClose").Active = !IsFull;
    }

    protected override bool Claim() => Activities.ReceiveCoinCollectReward();

    private void UpdateTime() => Get<Label>("TxtTime").Text = Activities.GetCoinCollectLeftTime();
}
