using System.Runtime.InteropServices;

namespace Diorama;

public static class Device
{
    /// <summary>The system language, like "en" or "zh-Hans".</summary>
    public static string Language => Session.Current.Host.Language;

    /// <summary>The country code of the system, like "CN".</summary>
    public static string Region => Session.Current.Host.Region;

    public static string OsText => RuntimeInformation.OSDescription;

    public static string Clipboard { get => Session.Current.Host.Clipboard; set => Session.Current.Host.Clipboard = value; }

    /// <summary>Opens the browser. Accepts only http and https.</summary>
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
