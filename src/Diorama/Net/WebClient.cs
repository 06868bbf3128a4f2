/*
 * Queues requests and moves each one forward whenever Deliver runs. A call starts no earlier than
 * the frame after Send, and its answer comes from storage, a file, a handler in the program or the
 * network. Deliver looks at the answer task, passes a finished reply to the call, which may need
 * several rounds for a body in pieces, and then drops the calls that are done.
 */
namespace Diorama.Net;

internal sealed class WebClient : IDisposable
{
    public const int PieceSize = 4096; // the most bytes passed to WebRequest.Receive at once

    private readonly HostTable _hosts = new();
    private readonly List<WebCall> _calls = [];
    private readonly Network _network = new();

    public bool AllowNetwork { get; set; }

    public WebCall Send(WebRequest request)
    {
        var call = new WebCall(request);
        _calls.Add(call);
        return call;
    }

    /// <summary>
    /// The null answer selects the network, and the entry stays, as its disposable is dropped.
    /// </summary>
    public void Reach(string host) => _hosts.Add(host, null);

    public IDisposable Serve(string host, Func<WebRequest, Task<WebReply>> answer) => _hosts.Add(host, answer);

    public void Deliver()
    {
        // Code run by a call may send new requests, which wait for the next round.
        var count = _calls.Count;
        for (var i = 0; i < count; i++)
            MoveOn(_calls[i]);
        _calls.RemoveAll(static call => call.IsDone);
    }

    public void Dispose()
    {
        foreach (var call in _calls)
            call.Dispose();
        _network.Dispose();
    }

    private void MoveOn(WebCall call)
    {
        if (call.SentIn == Clock.Frame)
            return;
        if (call.Aborted.IsCancellationRequested)
        {
            call.Finish("The request was given up.");
            return;
        }
        call.Answer ??= Start(call);
        if (call.Answer.IsCompletedSuccessfully)
            call.TakeIn(call.Answer.Result);
        else if (call.Answer.IsCompleted)
            call.Finish(call.Answer.Exception?.InnerException?.GetBaseException().Message ?? "The answer was given up.");
        // Checked last, so an answer that is ready at the deadline still counts, and a new piece
        // has already moved the deadline.
        if (!call.IsDone && Clock.AlwaysNow >= call.Deadline)
            call.Finish("No answer came in time.");
    }

    private Task<WebReply> Start(WebCall call)
    {
        var request = call.Request;
        if (!request.Url.Contains("://"))
            return ReadFile(Session.Current.Storage.Find(request.Url));
        if (!Uri.TryCreate(request.Url, UriKind.Absolute, out var address))
            return Fail("This is no address.");
        if (address.IsFile)
            return ReadFile(address.LocalPath);
        var serving = _hosts.Find(address);
        if (serving?.Answer is { } answer)
            return Ask(answer, request);
        // A host without an entry needs AllowNetwork, while an entry without an answer reaches the
        // network regardless.
        return serving != null || AllowNetwork ? _network.Send(request, address, call.Aborted) : Fail("There is no network.");
    }

    private static Task<WebReply> Fail(string error) => Task.FromException<WebReply>(new IOException(error));

    private static async Task<WebReply> Ask(Func<WebRequest, Task<WebReply>> answer, WebRequest request)
    {
        try
        {
            return await answer(request);
        }
        catch (Exception error)
        {
            Log.Error(error, "A host inside the program");
            return new WebReply(500, []);
        }
    }

    private static Task<WebReply> ReadFile(string path) => Background.Run(() => new WebReply(200, File.ReadAllBytes(path)));
}
