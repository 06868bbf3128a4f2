namespace Ternalis;

/// <summary>What the bridge to the device's services doesn't answer yet.</summary>
internal static class DeviceServices
{
    /// <summary>The price and its currency; null while the store hasn't told them.</summary>
    public static (string Money, string Unit)? GetStorePrice(string productId) => null;

    public static void AskForRating() { }
}
