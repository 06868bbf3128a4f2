namespace VyrSDK.Iap;

/// <summary>On which way a product reaches the game.</summary>
public enum CommdityChannel
{
    Buy,
    FixOrders,
    FailedOrders,
    RestoreOrders,
}
