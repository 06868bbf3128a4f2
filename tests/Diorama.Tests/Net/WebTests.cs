/*
 * Sends requests with Web.Send to hosts answered inside the process through Web.Serve, to files,
 * and to a real HTTP listener on the loopback address. A call makes progress while frames run, so
 * the tests send, step the app and then read the WebCall. Tests with served hosts step by hand and
 * can say in which frame something happens. Network tests use Listen for the server and Fetch for
 * the call, which steps until the answer has come in real time. Each test starts its own headless
 * session before it sends.
 */
using System.Text;
using Diorama.Net;
using Diorama.Storage;
using Testing;

namespace Diorama.Tests.Net;

public sealed class WebTests
{
    [Fact]
    public void Hosts_inside_the_program_answer_in_the_next_frame()
    {
        using var session = Headless.Start();
        using var serving = Web.Serve("game.test", request =>
        {
            Assert.True(App.IsMainThread);
            // A URL ending in "broken" throws before any task exists, so the failure comes out of
            // the handler itself. A GET has no body, hence the fallback to an empty one.
            return request.Url.EndsWith("broken")
                ? throw new InvalidOperationException("broken")
                : Task.FromResult(new WebReply(request.Url.EndsWith("missing") ? 404 : 200, request.Body ?? []));
        });
        var echo = Web.Send(new WebRequest("https://Game.test:81/echo", "POST", "hello"u8.ToArray()));
        var missing = Web.Send(new WebRequest("http://game.test/missing", "POST", "gone"u8.ToArray()));
        var broken = Web.Send(new WebRequest("http://game.test/broken"));
        // The handler's task is complete from the start, yet the call must wait for a frame.
        Assert.False(echo.IsDone);

        App.Step();

        Assert.Equal((200, "hello", null), (echo.Status, echo.Text, echo.Error));
        Assert.Equal((404, "gone"), (missing.Status, missing.Text));
        // A 404 keeps its status and body and still sets Error, so Error covers refused requests
        // as well as failed ones.
        Assert.NotNull(missing.Error);
        Assert.Equal(500, broken.Status);
        // The one logged error belongs to the handler's exception, which the caller sees as status
        // 500; the 404 logs nothing.
        Assert.Single(session.TakeErrors());
    }

    [Fact]
    public void Every_failure_ends_the_call()
    {
        using var session = Headless.Start();
        // This task never completes, so a call to the host ends only by its timeout or by being
        // disposed of.
        using var serving = Web.Serve("slow.test", _ => new TaskCompletionSource<WebReply>().Task);
        var late = Web.Send(new WebRequest("http://slow.test") { Timeout = 2 });
        var disposed = Web.Send(new WebRequest("http://slow.test"));
        // Besides the disposed call, these are a host without a handler, a URL without a host, and
        // a missing file named by path and by URL.
        WebCall[] failing = [disposed, .. new[] { "http://example.test", "http://", "missing.txt", "file:///missing.txt" }.Select(url => Web.Send(new WebRequest(url)))];
        App.Step();
        // A frame has run before this, so the call is ended while it waits for its answer, not
        // before it was begun.
        disposed.Dispose();
        App.Step();

        // Done completes successfully even for a failure. Code that awaits it gets no exception
        // and has to look at Error; Status stays 0 because no answer came.
        Assert.All(failing, call => Assert.Equal((true, 0, true), (call.Done.IsCompletedSuccessfully, call.Status, call.Error?.Length > 0)));
        // The timeout of 2 seconds is approached from both sides: still waiting after 1.9, given
        // up after 0.2 more.
        App.Advance(1.9);
        Assert.False(late.IsDone);
        App.Advance(0.2);
        Assert.NotNull(late.Error);
    }

    [Fact]
    public void Files_are_read()
    {
        using var session = Headless.Start();
        Files.Write("a b.txt", "text");
        // One file in three spellings: relative to the user folder, as a full path, and as a file
        // URL. In the URL the space is written %20, so it has to be unescaped there.
        var calls = new[] { "a b.txt", Path.Combine(Folders.User, "a b.txt"), new Uri(Path.Combine(Folders.User, "a b.txt")).AbsoluteUri }.Select(url => Web.Send(new WebRequest(url))).ToList();
        App.Step();
        Assert.All(calls, call => Assert.Equal((200, "text"), (call.Status, call.Text)));
    }

    [Fact]
    public void The_most_precise_host_answers_and_leaves_alone()
    {
        using var session = Headless.Start();
        using var all = Serve("*");
        using var name = Serve("game.test");
        // Not a using declaration, because this handler is removed halfway through the test to see
        // who takes over its port.
        var port = Serve("game.test:8084");
        Assert.Equal(["*", "game.test", "game.test:8084"], Ask());

        port.Dispose();
        Assert.Equal(["*", "game.test", "game.test"], Ask());

        // Each handler answers with its own pattern, so the text of a reply tells which handler
        // was chosen.
        static IDisposable Serve(string host) => Web.Serve(host, _ => Task.FromResult(new WebReply(200, Encoding.UTF8.GetBytes(host))));

        static string[] Ask()
        {
            // The order matches the expected arrays: a host only "*" fits, one with a handler by
            // name, and one with a handler by name and port.
            var calls = new[] { "http://other.test", "http://game.test", "http://game.test:8084" }.Select(url => Web.Send(new WebRequest(url))).ToList();
            App.Step();
            return [.. calls.Select(call => call.Text)];
        }
    }

    [Fact]
    public void Answers_arrive_in_pieces()
    {
        using var session = Headless.Start();
        var file = new byte[10_000];
        // The broken reply promises 20,000 bytes but holds 10,000, so it must end in an error. The
        // other is let through at 6000 bytes a frame and needs two frames.
        using var serving = Web.Serve("game.test", request => Task.FromResult(request.Url.EndsWith("broken")
            ? new WebReply(200, file) { Length = 20_000 }
            : new WebReply(206, file) { BytesPerFrame = 6000 }));
        var pieces = new List<int>();
        var call = Web.Send(new WebRequest("http://game.test/file") { Receive = (_, piece) => pieces.Add(piece.Length) });
        var broken = Web.Send(new WebRequest("http://game.test/broken") { Receive = (_, _) => { } });

        App.Step();
        // Status and Length can be read before the call is done; Length counts the bytes received
        // so far.
        Assert.Equal((false, 206, 6000L), (call.IsDone, call.Status, call.Length));
        App.Step();

        // Pieces hold at most 4096 bytes: the first frame's 6000 arrive as 4096 + 1904, the second
        // frame brings the remaining 4000.
        Assert.Equal([4096, 1904, 4000], pieces);
        // Bytes handed to Receive are not collected, so Body is empty at the end.
        Assert.Equal((true, null, 0), (call.IsDone, call.Error, call.Body.Length));
        Assert.Equal((10_000L, true), (broken.Length, broken.Error?.Length > 0));
    }

    [Theory]
    [InlineData("PUT", false)]
    [InlineData("GET", false)]
    [InlineData("GET", true)]
    public void The_network_is_used_when_allowed(string method, bool isInPieces)
    {
        using var server = Listen(out var address, context =>
        {
            context.Response.StatusCode = 201;
            context.Response.Close(Encoding.UTF8.GetBytes($"{context.Request.HttpMethod} {context.Request.ContentType}"), willBlock: true);
        });
        using var session = Headless.Start();
        var text = "";
        // The GET rows send a Content-Type without having a body, and the server must see it all
        // the same.
        var call = Fetch(new WebRequest(address, method, method == "GET" ? null : [1])
        {
            Headers = { ["Content-Type"] = "a/b" },
            Receive = isInPieces ? (_, piece) => text += Encoding.UTF8.GetString(piece.Span) : null,
        });
        // Either text or call.Text is empty, depending on whether Receive was set, so their sum is
        // the whole answer in both modes.
        Assert.Equal((201, $"{method} a/b", null), (call.Status, text + call.Text, call.Error));
    }

    [Fact]
    public void A_redirect_gets_no_secrets()
    {
        var tokens = new List<string?>();
        using var server = Listen(out var address, context =>
        {
            tokens.Add(context.Request.Headers["token"]);
            // Only the root redirects, and to the same server, so a followed redirect shows up as
            // a second entry in tokens.
            if (context.Request.Url!.AbsolutePath == "/")
                context.Response.Redirect("/other");
            context.Response.Close("here"u8.ToArray(), willBlock: true);
        });
        using var session = Headless.Start();

        Assert.Equal((200, "here", null), Result(Fetch(new WebRequest(address))));
        // With a header of its own the request must fail at the redirect instead of carrying the
        // header on, both with and without Receive.
        Assert.NotNull(Fetch(new WebRequest(address) { Headers = { ["token"] = "secret" } }).Error);
        Assert.NotNull(Fetch(new WebRequest(address) { Headers = { ["token"] = "secret" }, Receive = (_, _) => { } }).Error);
        // The plain request was followed and came twice without a token. The other two came once
        // each, so /other was not asked on their behalf.
        Assert.Equal([null, null, "secret", "secret"], tokens);

        static (int, string, string?) Result(WebCall call) => (call.Status, call.Text, call.Error);
    }

    [Fact]
    public void An_endless_answer_is_given_up()
    {
        var sent = 0L;
        using var server = Listen(out var address, context =>
        {
            context.Response.SendChunked = true;
            // Offers up to 1 GiB in pieces of 1 MiB. Once the client stops reading, Write is held
            // up or throws, and sent stays where it is.
            for (var piece = new byte[1 << 20]; sent < 1L << 30; sent += piece.Length)
                context.Response.OutputStream.Write(piece);
        });
        using var session = Headless.Start();

        Assert.NotNull(Fetch(new WebRequest(address)).Error);
        // Up to 256 MiB may have left the server, a quarter of what it offers; more would mean
        // that the client read on.
        Assert.InRange(sent, 0, 1 << 28);
    }

    // Starts an HTTP server on this computer until the result is disposed of.
    private static System.Net.HttpListener Listen(out string address, Action<System.Net.HttpListenerContext> answer)
    {
        // Port 0 lets the system choose a free port, which HttpListener can't do itself. The probe
        // must be closed before the server takes over the port.
        using (var free = new System.Net.Sockets.TcpListener(System.Net.IPAddress.Loopback, 0))
        {
            free.Start();
            // HttpListener accepts only prefixes that end in a slash.
            address = $"http://127.0.0.1:{((System.Net.IPEndPoint)free.LocalEndpoint).Port}/";
        }
        var server = new System.Net.HttpListener { Prefixes = { address } };
        server.Start();
        // Requests are answered one after another. Disposing of the server makes GetContextAsync
        // throw, which ends the loop; nobody awaits the task, so the exception goes unnoticed.
        _ = Task.Run(async () =>
        {
            while (true)
                answer(await server.GetContextAsync());
        });
        return server;
    }

    /// <summary>
    /// Needs a running session. Each turn steps the app by a millisecond, so that its clock moves
    /// little while real time passes; a call not done after ten real seconds fails the test.
    /// </summary>
    private static WebCall Fetch(WebRequest request)
    {
        Web.AllowNetwork = true;
        var call = Web.Send(request);
        Assert.True(SpinWait.SpinUntil(() =>
        {
            App.Step(0.001);
            return call.IsDone;
        }, TimeSpan.FromSeconds(10)));
        return call;
    }
}
