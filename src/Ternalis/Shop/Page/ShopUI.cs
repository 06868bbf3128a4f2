using Brevonet;
using Brevonet.Console;
using Diorama.Ui;
using VyrSDK;

namespace Ternalis.UI.MainMenu;

public sealed class ShopUI : BaseUI
{
    private const float Width = 1000;

    // Space for the tab bar, which covers the end of the list.
    private const float RoomForTabs = 280;

    private ShopRows _rows = null!;

    // No opening animation: the page fills the screen, and scaling it would show its edges.
    public ShopUI() => (UINode, CloseAnim) = (EUINode.UIWindow, EUIAnim.ScaleOut);

    public bool isBuy { get; private set; } // whether anything was bought, here or elsewhere, since the page was opened

    public override void OnInitialized()
    {
        Get("Coins").Add(new CoinCounter { IsOfPage = true });
        Get<Button>("closeShop_Btn").AddClick(static () => HomeMessages.ChoosePage.Send(""));
        Get<Button>("BtnPass").AddClick(static () => VIPUI.Open());
        Get<Button>("HFGM").AddClick(RestorePurchases);
        ShowPass();
        ShowBalance();
        _rows = new ShopRows(this, Get("Content").Add(new Shelves { Width = Width, Columns = 3, Bottom = RoomForTabs, Last = Get("Restore") }), isSmall: false);

        Listen(ShopMessages.Delivered, delivery =>
        {
            isBuy = true;
            ShowBalance();
            _rows.Deliver(delivery);
        });
        Listen(ShopMessages.SubscriptionChanged, ShowPass);
        Listen(PlayerMessages.Replaced, ShowPass);
        Listen(ShopMessages.NoAdsChanged, () => _rows.Rebuild());
        Listen(ShopMessages.Refresh, () => _rows.Rebuild());
        EverySecond(_rows.Refresh); // free coins and videos for coins return at any time of the day
        EverySecond(ShowPass);
        Listen(ShopMessages.ShowNoAds, ScrollToGift);
    }

    // Also called when the player returns to the page.
    public override void Refresh()
    {
        ShowBalance();
        _rows.Refresh();
    }

    public override void Dispose()
    {
        if (IsBound)
            _rows.Clear();
        base.Dispose();
    }

    private void ShowBalance() => Get<Label>("Balance").Text = IapManager.Instance.GetBalanceStatic();

    private void ShowPass()
    {
        var shop = Models.Get<PurchaseModel>();
        sceneObject.State("Pass")!.Page = shop.IsPassRunning ? "running" : "offered";
        Get<Label>("PassLeft").Text = shop.PassLeft;
    }

    // Restores permanent purchases, for example after reinstalling the game.
    private static void RestorePurchases()
    {
        NLogger.Log("恢复购买");
        Models.Get<PurchaseModel>().RequestRestore();
    }

    private void ScrollToGift()
    {
        ShopMessages.NoAdsChanged.Send();
        _rows.ShowNoAds();
    }
}
