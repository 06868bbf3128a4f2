/*
 * Binds one offer's terms to a layout: title, price, buy button, countdown and goods. Show runs
 * first and calls the derived ShowGoods, which reports each visible thing through Note. The owner
 * then calls ShowTimeLeft repeatedly, and Celebrate once the goods have been given, which animates
 * what was noted.
 */
using Brevonet;
using Diorama.Ui;

namespace Ternalis.UI;

/// <summary>Shows an offer in a window or on a page of the gift menu.</summary>
public abstract class OfferFace(UiNode face, OfferTerms terms)
{
    /// <summary>
    /// Runs parallel to _places: the thing at an index is shown at the place with the same index.
    /// Only Note adds to them.
    /// </summary>
    private readonly List<Reward> _things = [];
    private readonly List<Diorama.Scenes.Node> _places = [];

    public int FlyingCoins { get; init; } = 2;

    public string Prefix { get; init; } = "x"; // of amounts, such as "x3h"

    protected UiNode Face => face;

    protected OfferTerms Terms => terms;

    protected ShopMessageConfig Product => terms.Product;

    protected virtual string Title => Product.Title; // a text key

    /// <summary>
    /// Call it once per face: the noted goods are never cleared, so a second call would make
    /// Celebrate show them twice.
    /// </summary>
    public void Show()
    {
        Find<Label>("Title").Text = Texts.Get(Title);
        GameHelper.SetProductLastPrice(Product, Find<Button>("Buy_Btn"));
        Find<Button>("Buy_Btn").AddClick(Buy);
        Find<UiNode>("clock_icon").Active = terms.End is not null && Player.GetDesignMode();
        ShowTimeLeft();
        ShowGoods();
    }

    /// <summary>
    /// Returns false once the offer has ended, which tells the owner to close. An offer without an
    /// end returns true and leaves its label and button alone.
    /// </summary>
    public bool ShowTimeLeft()
    {
        if (terms.End is not { } end)
            return true;
        var left = end > TimeUtil.DeviceNow ? end - TimeUtil.DeviceNow : TimeSpan.Zero;
        // Total hours keep days from being lost: 1 day and 2 hours reads "26:00:00".
        Find<Label>("Time_text").Text = $"{(int)left.TotalHours:00}:{left.Minutes:00}:{left.Seconds:00}";
        Find<Button>("Buy_Btn").Interactable = left > TimeSpan.Zero;
        return left > TimeSpan.Zero;
    }

    // Only an animation: the things have already been given.
    public void Celebrate(int bonus) =>
        Activities.RewardAni([.. _things.Select(thing => thing.Prop == PropType.Coin ? thing with { Count = thing.Count + bonus } : thing)], _places, FlyingCoins);

    protected abstract void ShowGoods();

    protected T Find<T>(string name) where T : UiNode => face.Named<T>(name)!;

    protected string Amount(Reward thing) => Prefix + GiftText.Of(thing);

    /// <summary>
    /// A thing that is nothing hides its line and isn't noted, so it takes no part in the
    /// animation.
    /// </summary>
    protected void ShowLine(string line, string number, Reward thing)
    {
        Find<UiNode>(line).Active = !thing.IsNothing;
        Find<Label>(number).Text = Amount(thing);
        if (!thing.IsNothing)
            Note(thing, Find<UiNode>(line));
    }

    protected void Note(Reward thing, UiNode place)
    {
        _things.Add(thing);
        _places.Add(place);
    }

    private void Buy()
    {
        if (Player.GetEveryDayGifts().Count == 0)
            Player.initShopConfig();
        Models.Get<PurchaseModel>().RequestBuyProduct(Product.productID, $"{Product.id}", true, false);
    }
}
