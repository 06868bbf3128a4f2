using System.Globalization;
using System.Numerics;
using System.Text.RegularExpressions;
using Brevonet;
using Diorama.Drawing;
using Diorama.Scenes;
using Diorama.Ui;
using Ternalis.UI.MineGameMain;

namespace Ternalis;

public static partial class GameHelper
{
    public const int FestivalProp = 2005; // the festival's currency

    public static bool HideVideoBtn => false; // ad breaks don't depend on reward videos; for those see GameModel.HideVideoBtn

    public static bool IsFestival => IsActivityOpen((int)ActivityCategory.Spring);

    /// <summary>Formats a length such as "1h2m", "2h" or "1m" in the player's language. Empty below a minute.</summary>
    public static string ConvertSecondToDateString(int seconds)
    {
        var hours = seconds >= 3600 ? TimeUtil.Length("Time.Hours", seconds / 3600) : "";
        var minutes = seconds % 3600 >= 60 ? TimeUtil.Length("Time.Short", seconds % 3600 / 60) : "";
        // Languages that write "2 h" also need a space between the two parts.
        return hours.Contains(' ') && minutes.Length > 0 ? $"{hours} {minutes}" : hours + minutes;
    }

    public static int GetDateTimeTotalDay() => GameDay.Today; // counted from year 1

    public static bool IsActivityOpen(int activityId) =>
        ActivityConfigManager.Instance.GetActivityConfigByID(activityId) is { OpenStatus: 1 } activity
        && TimeUtil.CheckCurrentTimeInTimeArea(activity.StartTimeStamp, activity.EndTimeStamp).IsInside;

    public static string ConvertGameKeyToCouponGameKey(string key) => FindCoupon(key) is { } coupon ? key + SuffixOf(coupon) : key;

    /// <summary>Also uses up the coupon.</summary>
    public static string ConvertCouponGameKeyToGameKey(string key)
    {
        var (plain, coupon) = SplitCouponKey(key);
        UseUp(coupon);
        return plain;
    }

    internal static void UseUp(PropsConfig? coupon) // only once per order
    {
        if (coupon is not null && !Player.HasOrder(PurchaseModel.DeliveringOrder))
            Player.UseProp(coupon.id, 1);
    }

    public static (string Key, PropsConfig? Coupon) SplitCouponKey(string key)
    {
        foreach (var coupon in PropConfigManager.Instance.GetPropListByType(GoldsType.Coupon))
            if (key.EndsWith(SuffixOf(coupon), StringComparison.Ordinal) && key[..^SuffixOf(coupon).Length] is var plain && coupon.propParams.Contains(plain))
                return (plain, coupon);
        // The coupon may have left the table since the purchase.
        return (IapConfig.Find(key) is null ? CouponSuffix().Replace(key, "") : key, null);
    }

    /// <summary>Needs the labels "LastPrice" (current) and "Price" (old) on the button. The badge "Sale" is optional.</summary>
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

    // Such as "¤  4.99". The two spaces are drawn as wide as one.
    public static string DescribePrice(ShopMessageConfig row, PropsConfig? coupon = null) => $"{row.MonetaryUnit}  {Texts.Price(ReducePrice(row.Money, coupon))}";

    public static string DescribeDiscount(PropsConfig coupon) => $"−{100 - coupon.itemvalue}%"; // such as "−20%"

    public static void ShowExchangeDescribe(ExchangeConfig row, PropsConfig prop)
    {
        var titles = row.Kind == ExchangeProductType.Coupon
            ? prop.propParams.Select(product => ShopConfigManager.Instance.GetShopMessageConfigByProductID(product)?.Title).Where(title => !string.IsNullOrEmpty(title))
            : [];
        var comma = Texts.LangType is ELangType.ZH_CN or ELangType.ZH_TW or ELangType.JA ? "、" : ", ";
        ContentDescribeUI.Open(Texts.Get(row.AwardPropDescribe).Replace("{0}", string.Join(comma, titles.Select(Texts.Get).Distinct())));
    }

    public static Camera? GetMainCamera() => Stage.Tagged(Consts.Tag_MainCamera)?.First<Camera>(); // the board's

    public static Vector2 ScenePosToLocalPos(UiNode node, Vector3 world) =>
        GetMainCamera()?.ToScreen(world) is { } screen ? node.FromScreen(new Vector2(screen.X, screen.Y)) : default;

    private static PropsConfig? FindCoupon(string productId) =>
        IsFestival && Player.GetCouponPropCountByProductKey(productId) is { Count: > 0 } owned ? owned.Coupon : null;

    private static string SuffixOf(PropsConfig coupon) => $"_{coupon.itemvalue}";

    [GeneratedRegex(@"_\d+$")]
    private static partial Regex CouponSuffix();

    public static string ReducePrice(string price, PropsConfig? coupon) =>
        coupon is not null && decimal.TryParse(price, CultureInfo.InvariantCulture, out var number)
            ? (number * coupon.itemvalue / 100).ToString("0.00", CultureInfo.InvariantCulture)
            : price;
}
