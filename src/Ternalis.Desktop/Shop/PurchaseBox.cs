using Brevonet;
using Diorama;
using Diorama.Motion;
using Diorama.Ui;
using Ternalis.Desktop.Screens;

namespace Ternalis.Desktop.Shop;

/// <summary>Asks whether the player wants to buy, and tells him that he pays nothing.</summary>
/// <param name="pay">Happens as soon as he has said yes.</param>
internal sealed class PurchaseBox(string gameKey, Action pay) : SystemScreen("ui/desktop/purchasebox")
{
    private const float ShortestPayment = 0.4f;

    protected override void OnAdded()
    {
        var (key, coupon) = GameHelper.SplitCouponKey(gameKey);
        if (ShopConfigManager.Instance.GetShopMessageConfigByProductID(key) is { } row)
        {
            var texts = GameFrameEntry.GetModule<LangModule>();
            Root.Named<Label>("Title")!.Text = texts.Get("Purchase.Title").Replace("XX", texts.Get(row.Title));
            Root.Named<Label>("Price")!.Text = row.MonetaryUnit + GameHelper.ReducePrice(row.Money, coupon);
            ProductPicture.Show(Root.Named<Picture>("Picture")!, row);
        }
        Root.Named<Button>("BtnCancel")!.Clicked += () => Close(false);
        Root.Named<Button>("BtnBuy")!.Clicked += Pay;
    }

    private void Pay()
    {
        CanLeave = false;
        pay();
        Root.State("Sale")!.Page = "paid";
        Root.Named<Button>("BtnCancel")!.Interactable = Root.Named<Button>("BtnBusy")!.Interactable = false;
        Routine.Run(async stop =>
        {
            await Wait.Seconds(ShortestPayment, TimeKind.Always, stop);
            Close(true);
        }, this);
    }
}
