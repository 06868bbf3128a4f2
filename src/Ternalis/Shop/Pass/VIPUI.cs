/*
 * Offers the three passes in a popup: the chosen card stands in the middle, and the buy button
 * requests its product. The click gets no result back. Deliveries and pass changes arrive as
 * messages, which make the window read the player and the purchase model again. The time left is
 * also refreshed by a timer, so that a pass ending while the window is open brings back the offer.
 */
using Brevonet;
using Brevonet.Console;
using Diorama.Ui;
using VyrSDK;

namespace Ternalis.UI.MainMenu;

public sealed class VIPUI : BaseUI
{
    private readonly PassCard _week = new(DYType.Week_DY, "Week");
    private readonly PassCard _month = new(DYType.Moon_DY, "Month");
    private readonly PassCard _year = new(DYType.Year_DY, "Year");
    private PassCard _selected;

    public VIPUI()
    {
        (UINode, OpenAnim, CloseAnim) = (EUINode.UIPopup, EUIAnim.ScaleIn, EUIAnim.ScaleOut);
        // Set here because a field initializer can't refer to another instance field.
        _selected = _month;
    }

    private static PurchaseModel Shop => Models.Get<PurchaseModel>();

    public static VIPUI Open() => Show<VIPUI>([]);

    public override void OnInitialized()
    {
        Get("Coins").Add(new CoinCounter());
        Listen(ShopMessages.Delivered, _ => OnProductDelivered());
        Listen(ShopMessages.SubscriptionChanged, ResetVipPanel);
        Get<Button>("CloseDayBtn").AddClick(CloseSelf);
        Get<Button>("BuyBtn").AddClick(OnBuyClick);
        Get<Button>("HFGM").AddClick(OnRestoreClick);
        SDKExtension.BindFunctionBtn(SDKOpenFunction.ShowPolicy, Get<Button>("Privacy_Btn"));
        SDKExtension.BindFunctionBtn(SDKOpenFunction.ShowUserProtocol, Get<Button>("Agreement_Btn"));

        foreach (var (card, name) in ((PassCard, string)[])[(_week, "Week_Point"), (_month, "Moon_Point"), (_year, "Year_Point")])
        {
            // The card needs its scene object before LayOut can move it.
            card.InstantiateNoNewItem(Get(name));
            card.Get<Button>("Btn").AddClick(() => Select(card));
        }
        LayOut(glide: false);
        ResetVipPanel();
        EverySecond(ShowPass);
        // Sent last, when the window already listens, so that a change found by this check reaches
        // ResetVipPanel.
        ShopMessages.CheckSubscription.Send();
    }

    private void Select(PassCard card)
    {
        _selected = card;
        NLogger.Log($"当前选择了{card.Kind}");
        LayOut(glide: true);
    }

    // Puts the chosen card in the middle and the previous one to its left.
    private void LayOut(bool glide)
    {
        // The cards form a ring of week, month and year, turned until the chosen one is second.
        // Choosing the year gives month, year, week.
        PassCard[] around = _selected == _week ? [_year, _week, _month] : _selected == _month ? [_week, _month, _year] : [_month, _year, _week];
        foreach (var (card, slot) in around.Zip((string[])["Point_L", "Point_M", "Point_R"]))
            card.MoveTo(Get(slot), card == _selected, glide);
    }

    private void OnBuyClick()
    {
        if (ConfigMgr.Instance.dicIap.TryGetValue((int)_selected.Kind, out var product) && MayBuy(product))
            Shop.RequestBuyProduct(product.productID, "", true, false);
    }

    // Only one pass can be active.
    private static bool MayBuy(IapConfig product)
    {
        // The held type alone doesn't block a purchase, because it can lag behind the end time. If
        // a week pass has just ended, this may still be 1014, but IsPassRunning is false and
        // another pass can be bought.
        var held = (int)Player.TryBuyDY().DY_type;
        if (held == (int)DYType.None)
        {
            NLogger.Log($"{product.id}过期了还是没买过，现在不是会员");
            return true;
        }
        NLogger.Log($"{product.id}我要购买");
        NLogger.Log($"{held}我之前购买过的");
        if (Shop.IsPassRunning)
            return false;
        NLogger.Log($"{held}已经过期了可以购买别的");
        return true;
    }

    private void OnRestoreClick()
    {
        NLogger.Log("[VIPUI 108] onHFGM ");
        Shop.RequestRestore();
    }

    /// <summary>
    /// Runs for a delivery of any product. It needn't look at which, because the panel is redrawn
    /// from the model's current state.
    /// </summary>
    private void OnProductDelivered()
    {
        NLogger.Log("发送道具+productID96+++++++++++++");
        ResetVipPanel();
    }

    private void ResetVipPanel()
    {
        NLogger.Log("ResetVipPanel++++++++++++++++");
        if (Player.TryBuyDY().DY_type != DYType.None)
            Windows.CloseForName("DayGiftUI");
        ShowPass();
    }

    private void ShowPass()
    {
        // Both values come from the same end time: when no pass is running, PassLeft is empty and
        // clears the label.
        sceneObject.State("Pass")!.Page = Shop.IsPassRunning ? "running" : "offered";
        Get<Label>("TimeLeft").Text = Shop.PassLeft;
    }
}
