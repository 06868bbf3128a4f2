/*
 * Fetches an address with a web call and passes the bytes on through events. Send starts the call,
 * Receive hands out each piece as it arrives, and OnFrame notices the end and raises either the
 * completion or the error event. The _webRequest field marks the current call: pieces of any other
 * call are ignored, and Reset disposes the current one.
 */
using Diorama.Net;

namespace Brevonet;

public sealed class EngineWebRequestDownloadAgentHelper : DownloadAgentHelperBase
{
    private const int BufferSize = 4096;

    private readonly byte[] _buffer = new byte[BufferSize];
    private WebCall? _webRequest;

    public override event EventHandler<DownloadAgentHelperUpdateBytesEventArgs>? DownloadAgentHelperUpdateBytes;
    public override event EventHandler<DownloadAgentHelperUpdateLengthEventArgs>? DownloadAgentHelperUpdateLength;
    public override event EventHandler<DownloadAgentHelperCompleteEventArgs>? DownloadAgentHelperComplete;
    public override event EventHandler<DownloadAgentHelperErrorEventArgs>? DownloadAgentHelperError;

    /// <summary>
    /// Send starts nothing unless all four events have a listener; it then only logs an error, and
    /// no event follows.
    /// </summary>
    private bool HasListeners => DownloadAgentHelperUpdateBytes is not null && DownloadAgentHelperUpdateLength is not null
        && DownloadAgentHelperComplete is not null && DownloadAgentHelperError is not null;

    public override void Download(string uri, object? userData) => Send(uri, null);

    /// <summary>
    /// An open range: from = 100 gives "bytes=100-", which asks for everything after the first 100
    /// bytes.
    /// </summary>
    public override void Download(string uri, int from, object? userData) => Send(uri, $"bytes={from}-");

    /// <summary>
    /// Both ends are included, so 0 and 99 ask for 100 bytes.
    /// </summary>
    public override void Download(string uri, int from, int to, object? userData) => Send(uri, $"bytes={from}-{to}");

    public override void Reset()
    {
        _webRequest?.Dispose();
        _webRequest = null;
        Array.Clear(_buffer);
    }

    public override void Shutdown() => Node.Destroy();

    protected override void OnRemoved() => Reset();

    protected override void OnFrame(float delta)
    {
        if (_webRequest is not { IsDone: true } call)
            return;

        // Cleared before the event is raised, because a listener may start the next download at
        // once; clearing it afterwards would lose that new call.
        _webRequest = null;
        if (call.Error is { } error)
            Raise(DownloadAgentHelperError, DownloadAgentHelperErrorEventArgs.Create(call.Status == RangeNotSatisfiableErrorCode, error));
        else
            Raise(DownloadAgentHelperComplete, DownloadAgentHelperCompleteEventArgs.Create((int)call.Length));
    }

    private void Send(string uri, string? range)
    {
        if (!HasListeners)
        {
            CLog.Error("Download agent helper is invalid.");
            return;
        }
        // The agent handles timeouts.
        var request = new WebRequest(uri) { Receive = Receive, Timeout = float.PositiveInfinity };
        if (range is not null)
            request.Headers["Range"] = range;
        _webRequest = Web.Send(request);
    }

    private void Receive(WebCall call, ReadOnlyMemory<byte> piece)
    {
        if (call != _webRequest)
            return;
        // The piece has to fit into the 4096 bytes of the buffer, since CopyTo throws if it is
        // longer. The buffer is reused, so listeners must take the bytes before they return, and
        // only the first piece.Length of them: after pieces of 4096 and 100 bytes, the rest still
        // holds the first piece.
        piece.CopyTo(_buffer);
        Raise(DownloadAgentHelperUpdateBytes, DownloadAgentHelperUpdateBytesEventArgs.Create(_buffer, 0, piece.Length));
        // The download has already ended if the chunk could not be written.
        if (call == _webRequest)
            Raise(DownloadAgentHelperUpdateLength, DownloadAgentHelperUpdateLengthEventArgs.Create(piece.Length));
    }

    private void Raise<T>(EventHandler<T>? listeners, T args) where T : BrevonetEventArgs
    {
        listeners?.Invoke(this, args);
        args.Clear();
    }
}
