using Diorama.Ui;
using static Brevonet.BaseConfig;

namespace Ternalis.UI.MainMenu;

/// <summary>The coin collection. A full box has to be opened before the window closes.</summary>
public sealed class CoinCollectUI : BoxUI
{
    private int _timer;

    protected override string Kind => "Coin";

    protected override int Count => Activities.CoinCollectCount;

    protected override int Target => Activities.CoinCollectConfig.Target;

    protected override string Tip => IsFull ? "" : Text("Treasure chest3", Target - Count);

    protected override IReadOnlyList<ListArrayInt> Gifts => Activities.CoinCollectConfig.Gift;

    public override void OnInitialized()
    {
        base.OnInitialized();
        _timer = Timers.AddEngineEverySecondTimer(true, UpdateTime);
    }

    public override void CloseBefore()
    {
        base.CloseBefore();
        Timers.RemoveEngineTimer(_timer);
    }

    protected override void RefreshView()
    {
        base.RefreshView();
        UpdateTime();
        Get("BtnClose").Active = !IsFull;
    }

    protected override bool Claim() => Activities.ReceiveCoinCollectReward();

    private void UpdateTime() => Get<Label>("TxtTime").Text = Activities.GetCoinCollectLeftTime();
}
