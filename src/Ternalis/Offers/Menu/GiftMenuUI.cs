/*
 * Shows the running gift offers as pages of a flip panel. On opening, it builds a page for each
 * bundle in Offers, hands their nodes to the panel, and drives all pages from one timer through
 * secondAction. Offers is worked out anew on each read, so it can become empty while the menu is
 * open, which pages check before they close it.
 */
using Brevonet;
using Diorama.Ui;
using Ternalis.UI.MineGameMain;

namespace Ternalis.UI.MainMenu;

public sealed class GiftMenuUI : BaseUI
{
    private readonly List<GiftMenuItem> _pages = [];
    private FlipPanel _panel = null!;

    public GiftMenuUI() => (UINode, OwesCloseAction) = (EUINode.UIPopup, true);

    public Action? secondAction { get; set; } // called every second; pages add their own updates

    public static IReadOnlyList<BundleType> Offers => [.. Model.GetGiftMenuRequestList().Where(HasPage)];

    private static PopGiftModel Model => Models.Get<PopGiftModel>();

    public override void InitializeComponent() => _panel = Get<FlipPanel>("TopPanel");

    public override void OnInitialized()
    {
        Get("Coins").Add(new CoinCounter());
        Get<Button>("CloseBtn").AddClick(CloseSelf);
        // An offer whose product isn't in the shop has null terms and gets no page.
        foreach (var offer in Offers)
            if (Model.GetGiftConfig(offer) is { } terms)
                AddPage(terms, Model.GetPopGiftItem(offer)!.bundleMainType == BundleMainType.DayGiftType ? new DayGiftItem() : new PropGiftItem());
        // Needs the loop above to be done, since AddPage creates the nodes.
        var pages = _pages.ConvertAll(static page => page.sceneObject);
        _panel.OnInit(pages);
        Get("TopPanel").Add(new PageShades(this, pages, Get<Picture>("Sides")));
        Get("Pages").Active = _pages.Count > 1;
        EverySecond(() => secondAction?.Invoke());
    }

    public override void Dispose()
    {
        _pages.ForEach(static page => page.Dispose());
        base.Dispose();
    }

    /// <summary>
    /// An index outside the list gives null, which matches no existing page.
    /// </summary>
    public bool IsCurrentItem(UiNode page) => _pages.ElementAtOrDefault(_panel.currentIndex)?.sceneObject == page;

    // Of the daily offers, only the bundle has a page.
    private static bool HasPage(BundleType offer) =>
        Model.GetPopGiftItem(offer) is { } item && (item.bundleMainType == BundleMainType.PropType || item.productID == IapConst.DailyBundle);

    private void AddPage(OfferTerms terms, GiftMenuItem page)
    {
        // The node is looked up by class name, so a page class and its node must be renamed
        // together.
        page.Instantiate(Get(page.GetType().Name), Get("Panel"));
        _pages.Add(page);
        page.Init(terms.Product, terms.End, terms.Bundle);
    }
}
