namespace Ternalis;

/// <summary>What the bridge to the device's services doesn't answer yet.</summary>
internal static class DeviceServices
{
    public static void AskForRating() { }
}
