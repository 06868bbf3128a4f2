/*
 * Shows one pass for sale as a card that moves between slots of different sizes.
 * InitializeComponent has to run before MoveTo, which scales the price node found there.
 */
using System.Numerics;
using Brevonet;
using Diorama.Motion;
using Diorama.Ui;

namespace Ternalis.UI.MainMenu;

public sealed class PassCard(DYType kind, string title) : BaseItem
{
    private const float GlideTime = 0.2f;

    // Compensates for the size of small cards, so that all prices have the same size.
    private const float PriceOnSmallCard = 1.369863f;

    private UiNode _price = null!;

    public DYType Kind => kind;

    public override void InitializeComponent() => _price = Get("Price");

    public override void OnInitialized()
    {
        Get<Label>("Title").Text = Texts.Get(title);
        // Without a product or a shop row, the days and the price keep the text they had.
        if (!ConfigMgr.Instance.dicIap.TryGetValue((int)kind, out var product) || ShopConfigManager.Instance.GetShopMessageConfigByProductID(product.productID) is not { } row)
            return;
        Get<Label>("Days").Text = $"{product.ActiveDay}";
        Get<Label>("Price").Text = GameHelper.DescribePrice(row);
    }

    public void MoveTo(UiNode slot, bool isChosen, bool glide)
    {
        // Read before the parent changes, because the glide starts from the old place and size.
        var (place, size) = (sceneObject.Position, sceneObject.WorldScale);
        sceneObject.SetParent(slot);
        (sceneObject.Spot, sceneObject.LocalScale) = (default, Vector3.One);
        sceneObject.State("Chosen")!.Page = isChosen ? "yes" : "no";
        _price.LocalScale = new(isChosen ? 1 : PriceOnSmallCard);
        if (!glide)
            return;

        sceneObject.Move(place, GlideTime).From().With(Ease.OutCubic);
        // The scale is relative to the slot: a card of size 1 entering a slot of size 0.73 starts
        // at about 1.37.
        sceneObject.Scale(size / slot.WorldScale, GlideTime).From().With(Ease.OutCubic);
    }
}
