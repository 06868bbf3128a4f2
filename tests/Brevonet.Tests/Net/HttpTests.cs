/*
 * Checks how HttpManager turns calls into web requests and answers into global messages. The
 * constructor sets the base address and subscribes listeners that write messages into _heard,
 * while each test plays the server for game.test through Web.Serve and notes requests in a list of
 * its own where it needs them. Nothing is sent or heard until App.Advance or App.Step moves the
 * time forward, so each check follows such a call. The last three tests cover progress uploads,
 * which are gathered, sent one at a time and repeated after a failure.
 */
using System.Text;
using Diorama;
using Diorama.Net;

namespace Brevonet.Tests.Net;

public sealed class HttpTests : IDisposable
{
    /// <summary>
    /// Field initializers run before the constructor's body, so the game exists by the time
    /// HttpManager is initialised.
    /// </summary>
    private readonly TestGame _game = new();
    private readonly List<string> _heard = [];

    public HttpTests()
    {
        HttpManager.Instance.Init("http://game.test/base", null);
        // The first three characters of a message's name are cut off, and its first argument is
        // added, which gives texts such as "ReceiveLoginOut -1". A message without arguments would
        // throw here.
        foreach (var message in new[]
        {
            GlobalEventType.HttpWebRequestError, GlobalEventType.HttpServerErrorCode, GlobalEventType.ReceiveServerTime, GlobalEventType.ReceiveLogin,
            GlobalEventType.ServerBindOver, GlobalEventType.ReceiveLoginOut,
        })
            MsgDispatcher.AddEventListener(message, args => _heard.Add($"{message[3..]} {args[0]}"));
    }

    public void Dispose() => _game.Dispose();

    /// <summary>
    /// Several messages are joined by commas in the order of their arrival. A failed LoginOut still
    /// ends in ReceiveLoginOut, after the error, while LoginForcedBind with the same code 5 gives
    /// the error alone. The uid 9007199254740993 is 2^53 + 1, which a double can't hold; the
    /// expected text shows only the argument's type, so that row proves that the answer can be
    /// read, not that the number is exact.
    /// </summary>
    [Theory]
    [InlineData(HttpProtocolType.ServerTime, """{"code":0,"data":{"nowTime":1798638000123}}""", "ReceiveServerTime 1798638000123")]
    [InlineData(HttpProtocolType.Login, """{"code":0,"data":{"uid":9007199254740993,"token":"t"}}""", "ReceiveLogin Brevonet.ResponseLoginInfo+Data")]
    [InlineData(HttpProtocolType.Login, """{"code":1006,"msg":"x"}""", "HttpServerErrorCode 1006")]
    [InlineData(HttpProtocolType.LoginOut, """{"code":5,"msg":"x"}""", "HttpServerErrorCode 5,ReceiveLoginOut -1")]
    [InlineData(HttpProtocolType.LoginOut, """{"code":-1,"msg":"x"}""", "HttpServerErrorCode -1,ReceiveLoginOut -1")]
    [InlineData(HttpProtocolType.LoginForcedBind, """{"code":5,"msg":"x"}""", "HttpServerErrorCode 5")]
    // Servers may leave out the code of a success, but unreadable or empty answers don't count as one.
    [InlineData(HttpProtocolType.Login, """{"data":{"uid":1}}""", "ReceiveLogin Brevonet.ResponseLoginInfo+Data")]
    [InlineData(HttpProtocolType.Login, """{"code":0,"data":{"uid":1""", "HttpWebRequestError The answer can't be read.")]
    [InlineData(HttpProtocolType.LoginOut, """{"code":0}""", "ReceiveLoginOut -1")]
    [InlineData(HttpProtocolType.LoginOut, """{"error":"x"}""", "HttpWebRequestError The answer can't be read.")]
    [InlineData(HttpProtocolType.Login, "[]", "HttpWebRequestError The answer can't be read.")]
    public void Answers_become_messages(HttpProtocolType protocol, string answer, string expected)
    {
        using var serving = Web.Serve("game.test", _ => Task.FromResult(new WebReply(200, Encoding.UTF8.GetBytes(answer))));
        HttpManager.Instance.Send(protocol, null);
        App.Advance(0.1);
        Assert.Equal(expected, string.Join(',', _heard));
        // Assert.All passes on an empty list, so a case may log nothing, but an error that is
        // logged has to name its protocol, such as LoginNetAction.
        Assert.All(_game.TakeErrors(), error => Assert.Contains($"{protocol}NetAction", error));
    }

    [Fact]
    public void Requests_go_to_their_address_with_the_token_of_the_last_login()
    {
        var seen = new List<string>();
        using var serving = Web.Serve("game.test", request =>
        {
            // A missing token leaves an empty place, which is why the login is expected with two
            // spaces before its body.
            seen.Add($"{request.Method} {new Uri(request.Url).AbsolutePath} {request.Headers.GetValueOrDefault("token")} {Encoding.UTF8.GetString(request.Body ?? [])}");
            return Task.FromResult(new WebReply(200, Encoding.UTF8.GetBytes("""{"code":0,"data":{"token":"secret"}}""")));
        });
        // This request starts inside the login's own message, so it carries the token only if that
        // is stored before listeners are called.
        MsgDispatcher.AddEventListener(GlobalEventType.ReceiveLogin, _ => HttpManager.Instance.Send(9101, new UploadUserExtData { userExt = "a" }));
        HttpUrl.AddUrl(9101, "/own", prefixWithBase: true);
        HttpNetAcion.SetResponseActcion(9101, text => _heard.Add(text));

        HttpManager.Instance.Send(HttpProtocolType.Login, new UploadUserExtData());
        // The exact list below holds the login and the request of its listener, so this call must
        // not reach the server.
        HttpManager.Instance.Send(HttpProtocolType.Version, new RequestSendGameData());
        App.Advance(0.1);

        Assert.Equal(["""POST /base/auth/login  {"userExt":null}""", """POST /base/own secret {"userExt":"a"}"""], seen);
        // One entry is the ReceiveLogin message from the constructor's listener, the other the raw
        // answer to 9101.
        Assert.Equal(2, _heard.Count);
    }

    [Fact]
    public void Progress_is_uploaded_in_one_request()
    {
        var seen = new List<string>();
        using var serving = Web.Serve("game.test", request =>
        {
            seen.Add(Encoding.UTF8.GetString(request.Body ?? []));
            return Task.FromResult(new WebReply(200, "{}"u8.ToArray()));
        });
        HttpManager.Instance.SendGameDataItem("A", "1");
        // A frame passes after the first item, so an upload that goes out at once instead of
        // waiting for more items would fail the test. Of the two values for A the later one, 3, is
        // sent.
        App.Step();
        HttpManager.Instance.SendGameDataItem("B", "2");
        HttpManager.Instance.SendGameDataItem("A", "3");
        App.Advance(0.2);
        Assert.Equal("""{"Datas":{"A":"3","B":"2"}}""", Assert.Single(seen));
    }

    [Fact]
    public void Uploads_wait_for_each_other_and_failed_ones_are_repeated()
    {
        var seen = new List<string>();
        // Keeps the first upload unanswered until the test decides how it ends.
        var first = new TaskCompletionSource<WebReply>();
        using var serving = Web.Serve("game.test", request =>
        {
            seen.Add(Encoding.UTF8.GetString(request.Body ?? []));
            return seen.Count == 1 ? first.Task : Task.FromResult(new WebReply(200, """{"code":0,"data":{"version":{}}}"""u8.ToArray()));
        });
        HttpManager.Instance.SendGameDataItem("A", "1");
        HttpManager.Instance.SendGameDataItem("B", "1");
        App.Advance(1);
        // A changes while its old value is still on its way, and this must not start a second
        // request beside the first.
        HttpManager.Instance.SendGameDataItem("A", "2");
        App.Advance(1);
        Assert.Single(seen);

        first.SetResult(new WebReply(500, []));
        App.Advance(20);
        // The failed upload held A=1 and B=1. B comes back from it, but A must keep the newer 2
        // instead of being overwritten by the value that failed.
        Assert.Equal("""{"Datas":{"A":"2","B":"1"}}""", seen[^1]);
        // The second answer is a success, so repeating has to stop there, although much of the 20
        // seconds may be left.
        Assert.Equal(2, seen.Count);
    }

    [Fact]
    public void Progress_is_sent_again_when_its_request_was_removed()
    {
        var seen = new List<string>();
        using var serving = Web.Serve("game.test", request =>
        {
            seen.Add(Encoding.UTF8.GetString(request.Body ?? []));
            // The first request never gets an answer, so removing it is the only way in which it
            // ends.
            return seen.Count == 1 ? new TaskCompletionSource<WebReply>().Task : Task.FromResult(new WebReply(200, """{"code":0,"data":{"version":{}}}"""u8.ToArray()));
        });
        HttpManager.Instance.SendGameDataItem("A", "1");
        App.Advance(1);
        WebRequestManager.Instance.RemoveAllWebRequests();
        HttpManager.Instance.SendGameDataItem("B", "1");
        App.Advance(20);
        Assert.Equal(2, seen.Count);
        // A was part of the removed request and B came afterwards; both have to be in the next
        // upload. The keys are sorted because their order doesn't matter.
        Assert.Equal(["A", "B"], RowReader.Read<RequestSendGameData>(seen[1].AsMemory()).Datas.Keys.Order());
    }
}
