using System.Text;

namespace Diorama.Net;

/// <summary>A request and, later, its response.</summary>
public sealed class WebCall : IDisposable
{
    private readonly TaskCompletionSource<WebCall> _done = new();
    private readonly CancellationTokenSource _abort = new();
    private IArrival? _arrival;

    internal WebCall(WebRequest request)
    {
        Request = request;
        SentIn = Clock.Frame;
        Deadline = Clock.AlwaysNow + request.Timeout;
    }

    public WebRequest Request { get; }
    public bool IsDone { get; private set; }

    /// <summary>HTTP status code; 0 without a response.</summary>
    public int Status { get; private set; }

    /// <summary>Why the request failed; otherwise null.</summary>
    public string? Error { get; private set; }

    public byte[] Body { get; private set; } = [];

    /// <summary>Number of bytes received.</summary>
    public long Length { get; private set; }

    public string Text => Encoding.UTF8.GetString(Body);

    /// <summary>Completes after success and failure, and never throws.</summary>
    public Task<WebCall> Done => _done.Task;

    // A redirect that wasn't followed has no usable content.
    private bool IsGood => Status < 300;

    internal long SentIn { get; }
    internal double Deadline { get; private set; }
    internal CancellationToken Aborted => _abort.Token;

    /// <summary>Null until the request has been sent.</summary>
    internal Task<WebReply>? Answer { get; set; }

    /// <summary>Cancels the request. It is then done, with an error.</summary>
    public void Dispose() => _abort.Cancel();

    internal void TakeIn(WebReply reply)
    {
        Status = reply.Status;
        if (Request.Receive is { } receive && IsGood)
        {
            HandOver(_arrival ??= reply.Arrival ?? new ServedArrival(reply), receive);
            return;
        }
        (Body, Length) = (reply.Body, reply.Body.Length);
        Finish(IsGood ? null : $"The server answered with status {Status}.");
    }

    internal void Finish(string? error)
    {
        _abort.Cancel();
        (IsDone, Error) = (true, error);
        _done.SetResult(this);
    }

    private void HandOver(IArrival arrival, Action<WebCall, ReadOnlyMemory<byte>> receive)
    {
        while (!_abort.IsCancellationRequested && arrival.TryTake(out var piece))
        {
            Length += piece.Length;
            Deadline = Clock.AlwaysNow + Request.Timeout;
            Guard.Run(() => receive(this, piece), "An answer in pieces");
        }
        if (arrival.IsOver && !_abort.IsCancellationRequested)
            Finish(arrival.Error);
    }
}
