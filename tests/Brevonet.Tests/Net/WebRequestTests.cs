/*
 * Checks that WebRequestManager reports the start of a request and then one success or failure,
 * whatever the server or the listeners do. Serve picks the reply by the end of the address: an
 * echo of method and headers, a 404, or silence. Hear turns the reported events into short texts
 * in _heard, where kind 1 is a success and 2 a failure.
 */
using System.Text;
using Diorama;
using Diorama.Net;

namespace Brevonet.Tests.Net;

public sealed class WebRequestTests : IDisposable
{
    private readonly TestGame _game = new();
    private readonly List<string> _heard = [];

    private static WebRequestManager Requests => WebRequestManager.Instance;

    public void Dispose() => _game.Dispose();

    /// <summary>
    /// The first text ends in a space because no token was set, and the echo puts an empty text in
    /// its place.
    /// </summary>
    [Theory]
    [InlineData("good", "start good 1:GET application/json;charset=UTF-8 ")]
    [InlineData("missing", "start missing 2:The server answered with status 404.")]
    [InlineData("silent", "start silent 2:Timeout")]
    public void Each_request_ends_with_one_answer(string path, string expected)
    {
        using var serving = Serve();
        Requests.AddWebRequest($"http://game.test/{path}", userData: path, Hear);
        // Timeouts use real time, so a slow or paused game doesn't extend them.
        Clock.Scale = 0;
        App.Advance(29);
        App.Advance(2);
        Assert.Equal(expected, string.Join(' ', _heard));
    }

    [Fact]
    public void Headers_go_with_later_requests_only()
    {
        using var serving = Serve();
        Requests.SetRequestHeader("token", "old");
        // A body makes it a POST, and the empty text below a GET. This request must keep the
        // headers of the moment it was added, though they change before it is sent.
        Requests.AddWebRequest("http://game.test/good", Encoding.UTF8.GetBytes("body"), Hear);
        Requests.SetRequestHeader("token", "new");
        Requests.SetRequestHeader("Content-Type", "text/plain");
        Requests.AddWebRequest("http://game.test/good", "", Hear, userData: "2nd");
        App.Advance(0.1);
        Assert.Equal(["start ", "start 2nd", "1:POST application/json;charset=UTF-8 old", "1:GET text/plain new"], _heard);
    }

    [Fact]
    public void Listeners_that_throw_block_nothing()
    {
        using var serving = Serve();
        // 25 requests are more than the 20 agents counted below, so if a throwing listener kept
        // its agent busy, the later request would never be heard.
        for (var i = 0; i < 25; i++)
            Requests.AddWebRequest("http://game.test/good", (kind, _) => throw new InvalidOperationException($"{kind}"));
        App.Advance(0.2);
        Requests.AddWebRequest("http://game.test/good", Hear);
        App.Advance(0.1);
        Assert.Equal((2, 20), (_heard.Count, Requests.TotalAgentCount));
        // The thrown text is the kind of the event, here 0, and the 25 requests leave a single
        // error.
        Assert.Contains("InvalidOperationException: 0", Assert.Single(_game.TakeErrors()));
    }

    /// <summary>
    /// Compares the last six characters, so "missing" shows up as "issing", and "good" comes with
    /// part of the host and falls through to the echo.
    /// </summary>
    private static IDisposable Serve() => Web.Serve("game.test", request => request.Url[^6..] switch
    {
        "silent" => new TaskCompletionSource<WebReply>().Task,
        "issing" => Task.FromResult(new WebReply(404, [])),
        _ => Task.FromResult(new WebReply(200, Encoding.UTF8.GetBytes($"{request.Method} {request.Headers["Content-Type"]} {request.Headers.GetValueOrDefault("token")}"))),
    });

    private void Hear(int kind, BrevonetEventArgs args) => _heard.Add(args switch
    {
        WebRequestStartEventArgs start => $"start {start.UserData}",
        WebRequestSuccessEventArgs success => $"{kind}:{Encoding.UTF8.GetString(success.GetWebResponseBytes())}",
        WebRequestFailureEventArgs failure => $"{kind}:{failure.ErrorMessage}",
        _ => "?",
    });
}
