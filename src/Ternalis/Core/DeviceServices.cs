using VyrSDK;

namespace Ternalis;

/// <summary>What the bridge to the device's services doesn't answer yet.</summary>
internal static class DeviceServices
{
    /// <summary>Videos may be offered for rewards.</summary>
    public static bool OffersVideos => true;

    /// <summary>The whole game is open.</summary>
    public static bool IsDesignMode => SDKExtension.IsOpen(SDKOpenFunction.DesignMode);

    /// <summary>The price and its currency; null while the store hasn't told them.</summary>
    public static (string Money, string Unit)? GetStorePrice(string productId) => null;

    public static void AskForRating() { }
}
