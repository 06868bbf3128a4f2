using System.Globalization;
using System.Numerics;
using Brevonet;
using Diorama.Drawing;
using Diorama.Scenes;
using Diorama.Ui;
using Ternalis.UI.MineGameMain;
using VyrSDK;

namespace Ternalis;

/// <summary>Small things that several parts of the game need: texts, prices, places on the screen.</summary>
public static class GameHelper
{
    /// <summary>The festival's own currency.</summary>
    public const int FestivalProp = 2005;

    /// <summary>Never: breaks between levels don't depend on whether videos are offered for rewards, as <see cref="GameModel.HideVideoBtn"/> tells.</summary>
    public static bool HideVideoBtn => false;

    public static bool IsVideoReady => AdsManager.Instance.isVideoReady();

    /// <summary>"1h2m", "2h", "1m", with the letters of the player's language; nothing below a minute.</summary>
    public static string ConvertSecondToDateString(int seconds)
    {
        var hours = seconds >= 3600 ? TimeUtil.Length("Time.Hours", seconds / 3600) : "";
        var minutes = seconds % 3600 >= 60 ? TimeUtil.Length("Time.Short", seconds % 3600 / 60) : "";
        // Languages that write "2 h" also need a space between the two.
        return hours.Contains(' ') && minutes.Length > 0 ? $"{hours} {minutes}" : hours + minutes;
    }

    /// <summary>The number of today, counted from year 1.</summary>
    public static int GetDateTimeTotalDay() => GameDay.Today;

    public static bool IsActivityOpen(int activityId) =>
        ActivityConfigManager.Instance.GetActivityConfigByID(activityId) is { OpenStatus: 1 } activity
        && TimeUtil.CheckCurrentTimeInTimeArea(activity.StartTimeStamp, activity.EndTimeStamp).IsInside;

    /// <summary>The key that the store sells at the coupon's price, while the festival lasts and the player has one.</summary>
    public static string ConvertGameKeyToCouponGameKey(string key) => FindCoupon(key) is { } coupon ? key + SuffixOf(coupon) : key;

    /// <summary>The key without the coupon's suffix. A purchase with a coupon uses it up, once however often the order comes.</summary>
    public static string ConvertCouponGameKeyToGameKey(string key)
    {
        var (plain, coupon) = SplitCouponKey(key);
        if (coupon is not null && !Player.HasOrder(PurchaseModel.DeliveringOrder))
            Player.UseProp(coupon.id, 1);
        return plain;
    }

    /// <summary>The key without the coupon's suffix, and the coupon; null when the key has none.</summary>
    public static (string Key, PropsConfig? Coupon) SplitCouponKey(string key)
    {
        foreach (var coupon in PropConfigManager.Instance.GetPropListByType(GoldsType.Coupon))
            if (key.EndsWith(SuffixOf(coupon), StringComparison.Ordinal) && key[..^SuffixOf(coupon).Length] is var plain && coupon.propParams.Contains(plain))
                return (plain, coupon);
        return (key, null);
    }

    /// <summary>
    /// Shows a product's price on a button with the texts "LastPrice" and "Price": the second is the old one, where a coupon lowers it. By how much, a badge "Sale" beside the button tells.
    /// </summary>
    public static void SetProductLastPrice(ShopMessageConfig? row, Node node)
    {
        if (string.IsNullOrEmpty(row?.Money) || node.Find("LastPrice") is not Label price || node.Find("Price") is not Label oldPrice)
            return;

        var coupon = FindCoupon(row.productID);
        price.Text = DescribePrice(row, coupon);
        oldPrice.Text = DescribePrice(row);
        oldPrice.Active = coupon is not null;
        if (node.Parent?.Find("Sale") is not { } badge)
            return;
        badge.Active = coupon is not null;
        if (coupon is not null)
            ((Label)badge.Find("Off")!).Text = $"−{100 - coupon.itemvalue}%";
    }

    /// <summary>Like "¤  4.99". Both blanks together are drawn as wide as one.</summary>
    public static string DescribePrice(ShopMessageConfig row, PropsConfig? coupon = null) => $"{row.MonetaryUnit}  {ReducePrice(row.Money, coupon)}";

    /// <summary>Tells in a window of its own what an exchange gives, and for coupons, for which products.</summary>
    public static void ShowExchangeDescribe(ExchangeConfig row, PropsConfig prop)
    {
        var texts = Texts;
        var titles = row.Kind == ExchangeProductType.Coupon
            ? prop.propParams.Select(product => ShopConfigManager.Instance.GetShopMessageConfigByProductID(product)?.Title).Where(title => !string.IsNullOrEmpty(title))
            : [];
        var comma = texts.LangType is ELangType.ZH_CN or ELangType.ZH_TW or ELangType.JA ? "、" : ", ";
        ContentDescribeUI.Open(texts.Get(row.AwardPropDescribe).Replace("{0}", string.Join(comma, titles.Select(texts.Get).Distinct())));
    }

    public static void SetNodeVisible(Node node, bool visible, bool recursive)
    {
        node.Active = visible;
        if (recursive)
            foreach (var child in node.Children)
                SetNodeVisible(child, visible, true);
    }

    /// <summary>Takes the banner away; true does nothing.</summary>
    public static void SetBannerVisibile(bool visible)
    {
        if (!visible)
            AdsManager.Instance.HideBanner();
    }

    public static void SetCanvasComponentLayer(Node node, int layer) => node.SetLayerDeep(layer);

    /// <summary>Draws a piece of the interface before or behind others of its layer.</summary>
    public static void SetCanvasComponentMaterialsRenderQueue(UiNode node, int queue) => node.Sort = new UiSort(node.Sort?.Layer ?? UiLayer.UIMain, queue);

    /// <inheritdoc cref="SetCanvasComponentMaterialsRenderQueue"/>
    public static void SetToolkitComponentMaterialsRenderQueue(Picture image, int queue) => SetCanvasComponentMaterialsRenderQueue(image, queue);

    /// <summary>The board's.</summary>
    public static Camera? GetMainCamera() => Stage.Tagged(Consts.Tag_MainCamera)?.First<Camera>();

    public static Vector2 ScreenPosToLocalPos(UiNode node, Vector2 screen) => node.FromScreen(screen);

    /// <summary>Where a point of the board appears in a piece of the interface.</summary>
    public static Vector2 ScenePosToLocalPos(UiNode node, Vector3 world) =>
        GetMainCamera()?.ToScreen(world) is { } screen ? node.FromScreen(new Vector2(screen.X, screen.Y)) : default;

    /// <summary>The point of the scene behind a piece of the interface, one unit before the camera.</summary>
    public static Vector3 LocalPosToScenePos(UiNode node) => GetMainCamera()?.ToWorld(new Vector3(node.ToScreen(), 1)) ?? default;

    /// <summary>A bent path: the start, <paramref name="count"/> points between, the end.</summary>
    /// <param name="angle">Radians by which it leaves the straight line.</param>
    public static Vector3[] CalcBezierPath(Vector3 start, Vector3 end, float angle, int count)
    {
        var direction = MathF.Atan2(end.Y - start.Y, end.X - start.X) + angle;
        var distance = Vector3.Distance(start, end);
        var bend = new Vector3(start.X + distance * MathF.Cos(direction), start.Y + distance * MathF.Sin(direction), 0);
        return [start, .. Enumerable.Range(1, count).Select(i => CalculateCubicBezierPoint(i / (count + 1f), start, bend, end)), end];
    }

    /// <param name="t">0 to 1.</param>
    public static Vector3 CalculateCubicBezierPoint(float t, Vector3 start, Vector3 bend, Vector3 end) =>
        (1 - t) * (1 - t) * start + 2 * (1 - t) * t * bend + t * t * end;

    /// <summary>Adds the counts of equal props.</summary>
    public static List<PropBean> ConcatPropBeanList(List<PropBean>? target, IEnumerable<PropBean>? source)
    {
        target ??= [];
        foreach (var prop in source ?? [])
        {
            if (target.Find(other => other.PropID == prop.PropID) is { } same)
                same.PropCount += prop.PropCount;
            else
                target.Add(prop);
        }
        return target;
    }

    private static PropsConfig? FindCoupon(string productId) =>
        IsActivityOpen((int)ActivityCategory.Spring) && Player.GetCouponPropCountByProductKey(productId) is { Count: > 0 } owned ? owned.Coupon : null;

    private static string SuffixOf(PropsConfig coupon) => $"_{coupon.itemvalue}";

    /// <summary>What a coupon leaves of the price.</summary>
    public static string ReducePrice(string price, PropsConfig? coupon) =>
        coupon is not null && decimal.TryParse(price, CultureInfo.InvariantCulture, out var number)
            ? (number * coupon.itemvalue / 100).ToString("0.00", CultureInfo.InvariantCulture)
            : price;
}
