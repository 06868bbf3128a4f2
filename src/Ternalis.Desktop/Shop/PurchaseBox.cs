/*
 * Shows an order with its price and takes the pocket money for it. Pay records the order in the
 * OrderBook at once, sets IsPaid, and closes with true after a short wait; cancelling closes with
 * false.
 */
using System.Globalization;
using Diorama;
using Diorama.Motion;
using Diorama.Ui;
using Ternalis.Desktop.Screens;

namespace Ternalis.Desktop.Shop;

internal sealed class PurchaseBox(OrderBook orders, Order order, ShopMessageConfig row, PropsConfig? coupon) : SystemScreen("ui/desktop/purchasebox")
{
    private const float ShortestPayment = 0.4f;

    /// <summary>
    /// In hundredths, like the pocket money. The calculation stays decimal, since the cast cuts off
    /// fractions: as a double, 1.15 * 100 would become 114.
    /// </summary>
    private int Price => (int)(decimal.Parse(GameHelper.ReducePrice(row.Money, coupon), CultureInfo.InvariantCulture) * 100);

    public bool IsPaid { get; private set; }

    protected override void OnAdded()
    {
        Root.Named<Label>("Title")!.Text = Texts.Get(row.Title);
        Root.Named<Label>("Price")!.Text = GameHelper.DescribePrice(row, coupon);
        Root.Named<Label>("Balance")!.Text = orders.DescribeMoney();
        ProductPicture.Show(Root.Named<Picture>("Picture")!, row);
        // Any missing amount takes at least a day: a price of 199 with 120 at hand lacks 79, so
        // four days.
        if (orders.DaysUntil(Price) is > 0 and var days)
        {
            Root.State("Sale")!.Page = "short";
            Root.Named<Button>("BtnShort")!.Interactable = false;
            Root.Named<Label>("Missing")!.Text = Texts.Get("Purchase.Missing").Replace("XX", $"{days}");
        }
        Root.Named<Button>("BtnCancel")!.Clicked += () => Close(false);
        Root.Named<Button>("BtnBuy")!.Clicked += Pay;
    }

    private void Pay()
    {
        CanLeave = false;
        orders.Pay(order, Price);
        IsPaid = true;
        Root.State("Sale")!.Page = "paid";
        Root.Named<Button>("BtnCancel")!.Interactable = Root.Named<Button>("BtnBusy")!.Interactable = false;
        Routine.Run(async stop =>
        {
            await Wait.Seconds(ShortestPayment, TimeKind.Always, stop);
            Close(true);
        }, this);
    }
}
