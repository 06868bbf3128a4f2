namespace VyrSDK.Iap;

/// <summary>How a product is delivered to the game.</summary>
public enum CommdityChannel
{
    Buy,
    FixOrders,
    FailedOrders,
    RestoreOrders,
}
