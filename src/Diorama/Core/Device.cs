/*
 * Gives the game the language, region, clipboard and browser access of the current session's host;
 * only the system description comes straight from the runtime.
 */
using System.Runtime.InteropServices;

namespace Diorama;

public static class Device
{
    public static string Language => Session.Current.Host.Language; // like "en" or "zh-Hans"
    public static string Region => Session.Current.Host.Region; // like "CN"

    public static string OsText => RuntimeInformation.OSDescription;

    public static string Clipboard { get => Session.Current.Host.Clipboard; set => Session.Current.Host.Clipboard = value; }

    public static bool OpenUrl(string url)
    {
        // Just absolute http and https addresses reach the host. A file path or an address without
        // a scheme is logged and gives false.
        if (!Uri.TryCreate(url, UriKind.Absolute, out var address) || address.Scheme is not ("http" or "https"))
        {
            Log.Warn($"'{url}' is no web address and was not opened.");
            return false;
        }
        return Session.Current.Host.OpenUrl(address);
    }
}
