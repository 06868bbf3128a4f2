using System.Numerics;
using Brevonet;
using Diorama.Ui;

namespace Ternalis.UI.MainMenu;

public abstract class SoldItem : BaseItem
{
    // Distance between two flying things in world units.
    private const float Step = 1.8f;

    public ShopMessageConfig shopconfig { get; private set; } = null!;

    public Action<SoldItem>? onClick { get; set; }

    public bool IsPending { get; set; }

    public UiNode? Counter { get; init; }

    protected abstract Button BuyButton { get; }

    protected static PopGiftModel Offers => Models.Get<PopGiftModel>();

    public override void OnInitialized()
    {
        sceneObject.AddClick(() => onClick?.Invoke(this));
        Listen(ShopMessages.Ended, () => IsPending = false);
        Listen(FestivalMessages.Changed, RefreshLastPrice);
        Listen(FestivalMessages.Exchanged, exchange =>
        {
            if (exchange?.Kind == ExchangeProductType.Coupon)
                RefreshLastPrice();
        });
    }

    public virtual void SetData(ShopMessageConfig row, int type) => shopconfig = row;

    public void RefreshLastPrice() => GameHelper.SetProductLastPrice(shopconfig, BuyButton);

    // Called by the list: endless lives rebuild it, and its new rows would miss the message about their delivery.
    public void OnProductDelivered(string product)
    {
        RefreshLastPrice();
        // Purchases made elsewhere aren't animated here.
        if (!IsPending || product != shopconfig.productID)
            return;
        Offers.ResetGiftConfigByShop(shopconfig.productID);
        Sounds.Play(AudioParams.AUDIO_Open_Pig);
        ShowDelivery();
    }

    protected void Buy(string note = "")
    {
        // Set before the request, because the answer may come immediately.
        IsPending = true;
        Models.Get<PurchaseModel>().RequestBuyProduct(shopconfig.productID, note, true, false);
    }

    protected void Celebrate(int coinIcons)
    {
        IsPending = false;
        var target = Counter?.Middle ?? GameControl.I.CoinPos;
        var props = shopconfig.Props.Where(static prop => Player.propDic.ContainsKey((int)prop.Prop)).ToList();
        // The things rise side by side, so that their numbers are readable, and the coins above them: many things fill the screen's width.
        var start = BuyButton.Middle with { X = sceneObject.Middle.X };
        if (shopconfig.coinCount > 0)
            GameControl.I.SendCoins(coinIcons, PaidCoins, start + Vector3.UnitY * Step, target);
        start.X -= Step * (props.Count + 1) / 2;
        foreach (var prop in props)
        {
            start.X += Step;
            GameControl.I.PlayStarEffect(Player.propDic[(int)prop.Prop], Math.Min(3, prop.Count), null, start, target, prop.Count);
        }
    }

    protected virtual int PaidCoins => shopconfig.coinCount + PurchaseModel.BonusOf(shopconfig);

    protected abstract void ShowDelivery();
}
