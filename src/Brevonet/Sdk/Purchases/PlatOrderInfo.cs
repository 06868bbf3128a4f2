/*
 * Copies an order's texts out of a payload through From and tests two status texts by exact
 * comparison, so an empty status is neither paid nor unconfirmed.
 */
namespace VyrSDK.Iap;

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
    internal readonly bool IsUnconfirmed => clientStatus == "0"; // the game has not confirmed the delivery yet

    /// <summary>
    /// The arguments are positional: prodId fills productID and productId fills productId, two
    /// members that differ only in case.
    /// </summary>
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
