/*
 * Ties one offer to a page of the gift menu. Init stores the terms, lets the subclass choose the
 * face through FaceOf, and hooks the page to deliveries and to the menu's one-second tick. The
 * page must be instantiated before Init, which looks up its nodes. A delivery of the page's
 * product marks it taken and, on the current page, celebrates and then closes the menu.
 */
using Brevonet;
using Diorama.Motion;
using Diorama.Ui;
using Ternalis.UI.MainMenu;

namespace Ternalis.UI.MineGameMain;

/// <summary>A page of the gift menu with one offer.</summary>
public abstract class GiftMenuItem : BaseItem
{
    private readonly GiftMenuUI _menu = Windows.GetUI<GiftMenuUI>()!;
    private OfferFace _face = null!;

    public Action<GiftMenuItem>? onClick { get; set; }

    protected OfferTerms Terms { get; private set; }

    protected bool IsTaken { get; private set; }

    public override void OnInitialized() => sceneObject.AddClick(() => onClick?.Invoke(this));

    public void Init(ShopMessageConfig config, DateTime? endTime, BundleType bundleType)
    {
        // Must be set before FaceOf, because the overrides read Terms.
        Terms = new(config, endTime, bundleType);
        var offer = Get("Offer");
        _face = FaceOf(offer);
        _face.Show();
        offer.Named<Button>("CloseDayBtn")!.AddClick(Leave);
        Listen(ShopMessages.Delivered, OnProductDelivered);
        _menu.secondAction += () =>
        {
            // ShowTimeLeft stands first so that it runs every second on each page, whatever the
            // other conditions say.
            if (!_face.ShowTimeLeft() && !IsTaken && _menu.IsCurrentItem(sceneObject) && GiftMenuUI.Offers.Count == 0)
                _menu.CloseSelf();
        };
    }

    protected abstract OfferFace FaceOf(UiNode offer);

    protected virtual void Leave() => _menu.CloseSelf();

    private void OnProductDelivered(Delivery delivery)
    {
        if (delivery.Product != Terms.Product.productID || IsTaken)
            return;
        IsTaken = true;
        // On a page that isn't current, the purchase is only recorded, without a celebration or
        // closing the menu.
        if (!_menu.IsCurrentItem(sceneObject))
            return;
        Get("Offer").Touchable = false;
        _face.Celebrate(PurchaseModel.BonusOf(Terms.Product));
        new Timeline().CallAt(OfferUI.TimeToEnjoy, _menu.CloseSelf).OwnedBy(sceneObject);
    }

    public sealed class GCTestItem : BaseItem // for testing menus
    {
        public Action<GCTestItem>? onClick { get; set; }

        public override void OnInitialized() => sceneObject.AddClick(() => onClick?.Invoke(this));

        public override void Dispose()
        {
            onClick = null;
            base.Dispose();
        }
    }
}
