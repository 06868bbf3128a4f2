namespace Ternalis;

/// <summary>What the game asks of the device's services. One place, which answers for them until the bridge to them stands.</summary>
internal static class DeviceServices
{
    /// <summary>Videos may be offered for rewards.</summary>
    public static bool OffersVideos => true;

    /// <summary>The whole game is open.</summary>
    public static bool IsDesignMode => true;

    public static bool IsVideoReady => false;

    public static bool AreAdsRemoved => false;

    /// <summary>The game was first installed in its present version.</summary>
    public static bool IsInstallVersion => true;

    public static ABChannelType AppChannel => ABChannelType.NOAB;

    /// <summary>Empty when there is none of that name.</summary>
    public static string GetOnlineParameter(string name) => "";

    /// <summary>The price and its currency; null while the store hasn't told them.</summary>
    public static (string Money, string Unit)? GetStorePrice(string productId) => null;

    public static void RestoreAds() { }

    public static void AskForRating() { }

    /// <summary>Sends an event with its properties; those without a value are left out.</summary>
    public static void Report(string kind, params ReadOnlySpan<(string Name, object? Value)> properties) { }
}
