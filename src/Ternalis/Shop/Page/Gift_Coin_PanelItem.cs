/*
 * Shows a shop row of coins, either for money or free. SetData picks the click handler: a paid row
 * starts a purchase and waits for its delivery, while a free row gives its coins at once in
 * ClaimFreeCoins. Both ways meet in ShowDelivery, which lets the coins fly.
 */
using Brevonet;
using Brevonet.Console;
using Diorama.Ui;

namespace Ternalis.UI.MainMenu;

public sealed class Gift_Coin_PanelItem : SoldItem
{
    private const int FlyingCoins = 7;

    public Action<BaseItem>? Taken { get; init; } // called after the free coins, when the row should disappear

    protected override Button BuyButton => Get<Button>("Buy_Btn");

    /// <summary>
    /// ClaimFreeCoins gives exactly coinCount, so the animation mustn't add the bonus that the base
    /// class includes.
    /// </summary>
    protected override int PaidCoins => shopconfig.Kind == ShopType.FreeCoins ? shopconfig.coinCount : base.PaidCoins;

    public override void SetData(ShopMessageConfig row, int type)
    {
        base.SetData(row, type);
        var isFree = row.Kind == ShopType.FreeCoins;
        ProductPicture.Show(Get<Picture>("Icon"), row);
        Get<Label>("price").Text = Texts.Number(row.coinCount);
        sceneObject.State("Price")!.Page = isFree ? "free" : "money";
        if (!isFree)
            sceneObject.State("Pile")!.Page = row.ico;
        if (isFree)
            ((Label)BuyButton.Find("LastPrice")!).Text = Texts.Get("Free");
        RefreshLastPrice();
        BuyButton.AddClick(isFree ? ClaimFreeCoins : () => Buy());
    }

    protected override void ShowDelivery()
    {
        // Enables offers of coins, which are only shown to players who have bought some.
        Offers.HasBuy_LittlePig = true;
        Celebrate(FlyingCoins);
    }

    private void ClaimFreeCoins()
    {
        // ShopRows calls the same method with false to decide whether the row is shown. A refusal
        // here returns before any coins are given.
        if (!Player.ShowFreeGift(shopconfig.id, true))
        {
            NLogger.Log("已经领取过了");
            return;
        }
        NLogger.Log($"当前点礼包id为{shopconfig.id}");
        NLogger.Log("领取成功");
        new Reward(PropType.Coin, shopconfig.coinCount).Give();
        ShowDelivery();
        HomeMessages.Refresh.Send();
        Taken?.Invoke(this);
    }
}
