using Brevonet;
using Diorama;
using Ternalis;
using Ternalis.UI.MainMenu;

namespace Workshop.Tours;

internal sealed class ShopStops : Stops
{
    public override IReadOnlyList<Stop> AtHome =>
    [
        new("ShopUI", OpenPage),
        new("ShopUI", static () => { EndReducedPrices(); OpenPage(); App.Advance(1); MsgDispatcher.SendMessage(GameEvent.SHOPUI_SHOWSOMEONEGIFT); }),
        new("Lite_ShopUI"),
        new("VIPUI"),
        new("UsePropUI", static () => UsePropUI.Open(Exchange(ExchangeConfig.Coupon))),
        new("UsePropUI", static () => UsePropUI.Open(Exchange(ExchangeConfig.Item))),
    ];

    public override IReadOnlyList<Stop> InLevel =>
    [
        new("Little_ShopUI", static () => Little_ShopUI.Open(static () => { })),
    ];

    private static void EndReducedPrices() => SampleGame.Player.ADSstate = ADS_GiftType.LostEfficacy;

    private static ExchangeConfig Exchange(int type) => ConfigMgr.Instance.dicExchange.Values.First(row => row.ExchangeType == type);

    /// <summary>The bar of tabs comes a moment after home.</summary>
    private static void OpenPage()
    {
        App.AdvanceUntil(static () => SampleGame.Windows.GetUI<TagUI>()?.Await().IsCompleted == true);
        MsgDispatcher.SendMessage(GameEvent.MAINTOGGLE_CHANGE, "");
        MsgDispatcher.SendMessage(GameEvent.MAINTOGGLE_CHANGE, nameof(ShopUI));
    }
}
