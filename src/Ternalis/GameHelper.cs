using System.Globalization;
using System.Numerics;
using Brevonet;
using Diorama.Drawing;
using Diorama.Scenes;
using Diorama.Ui;
using Ternalis.UI.MineGameMain;
using VyrSDK;

namespace Ternalis;

public static class GameHelper
{
    /// <summary>Id of the festival's currency.</summary>
    public const int FestivalProp = 2005;

    /// <summary>Always false, because ad breaks don't depend on reward videos. See <see cref="GameModel.HideVideoBtn"/> for those.</summary>
    public static bool HideVideoBtn => false;

    public static bool IsVideoReady => AdsManager.Instance.isVideoReady();

    /// <summary>Whether this month's festival is on. Players below its level don't see it.</summary>
    public static bool IsFestival => IsActivityOpen((int)ActivityCategory.Spring);

    /// <summary>Formats a length such as "1h2m", "2h" or "1m" in the player's language. Empty below a minute.</summary>
    public static string ConvertSecondToDateString(int seconds)
    {
        var hours = seconds >= 3600 ? TimeUtil.Length("Time.Hours", seconds / 3600) : "";
        var minutes = seconds % 3600 >= 60 ? TimeUtil.Length("Time.Short", seconds % 3600 / 60) : "";
        // Languages that write "2 h" also need a space between the two parts.
        return hours.Contains(' ') && minutes.Length > 0 ? $"{hours} {minutes}" : hours + minutes;
    }

    /// <summary>Today's number, counted from year 1.</summary>
    public static int GetDateTimeTotalDay() => GameDay.Today;

    public static bool IsActivityOpen(int activityId) =>
        ActivityConfigManager.Instance.GetActivityConfigByID(activityId) is { OpenStatus: 1 } activity
        && TimeUtil.CheckCurrentTimeInTimeArea(activity.StartTimeStamp, activity.EndTimeStamp).IsInside;

    /// <summary>Returns the product key with the coupon's price if the festival is on and the player has a coupon.</summary>
    public static string ConvertGameKeyToCouponGameKey(string key) => FindCoupon(key) is { } coupon ? key + SuffixOf(coupon) : key;

    /// <summary>Removes the coupon's suffix from a product key. This uses up the coupon, but only once per order.</summary>
    public static string ConvertCouponGameKeyToGameKey(string key)
    {
        var (plain, coupon) = SplitCouponKey(key);
        if (coupon is not null && !Player.HasOrder(PurchaseModel.DeliveringOrder))
            Player.UseProp(coupon.id, 1);
        return plain;
    }

    /// <summary>Splits a product key into the plain key and the coupon; null without a coupon.</summary>
    public static (string Key, PropsConfig? Coupon) SplitCouponKey(string key)
    {
        foreach (var coupon in PropConfigManager.Instance.GetPropListByType(GoldsType.Coupon))
            if (key.EndsWith(SuffixOf(coupon), StringComparison.Ordinal) && key[..^SuffixOf(coupon).Length] is var plain && coupon.propParams.Contains(plain))
                return (plain, coupon);
        return (key, null);
    }

    /// <summary>
    /// Shows a product's price on a button with the labels "LastPrice" (current) and "Price" (old). With a coupon, the badge "Sale" shows the
    /// discount.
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
            ((Label)badge.Find("Off")!).Text = DescribeDiscount(coupon);
    }

    /// <summary>Returns a price such as "¤  4.99". The two spaces are drawn as wide as one.</summary>
    public static string DescribePrice(ShopMessageConfig row, PropsConfig? coupon = null) => $"{row.MonetaryUnit}  {Texts.Price(ReducePrice(row.Money, coupon))}";

    /// <summary>Returns a coupon's discount, such as "−20%".</summary>
    public static string DescribeDiscount(PropsConfig coupon) => $"−{100 - coupon.itemvalue}%";

    /// <summary>Opens a window that explains an exchanged prop. For coupons, it lists their products.</summary>
    public static void ShowExchangeDescribe(ExchangeConfig row, PropsConfig prop)
    {
        var titles = row.Kind == ExchangeProductType.Coupon
            ? prop.propParams.Select(product => ShopConfigManager.Instance.GetShopMessageConfigByProductID(product)?.Title).Where(title => !string.IsNullOrEmpty(title))
            : [];
        var comma = Texts.LangType is ELangType.ZH_CN or ELangType.ZH_TW or ELangType.JA ? "、" : ", ";
        ContentDescribeUI.Open(Texts.Get(row.AwardPropDescribe).Replace("{0}", string.Join(comma, titles.Select(Texts.Get).Distinct())));
    }

    public static void SetNodeVisible(Node node, bool visible, bool recursive)
    {
        node.Active = visible;
        if (recursive)
            foreach (var child in node.Children)
                SetNodeVisible(child, visible, true);
    }

    /// <summary>False hides the banner; true does nothing.</summary>
    public static void SetBannerVisibile(bool visible)
    {
        if (!visible)
            AdsManager.Instance.HideBanner();
    }

    public static void SetCanvasComponentLayer(Node node, int layer) => node.SetLayerDeep(layer);

    /// <summary>Sets the drawing order of a UI element within its layer.</summary>
    public static void SetCanvasComponentMaterialsRenderQueue(UiNode node, int queue) => node.Sort = new UiSort(node.Sort?.Layer ?? UiLayer.UIMain, queue);

    /// <inheritdoc cref="SetCanvasComponentMaterialsRenderQueue"/>
    public static void SetToolkitComponentMaterialsRenderQueue(Picture image, int queue) => SetCanvasComponentMaterialsRenderQueue(image, queue);

    /// <summary>The board's camera.</summary>
    public static Camera? GetMainCamera() => Stage.Tagged(Consts.Tag_MainCamera)?.First<Camera>();

    public static Vector2 ScreenPosToLocalPos(UiNode node, Vector2 screen) => node.FromScreen(screen);

    /// <summary>Converts a point on the board to a position in a UI element.</summary>
    public static Vector2 ScenePosToLocalPos(UiNode node, Vector3 world) =>
        GetMainCamera()?.ToScreen(world) is { } screen ? node.FromScreen(new Vector2(screen.X, screen.Y)) : default;

    /// <summary>Converts a UI element's position to a point in the scene, one unit in front of the camera.</summary>
    public static Vector3 LocalPosToScenePos(UiNode node) => GetMainCamera()?.ToWorld(new Vector3(node.ToScreen(), 1)) ?? default;

    /// <summary>Calculates a curve with <paramref name="count"/> points between start and end.</summary>
    /// <param name="angle">Deviation from the straight line at the start, in radians.</param>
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

    /// <summary>Adds up the counts of equal props.</summary>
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
        IsFestival && Player.GetCouponPropCountByProductKey(productId) is { Count: > 0 } owned ? owned.Coupon : null;

    private static string SuffixOf(PropsConfig coupon) => $"_{coupon.itemvalue}";

    public static string ReducePrice(string price, PropsConfig? coupon) =>
        coupon is not null && decimal.TryParse(price, CultureInfo.InvariantCulture, out var number)
            ? (number * coupon.itemvalue / 100).ToString("0.00", CultureInfo.InvariantCulture)
            : price;
}
