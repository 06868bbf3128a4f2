using System.Globalization;
using Brevonet;

namespace VyrSDK.Iap;

/// <summary>An order in the format for checks by the game's own server.</summary>
public sealed class ServerOrderInfo
{
    public string orderNo = "";
    public string orderSign = "";
    public string gameId = $"{AppSetting.GameId}";
    public int gameChannel = IapManager.Instance.GetMarketTypeStatic();

    /// <summary>The store's order number.</summary>
    public string platOrderNo = "";
    public string platCreateTime = "";
    public string productId = "";

    /// <summary>In hundredths of the currency.</summary>
    public int productPrice;

    /// <inheritdoc cref="CommdityChannel"/>
    public int commdityChannel;

    public ServerOrderInfo()
    {
        if (CLog.IsShowLog)
            CLog.Log($"GameId={AppSetting.GameId}gameId={gameId}");
    }

    internal static int Hundredths(string price) =>
        decimal.TryParse(price, NumberStyles.Float, CultureInfo.InvariantCulture, out var amount) && Math.Abs(amount) < int.MaxValue / 100 ? (int)(amount * 100) : 0;
}
