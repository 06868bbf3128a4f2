/*
 * Shows what an exchange has given the player and offers to use it immediately. OnInitialized
 * takes the exchange passed to Open, finds the awarded prop and fills the window. UseExchanged
 * then leads to the shop for a coupon, or to the window before a level for anything else.
 */
using Brevonet;
using Diorama.Ui;

namespace Ternalis.UI.MainMenu;

public sealed class UsePropUI : BaseUI
{
    private ExchangeConfig _exchange = null!;
    private PropsConfig _award = null!;

    public UsePropUI() => UINode = EUINode.UIPopup;

    public static UsePropUI Open(ExchangeConfig exchange) => Show<UsePropUI>([exchange]);

    public override void OnInitialized()
    {
        _exchange = GetArg<ExchangeConfig>(0)!;
        _award = PropConfigManager.Instance.GetPropConfigByID(_exchange.AwardPropID) ?? throw new InvalidOperationException($"There is no prop {_exchange.AwardPropID} to use.");
        Listen(FestivalMessages.Used, CloseSelf);
        Get<Button>("BtnClose").AddClick(CloseSelf);
        Get<Button>("BtnTips").AddClick(() => GameHelper.ShowExchangeDescribe(_exchange, _award));
        Get<Button>("BtnUse").AddClick(UseExchanged);
        // Only props for the game and coupons can be used from here.
        sceneObject.State("Use")!.Page = _exchange.Kind is ExchangeProductType.Game_Prop or ExchangeProductType.Coupon ? "yes" : "no";
        ShowAward();
    }

    private void ShowAward()
    {
        Get("BtnTips").Active = _exchange.AwardPropDescribe.Length > 0;
        var isCoupon = _award.type == (int)GoldsType.Coupon;
        // The coupon is checked first, so it wins over an award that is measured in time.
        sceneObject.State("Award")!.Page = isCoupon ? "coupon" : _exchange.Award.IsTime ? "lives" : "prop";
        if (isCoupon)
        {
            Get<Label>("CouponDiscount").Text = GameHelper.DescribeDiscount(_award);
            return;
        }
        Get<Picture>("PropIcon").ShowProp(_award.id);
        Get<Label>("PropCount").Text = _exchange.AwardText;
    }

    // Closes this window and the one with the exchange offers.
    private void UseExchanged()
    {
        // Sent first, so that the old windows are told to close before the next one opens.
        FestivalMessages.Used.Send();
        if (_exchange.Kind == ExchangeProductType.Coupon)
            HomeMessages.OpenShop.Send(null);
        else
            GameControl.I.ShowGameReadyUI();
    }
}
