using Brevonet;
using Diorama.Ui;

namespace Ternalis.UI;

/// <summary>
/// Shows an offer in "ui/parts/offer", "ui/parts/package" or the window without ads, for a window or for a page of the gift menu: all that it holds and
/// nothing else, the price, and the time left. What was bought flies out of it.
/// </summary>
public sealed class OfferFace(UiNode face, OfferTerms terms)
{
    /// <summary>More things than these stand in two lines.</summary>
    private const int LongestLine = 5;

    private readonly List<Reward> _things = [];
    private readonly List<Diorama.Scenes.Node> _places = [];

    private ShopMessageConfig Product => terms.Product;

    private bool IsNoAds => terms.Bundle is >= BundleType.AD_Full and <= BundleType.AD_TemporaryDiscount;

    /// <summary>Decides about the title: an offer with a single helper is named after that.</summary>
    private BundleType Kind => Product.GetProp is [var prop] && OfferMoments.BundleOf((PropType)prop.datas[0]) is { } bundle ? bundle : terms.Bundle;

    /// <summary>The picture of an offer without a helper.</summary>
    private PropType Main => terms.Bundle is BundleType.HP or BundleType.VideoProp_Hp ? PropType.HP : PropType.Coin;

    public void Show()
    {
        Find<Label>("Title").Text = Texts.Get(IsNoAds ? "No Ads Bundle" : Player.PropTittleDic.GetValueOrDefault((int)Kind, Product.Title));
        GameHelper.SetProductLastPrice(Product, Find<Button>("Buy_Btn"));
        Find<Button>("Buy_Btn").AddClick(Buy);
        Find<UiNode>("clock_icon").Active = terms.End is not null && Player.GetDesignMode();
        ShowTimeLeft();
        if (IsNoAds)
            ShowNoAds();
        else if (face.Names.ContainsKey("Content"))
            ShowPackage();
        else
            ShowBundle();
    }

    /// <returns>False when the time is over.</returns>
    public bool ShowTimeLeft()
    {
        if (terms.End is not { } end)
            return true;
        var left = end > TimeUtil.DeviceNow ? end - TimeUtil.DeviceNow : TimeSpan.Zero;
        Find<Label>("Time_text").Text = $"{(int)left.TotalHours:00}:{left.Minutes:00}:{left.Seconds:00}";
        return left > TimeSpan.Zero;
    }

    /// <summary>The goods are the player's already.</summary>
    /// <param name="bonus">Coins beyond those of the offer.</param>
    public void Celebrate(int bonus) =>
        Models.Get<ActivityModel>().RewardAni([.. _things.Select(thing => thing.Prop == PropType.Coin ? thing with { Count = thing.Count + bonus } : thing)], _places);

    private void Buy()
    {
        if (Player.GetEveryDayGifts().Count == 0)
            Player.initShopConfig();
        Models.Get<PurchaseModel>().RequestBuyProduct(Product.productID, $"{Product.id}", true, false);
    }

    private T Find<T>(string name) where T : UiNode => face.Named<T>(name)!;

    private void ShowNoAds()
    {
        face.State("Kind")!.Page = terms.Bundle is BundleType.AD_TemporaryFull or BundleType.AD_TemporaryDiscount ? "day" : "good";
        ShowLine("CoinLine", "Cion_num", (int)PropType.Coin, Product.NoAdsCoins);
    }

    private void ShowBundle()
    {
        var prop = Product.GetProp.Find(thing => thing.datas[1] > 0);
        var picture = prop?.datas[0] ?? (int)Main;
        Find<Picture>("icon").SetSprite($"bundleicon_{picture}", "popbundle");
        Find<Picture>("BearPropIcon").SetSprite($"hand_{picture}", "popbundle");
        if (prop is not null)
            Find<Picture>("Prop_Icon").SetSprite($"prop_{picture}", "prop");
        ShowLine("PropLine", "Prop_num", picture, prop?.datas[1] ?? 0);
        ShowLine("CoinLine", "Cion_num", (int)PropType.Coin, Product.coinCount);
        ShowLine("HP_icon", "HP_num", (int)PropType.HP, Product.TL);
    }

    private void ShowLine(string line, string number, int id, int count)
    {
        Find<UiNode>(line).Active = count > 0;
        Find<Label>(number).Text = Amount(id, count);
        Note(id, count, Find<UiNode>(line));
    }

    private void ShowPackage()
    {
        ProductPicture.Show(Find<Picture>("icon"), Product);
        List<(int Id, int Count)> things = [((int)PropType.Coin, Product.coinCount), ((int)PropType.HP, Product.TL), .. Product.GetProp.Select(prop => (prop.datas[0], prop.datas[1]))];
        things.RemoveAll(thing => thing.Count == 0);
        var isLong = things.Count > LongestLine;
        face.State("Lines")!.Page = isLong ? "two" : "one";
        var firstLine = isLong ? (things.Count + 1) / 2 : things.Count;
        for (var i = 0; i < things.Count; i++)
        {
            var (id, count) = things[i];
            var thing = (UiNode)Find<UiNode>("Thing").Duplicate(Find<UiNode>(i < firstLine ? "Content" : "More"));
            thing.Active = true;
            thing.Name = $"Prop_{id}";
            thing.Named<Picture>("Icon")!.SetSprite(id == (int)PropType.HP ? "heart_infinite" : $"prop_{id}", id == (int)PropType.HP ? "common" : "prop");
            thing.Named<Label>("Count")!.Text = Amount(id, count);
            Note(id, count, thing);
        }
    }

    private void Note(int id, int count, UiNode place)
    {
        if (count == 0)
            return;
        _things.Add(id == (int)PropType.HP ? new Reward(PropType.HP, 0, TimeSpan.FromHours(count)) : new Reward((PropType)id, count));
        _places.Add(place);
    }

    /// <summary>Lives are hours.</summary>
    private static string Amount(int id, int count) => id == (int)PropType.HP ? GiftText.Hours(count) : GiftText.Times(count);
}
