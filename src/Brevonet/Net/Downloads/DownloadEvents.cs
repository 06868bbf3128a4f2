/*
 * Carries the news of a download to its listeners: start, progress, success or failure. Each
 * Create makes a new object and has Fill set the values that all four kinds share, since their
 * setters are private to the base class. A listener that needs a value later has to copy it before
 * Clear runs.
 */
namespace Brevonet;

/// <summary>Base of download events. The arguments are cleared after the listeners have run.</summary>
public abstract class DownloadBaseEventArgs : BrevonetEventArgs
{
    public int SerialId { get; private set; }
    public string DownloadPath { get; private set; } = "";
    public string DownloadUri { get; private set; } = "";
    public int CurrentLength { get; private set; } // bytes received so far
    public object? UserData { get; private set; }

    /// <summary>
    /// Strings become empty instead of null, as their types demand, and the reference to the user's
    /// object is let go.
    /// </summary>
    public override void Clear() => (SerialId, DownloadPath, DownloadUri, CurrentLength, UserData) = (0, "", "", 0, null);

    /// <summary>
    /// Generic, so that each Create gets its own type back without a cast.
    /// </summary>
    private protected static T Fill<T>(T args, int serialId, string path, string uri, int length, object? userData) where T : DownloadBaseEventArgs
    {
        (args.SerialId, args.DownloadPath, args.DownloadUri, args.CurrentLength, args.UserData) = (serialId, path, uri, length, userData);
        return args;
    }
}

public sealed class DownloadStartEventArgs : DownloadBaseEventArgs
{
    public static DownloadStartEventArgs Create(int serialId, string path, string uri, int length, object? userData) =>
        Fill(new DownloadStartEventArgs(), serialId, path, uri, length, userData);
}

public sealed class DownloadUpdateEventArgs : DownloadBaseEventArgs
{
    public static DownloadUpdateEventArgs Create(int serialId, string path, string uri, int length, object? userData) =>
        Fill(new DownloadUpdateEventArgs(), serialId, path, uri, length, userData);
}

public sealed class DownloadSuccessEventArgs : DownloadBaseEventArgs
{
    public static DownloadSuccessEventArgs Create(int serialId, string path, string uri, int length, object? userData) =>
        Fill(new DownloadSuccessEventArgs(), serialId, path, uri, length, userData);
}

public sealed class DownloadFailureEventArgs : DownloadBaseEventArgs
{
    public string ErrorMessage { get; private set; } = "";

    /// <summary>
    /// Takes no length, so CurrentLength is 0 here even if part of the file had arrived.
    /// </summary>
    public static DownloadFailureEventArgs Create(int serialId, string path, string uri, string errorMessage, object? userData) =>
        Fill(new DownloadFailureEventArgs { ErrorMessage = errorMessage }, serialId, path, uri, 0, userData);

    public override void Clear()
    {
        // Resets the shared values; the override adds just the message.
        base.Clear();
        ErrorMessage = "";
    }
}
