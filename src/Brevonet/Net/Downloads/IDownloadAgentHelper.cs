namespace Brevonet;

/// <summary>The network part of a <see cref="DownloadAgent"/>.</summary>
public interface IDownloadAgentHelper
{
    event EventHandler<DownloadAgentHelperUpdateBytesEventArgs>? DownloadAgentHelperUpdateBytes;
    event EventHandler<DownloadAgentHelperUpdateLengthEventArgs>? DownloadAgentHelperUpdateLength;
    event EventHandler<DownloadAgentHelperCompleteEventArgs>? DownloadAgentHelperComplete;
    event EventHandler<DownloadAgentHelperErrorEventArgs>? DownloadAgentHelperError;

    void Download(string uri, object? userData);

    /// <param name="from">First byte to download.</param>
    void Download(string uri, int from, object? userData);

    /// <param name="to">Last byte to download.</param>
    void Download(string uri, int from, int to, object? userData);

    void Reset();
    void Shutdown();
}
