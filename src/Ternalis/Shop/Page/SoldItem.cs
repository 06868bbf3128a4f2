using Brevonet;
using Diorama.Ui;

namespace Ternalis.UI.MainMenu;

/// <summary>Something that a shop sells for money. It celebrates what was bought with its own button, and nothing else.</summary>
public abstract class SoldItem : BaseItem
{
    /// <summary>From one thing that flies to the next, in the world.</summary>
    private const float Step = 1.8f;

    /// <summary>Its row of the table.</summary>
    public ShopMessageConfig shopconfig { get; private set; } = null!;

    /// <summary>A tap on the row itself.</summary>
    public Action<ShopMessageConfig>? onClick { get; set; }

    /// <summary>The player has asked for it, and neither the goods nor a refusal have come.</summary>
    public bool IsPending { get; set; }

    /// <summary>The counter to which its coins fly.</summary>
    public UiNode? Counter { get; init; }

    protected abstract Button BuyButton { get; }

    protected static PopGiftModel Offers => Models.Get<PopGiftModel>();

    public override void OnInitialized()
    {
        sceneObject.AddClick(() => onClick?.Invoke(shopconfig));
        Listen(ShopMessages.Delivered, OnProductDelivered);
        Listen(ShopMessages.Ended, () => IsPending = false);
        Listen(FestivalMessages.Ended, RefreshLastPrice);
        Listen(FestivalMessages.Exchanged, exchange =>
        {
            if (exchange?.Kind == ExchangeProductType.Coupon)
                RefreshLastPrice();
        });
    }

    public virtual void SetData(ShopMessageConfig row, int type) => shopconfig = row;

    public void RefreshLastPrice() => GameHelper.SetProductLastPrice(shopconfig, BuyButton);

    /// <param name="note">Goes with the order.</param>
    protected void Buy(string note = "")
    {
        // Set before the request, since the goods may come at once.
        IsPending = true;
        Models.Get<PurchaseModel>().RequestBuyProduct(shopconfig.productID, note, true, false);
    }

    protected void Celebrate(int coinIcons)
    {
        IsPending = false;
        var target = Counter?.Middle ?? GameControl.I.CoinPos;
        var props = shopconfig.Props.Where(static prop => Player.propDic.ContainsKey((int)prop.Prop)).ToList();
        // The things rise side by side, so that their numbers can be read.
        var start = BuyButton.Middle with { X = sceneObject.Middle.X - Step * props.Count / 2 };
        if (shopconfig.coinCount > 0)
            GameControl.I.SendCoins(coinIcons, PaidCoins, start, target);
        foreach (var prop in props)
        {
            start.X += Step;
            GameControl.I.PlayStarEffect(Player.propDic[(int)prop.Prop], Math.Min(3, prop.Count), null, start, target, prop.Count);
        }
    }

    /// <summary>With what the pass adds to bought ones.</summary>
    protected virtual int PaidCoins => shopconfig.coinCount + PurchaseModel.BonusOf(shopconfig);

    /// <summary>The goods are there; the row shows it.</summary>
    protected abstract void ShowDelivery();

    private void OnProductDelivered(Delivery delivery)
    {
        RefreshLastPrice();
        if (!IsPending || delivery.Product != shopconfig.productID)
            return;
        Offers.ResetGiftConfigByShop(shopconfig.productID);
        UIAudioManager.Instance.Play(AudioCompositeType.Parallel, AudioParams.AUDIO_Open_Pig);
        ShowDelivery();
    }
}
