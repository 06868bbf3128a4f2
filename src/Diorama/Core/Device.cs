using System.Runtime.InteropServices;

namespace Diorama;

public static class Device
{
    /// <summary>The player's language, like "en" or "zh-Hans".</summary>
    public static string Language => Session.Current.Host.Language;

    /// <summary>The player's country in two letters, like "CN".</summary>
    public static string Region => Session.Current.Host.Region;

    public static string OsText => RuntimeInformation.OSDescription;

    public static string Clipboard { get => Session.Current.Host.Clipboard; set => Session.Current.Host.Clipboard = value; }

    /// <summary>Opens the player's browser. Only http and https are let through.</summary>
    public static bool OpenUrl(string url)
    {
        if (!Uri.TryCreate(url, UriKind.Absolute, out var address) || address.Scheme is not ("http" or "https"))
        {
            Log.Warn($"'{url}' is no web address and was not opened.");
            return false;
        }
        return Session.Current.Host.OpenUrl(address);
    }
}
