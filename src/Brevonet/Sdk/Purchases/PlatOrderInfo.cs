namespace VyrSDK.Iap;

/// <summary>An order returned by the store.</summary>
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

    /// <summary>True if the game has not confirmed the delivery yet.</summary>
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
