namespace VyrSDK.Iap;

/// <summary>An order that the store hands back.</summary>
public record struct PlatOrderInfo(
    string orderId,
    string productID,
    string orderStats,
    string clientStatus,
    string msg,
    string orderSign,
    string platOrderNo,
    string productId,
    string productPrice,
    string platCreateTime)
{
    internal readonly bool IsPaid => orderStats == "1";

    /// <summary>The game hasn't told yet that it has delivered the goods.</summary>
    internal readonly bool IsUnconfirmed => clientStatus == "0";

    internal static PlatOrderInfo From(Payload order) => new(
        order["orderNo"],
        order["prodId"],
        order["platStatus"],
        order["clientStatus"],
        "",
        order["orderSign"],
        order["platOrderNo"],
        order["productId"],
        order["productPrice"],
        order["platCreateTime"]);
}
