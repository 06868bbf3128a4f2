/*
 * Wraps a short list of offers in a popup. Open passes the callback and the missing prop as
 * arguments 0 and 1, which Leave reads when the player closes the shop. Shop messages and a tick
 * each second keep the list current through ShopRows. A delivery also sets _hasBought, which
 * decides in Leave whether a gift offer follows.
 */
using Brevonet;
using Diorama.Ui;
using Ternalis.UI.MineGameMain;
using VyrSDK;

namespace Ternalis.UI.MainMenu;

/// <summary>The shop that opens above a window or a level when the player can't afford something.</summary>
public class Little_ShopUI : HoldingUI
{
    private const float Width = 820;

    private ShopRows _rows = null!;
    private UiNode _more = null!;
    private bool _hasBought;

    public Little_ShopUI() => (UINode, OpenAnim, CloseAnim) = (EUINode.UIPopup, EUIAnim.ScaleIn, EUIAnim.ScaleOut);

    public static Little_ShopUI Open(Action? back, PropType missing = PropType.None) => Show<Little_ShopUI>([back, missing]);

    public override void InitializeComponent() => _more = Get("moreItem");

    public override void OnInitialized()
    {
        AdsManager.Instance.HideBanner();
        Windows.Close<GameSettingUI>();
        Get("Coins").Add(new CoinCounter());
        Get<Button>("closeShop_Btn").AddClick(Leave);
        Get<Button>("moreBtn").AddClick(ShowAllRows);

        _rows = new ShopRows(this, Get("Content").Add(new Shelves { Width = Width, Columns = 2, Last = _more }), isSmall: true) { IsShort = true };
        Listen(ShopMessages.Delivered, delivery =>
        {
            _hasBought = true;
            _rows.Deliver(delivery);
        });
        Listen(ShopMessages.NoAdsChanged, () => _rows.Rebuild());
        Listen(ShopMessages.Refresh, () => _rows.Rebuild());
        EverySecond(Refresh);
    }

    public override void Refresh() => _rows.Refresh();

    public override void Dispose()
    {
        // The rows are created in OnInitialized, so there is nothing to clear in a window that was
        // never bound.
        if (IsBound)
            _rows.Clear();
        base.Dispose();
    }

    private void ShowAllRows()
    {
        // IsShort has to change before Rebuild, which reads it while looking for offers.
        _more.Active = _rows.IsShort = false;
        _rows.Rebuild(isGrowing: true);
    }

    // Call back before closing, so that the level stays paused if another pausing window opens.
    private void Leave()
    {
        if (IsClosing)
            return;
        if (GetArg<Action>(0) is { } back)
        {
            // Restores the former window.
            back();
            // A purchase made while the shop was open suppresses this offer, and so does opening
            // the shop without a callback.
            if (!_hasBought)
                Models.Get<PopGiftModel>().CallEvent(PopMomentType.Prop_Less, (int)GetArg<PropType>(1));
        }
        CloseSelf();
    }
}
