/*
 * Keeps the rows of a shop window in step with what is on offer. The window calls Refresh each
 * second, Rebuild when ads or offers change, Deliver after a sale and Clear when it closes.
 * FindOffers filters the table, and Add makes the item that fits each kind. The text in _shown
 * records the offers last shown, so that Refresh rebuilds only after a change and otherwise just
 * updates prices.
 */
using Brevonet;
using Diorama.Ui;

namespace Ternalis.UI.MainMenu;

internal sealed class ShopRows(BaseUI window, Shelves shelves, bool isSmall)
{
    private readonly List<BaseItem> _rows = [];
    private string _shown = "";

    public bool IsShort { get; set; } // only the offers for players who need coins

    private ScrollBox Box => (ScrollBox)shelves.Node;

    public void Refresh()
    {
        if (Describe(FindOffers()) != _shown)
            Rebuild();
        else
            foreach (var row in _rows.OfType<SoldItem>())
                row.RefreshLastPrice();
    }

    public void Rebuild(bool isGrowing = false)
    {
        var former = _rows.Count;
        // Remembered before Clear disposes the rows. A rebuild can come between a purchase and its
        // delivery, and the new row must still know that it was bought here.
        HashSet<string> pending = [.. _rows.OfType<SoldItem>().Where(row => row.IsPending).Select(row => row.shopconfig.productID)];
        Clear();
        var offers = FindOffers();
        _shown = Describe(offers);
        foreach (var offer in offers)
            Add(ShopConfigManager.Instance.UpdateRealTimeShopMessageConfig(offer, true), pending);
        shelves.Arrange();
        // Only rows beyond the former number are animated: growing from 4 to 7, the last three get
        // the places 0, 1 and 2.
        if (isGrowing)
            foreach (var (place, row) in _rows.Skip(former).Index())
                Shelves.LetFollow(row.sceneObject, place);
    }

    public void Deliver(Delivery delivery)
    {
        // Loops over a copy, because a delivery can lead to a rebuild or removal that changes
        // _rows.
        foreach (var row in _rows.OfType<SoldItem>().ToArray())
            row.OnProductDelivered(delivery.Product);
    }

    public void Clear()
    {
        _rows.ForEach(row => row.Dispose());
        _rows.Clear();
    }

    public void ShowNoAds() => Box.Scrolled = default; // they are at the end of the list

    /// <summary>
    /// Includes the language, so that changing it also rebuilds the rows with new texts.
    /// </summary>
    private static string Describe(List<ShopMessageConfig> offers) => $"{Texts.LangType}: {string.Join(' ', offers.Select(row => row.id))}";

    private List<ShopMessageConfig> FindOffers()
    {
        var noAds = NoAdsRules.Now;
        return [.. ConfigMgr.Instance.dicShopMessage.Values.Where(row => (!IsShort || row.Lite == 1) && IsOffered(row, noAds))];
    }

    /// <summary>
    /// Passes false to the Player methods, since this runs each second and should only ask, not
    /// take the gift.
    /// </summary>
    private bool IsOffered(ShopMessageConfig row, in NoAdsRules noAds) => row.Kind switch
    {
        ShopType.DailyBundle => !Player.HasBuyActivityDailyGift && Player.TryBuyEvelyDayGift(row.id, take: false),
        ShopType.FreeCoins => Player.ShowFreeGift(row.id, false),
        ShopType.Bundle or ShopType.Coins => true,
        ShopType.VideoCoins => Player.GetDesignMode() && !Player.HideVideoBtn && Player.GetVideoLimit(VideoLimitType.AddCoin, perDay: true),
        _ => noAds.Offers(row, isSmall),
    };

    private void Add(ShopMessageConfig row, HashSet<string> pending)
    {
        var counter = window.Get("Coins").Named<UiNode>("Icon")!;
        switch (row.Kind)
        {
            case ShopType.VideoCoins:
                var video = Place(new Gift_Coin_Viedo_PanelItem { Taken = Remove });
                video.SetData(row, row.Type);
                break;
            case ShopType.FreeCoins or ShopType.Coins:
                Sell(new Gift_Coin_PanelItem { Counter = counter, Taken = Remove });
                break;
            default:
                Sell(new Gift_Prop_PanelItem { Counter = counter, Taken = Remove });
                break;
        }

        void Sell(SoldItem item)
        {
            // Place comes first, because SetData looks up nodes that exist only once the template
            // has been instantiated.
            Place(item).SetData(row, row.Type);
            item.IsPending = pending.Contains(row.productID);
        }
    }

    private T Place<T>(T item) where T : BaseItem
    {
        // The window's layout has a template for each class of rows.
        item.Instantiate(window.Get(item.GetType().Name), Box.Content);
        _rows.Add(item);
        return item;
    }

    private void Remove(BaseItem item)
    {
        // A row may report itself twice, or after a rebuild has dropped it; the second call then
        // does nothing.
        if (!_rows.Remove(item))
            return;
        // A later refresh notices when this one returns.
        _shown = Describe(FindOffers());
        // The row is disposed after it has shrunk, since the animation still needs its node.
        shelves.Remove(item.sceneObject, item.Dispose);
    }
}
