namespace Brevonet;

/// <summary>Does the network's part of a download for a <see cref="DownloadAgent"/>.</summary>
public interface IDownloadAgentHelper
{
    event EventHandler<DownloadAgentHelperUpdateBytesEventArgs>? DownloadAgentHelperUpdateBytes;
    event EventHandler<DownloadAgentHelperUpdateLengthEventArgs>? DownloadAgentHelperUpdateLength;
    event EventHandler<DownloadAgentHelperCompleteEventArgs>? DownloadAgentHelperComplete;
    event EventHandler<DownloadAgentHelperErrorEventArgs>? DownloadAgentHelperError;

    void Download(string uri, object? userData);

    /// <param name="from">The first byte that is wanted.</param>
    void Download(string uri, int from, object? userData);

    /// <param name="to">The last byte that is wanted.</param>
    void Download(string uri, int from, int to, object? userData);

    void Reset();
    void Shutdown();
}
