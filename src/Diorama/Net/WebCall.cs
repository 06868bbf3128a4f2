/*
 * Tracks one request from sending to its result. WebClient calls TakeIn with the reply, which
 * either stores a whole body and finishes, or hands over the pieces available and is called again
 * in later frames until the arrival is over. Finish sets the result and completes Done, whereas
 * Dispose merely cancels the token, which WebClient notices on its next round.
 */
using System.Text;

namespace Diorama.Net;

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
    public int Status { get; private set; } // HTTP status; 0 without a response
    public string? Error { get; private set; }
    public byte[] Body { get; private set; } = [];
    public long Length { get; private set; } // bytes received
    public string Text => Encoding.UTF8.GetString(Body);

    public Task<WebCall> Done => _done.Task; // completes after success and failure, and never throws

    // A redirect that wasn't followed has no usable content.
    private bool IsGood => Status < 300;

    internal long SentIn { get; }
    internal double Deadline { get; private set; }
    internal CancellationToken Aborted => _abort.Token;
    internal Task<WebReply>? Answer { get; set; } // null until the request has been sent

    // The request is then done, with an error.
    public void Dispose() => _abort.Cancel();

    internal void TakeIn(WebReply reply)
    {
        Status = reply.Status;
        if (Request.Receive is { } receive && IsGood)
        {
            // Keeping the arrival preserves the position in the body between calls.
            HandOver(_arrival ??= reply.Arrival ?? new ServedArrival(reply), receive);
            return;
        }
        (Body, Length) = (reply.Body, reply.Body.Length);
        Finish(IsGood ? null : $"The server answered with status {Status}.");
    }

    /// <summary>
    /// Must run only once per call, since SetResult throws the second time.
    /// </summary>
    internal void Finish(string? error)
    {
        _abort.Cancel();
        (IsDone, Error) = (true, error);
        _done.SetResult(this);
    }

    private void HandOver(IArrival arrival, Action<WebCall, ReadOnlyMemory<byte>> receive)
    {
        // The receiver may dispose of the call, so the token is checked before each piece.
        while (!_abort.IsCancellationRequested && arrival.TryTake(out var piece))
        {
            Length += piece.Length;
            // With a timeout of 30, a piece at second 100 moves the deadline to 130.
            Deadline = Clock.AlwaysNow + Request.Timeout;
            Guard.Run(() => receive(this, piece), "An answer in pieces");
        }
        if (arrival.IsOver && !_abort.IsCancellationRequested)
            Finish(arrival.Error);
    }
}
