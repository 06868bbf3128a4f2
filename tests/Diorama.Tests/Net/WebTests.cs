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
            return request.Url.EndsWith("broken")
                ? throw new InvalidOperationException("broken")
                : Task.FromResult(new WebReply(request.Url.EndsWith("missing") ? 404 : 200, request.Body ?? []));
        });
        var echo = Web.Send(new WebRequest("https://Game.test:81/echo", "POST", "hello"u8.ToArray()));
        var missing = Web.Send(new WebRequest("http://game.test/missing", "POST", "gone"u8.ToArray()));
        var broken = Web.Send(new WebRequest("http://game.test/broken"));
        Assert.False(echo.IsDone);

        App.Step();

        Assert.Equal((200, "hello", null), (echo.Status, echo.Text, echo.Error));
        Assert.Equal((404, "gone"), (missing.Status, missing.Text));
        Assert.NotNull(missing.Error);
        Assert.Equal(500, broken.Status);
        Assert.Single(session.TakeErrors());
    }

    [Fact]
    public void Every_failure_ends_the_call()
    {
        using var session = Headless.Start();
        using var serving = Web.Serve("slow.test", _ => new TaskCompletionSource<WebReply>().Task);
        var late = Web.Send(new WebRequest("http://slow.test") { Timeout = 2 });
        var disposed = Web.Send(new WebRequest("http://slow.test"));
        WebCall[] failing = [disposed, .. new[] { "http://example.test", "http://", "missing.txt", "file:///missing.txt" }.Select(url => Web.Send(new WebRequest(url)))];
        App.Step();
        disposed.Dispose();
        App.Step();

        Assert.All(failing, call => Assert.Equal((true, 0, true), (call.Done.IsCompletedSuccessfully, call.Status, call.Error?.Length > 0)));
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
        var calls = new[] { "a b.txt", Path.Combine(Folders.User, "a b.txt"), new Uri(Path.Combine(Folders.User, "a b.txt")).AbsoluteUri }.Select(url => Web.Send(new WebRequest(url))).ToList();
        App.Step();
        Assert.All(calls, call => Assert.Equal((200, "text"), (call.Status, call.Text)));
    }

    [Fact]
    public void The_network_is_used_when_allowed()
    {
        var address = $"http://127.0.0.1:{FreePort()}/";
        using var server = new System.Net.HttpListener { Prefixes = { address } };
        server.Start();
        _ = Task.Run(async () =>
        {
            var context = await server.GetContextAsync();
            context.Response.StatusCode = 201;
            context.Response.Close(Encoding.UTF8.GetBytes($"{context.Request.HttpMethod} {context.Request.ContentType}"), willBlock: true);
        }, TestContext.Current.CancellationToken);

        using var session = Headless.Start(new AppOptions { Name = "test", Host = HostKind.Headless, AllowNetwork = true });
        var call = Web.Send(new WebRequest(address, "PUT", [1]) { Headers = { ["Content-Type"] = "a/b" } });
        Assert.True(SpinWait.SpinUntil(() => Step(call), TimeSpan.FromSeconds(10)));
        Assert.Equal((201, "PUT a/b", null), (call.Status, call.Text, call.Error));

        static int FreePort()
        {
            using var listener = new System.Net.Sockets.TcpListener(System.Net.IPAddress.Loopback, 0);
            listener.Start();
            return ((System.Net.IPEndPoint)listener.LocalEndpoint).Port;
        }

        static bool Step(WebCall call)
        {
            App.Step(0.001);
            return call.IsDone;
        }
    }
}
