/*
 * Tells how an order arose; sent as a number, so order matters.
 */
namespace VyrSDK.Iap;

public enum CommdityChannel
{
    Buy,
    FixOrders,
    FailedOrders,
    RestoreOrders,
}
