/*
 * Defines what a download agent needs from a transport: starting a whole or partial download, and
 * hearing of bytes, lengths, completion and errors through events. Listeners should be attached
 * before Download, as EngineWebRequestDownloadAgentHelper refuses to start without them.
 */
namespace Brevonet;

public interface IDownloadAgentHelper
{
    event EventHandler<DownloadAgentHelperUpdateBytesEventArgs>? DownloadAgentHelperUpdateBytes;
    event EventHandler<DownloadAgentHelperUpdateLengthEventArgs>? DownloadAgentHelperUpdateLength;
    event EventHandler<DownloadAgentHelperCompleteEventArgs>? DownloadAgentHelperComplete;
    event EventHandler<DownloadAgentHelperErrorEventArgs>? DownloadAgentHelperError;

    void Download(string uri, object? userData);
    void Download(string uri, int from, object? userData); // from this byte on
    void Download(string uri, int from, int to, object? userData); // including both bytes
    void Reset();
    void Shutdown();
}
