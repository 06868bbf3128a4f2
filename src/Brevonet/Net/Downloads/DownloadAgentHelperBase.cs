/*
 * Base for download helpers that live in the scene as components. DownloadAgent starts them with
 * Download and learns of bytes, progress and the outcome through the four events. It calls Reset
 * when a download ends and again when the agent itself is reset, so Reset must bear being
 * repeated.
 */
using Diorama.Scenes;

namespace Brevonet;

public abstract class DownloadAgentHelperBase : Component, IDownloadAgentHelper
{
    public const int RangeNotSatisfiableErrorCode = 416;

    public abstract event EventHandler<DownloadAgentHelperUpdateBytesEventArgs>? DownloadAgentHelperUpdateBytes;
    public abstract event EventHandler<DownloadAgentHelperUpdateLengthEventArgs>? DownloadAgentHelperUpdateLength;
    public abstract event EventHandler<DownloadAgentHelperCompleteEventArgs>? DownloadAgentHelperComplete;
    public abstract event EventHandler<DownloadAgentHelperErrorEventArgs>? DownloadAgentHelperError;

    public abstract void Download(string uri, object? userData);
    public abstract void Download(string uri, int from, object? userData);
    public abstract void Download(string uri, int from, int to, object? userData);
    public abstract void Reset();
    public abstract void Shutdown();

    // Kept when the scene changes.
    protected override void OnAdded() => Node.SetParent(Stage.Lasting);
}
