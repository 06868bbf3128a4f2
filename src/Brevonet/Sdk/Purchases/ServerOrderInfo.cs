/*
 * Holds an order's fields, with the game id and market type filled in on construction, and
 * converts price text to whole hundredths.
 */
using System.Globalization;
using Brevonet;

namespace VyrSDK.Iap;

public sealed class ServerOrderInfo
{
    public string orderNo = "";
    public string orderSign = "";
    public string gameId = $"{AppSetting.GameId}";
    public int gameChannel = IapManager.Instance.GetMarketTypeStatic();
    public string platOrderNo = ""; // the store's order number
    public string platCreateTime = "";
    public string productId = "";
    public int productPrice; // in hundredths of the currency
    public int commdityChannel; // a CommdityChannel

    public ServerOrderInfo()
    {
        if (CLog.IsShowLog)
            CLog.Log($"GameId={AppSetting.GameId}gameId={gameId}");
    }

    /// <summary>
    /// Invariant parsing turns "4.99" into 499 and cuts "1.999" to 199; unreadable text, or an
    /// amount of 21474836 or more, gives 0.
    /// </summary>
    internal static int Hundredths(string price) =>
        decimal.TryParse(price, NumberStyles.Float, CultureInfo.InvariantCulture, out var amount) && Math.Abs(amount) < int.MaxValue / 100 ? (int)(amount * 100) : 0;
}
