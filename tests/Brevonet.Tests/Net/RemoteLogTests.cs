/*
 * Checks that RemoteLogManager sends log lines in batches to the address from the online
 * configuration, and that it gives up on a server that keeps refusing. The constructor has to set
 * the AndroidClass answers and the server before it touches Instance, which starts the manager.
 * Each request is noted in _batches and gets whatever task _answer holds at that moment, so a test
 * changes the server's behaviour by replacing that field.
 */
using System.Text;
using Diorama;
using Diorama.Net;
using VyrSDK;

namespace Brevonet.Tests.Net;

public sealed class RemoteLogTests : IDisposable
{
    private readonly TestGame _game = new();
    private readonly List<string> _batches = [];
    private Task<WebReply> _answer = Reply("""{"code":"0","msg":""}""");

    public RemoteLogTests()
    {
        AndroidClass.Answer("getDeviceId", () => "device42");
        AndroidClass.Answer("getOnlineConfigParams", (string name) => name == "RemoteLogAddress" ? "https://logs.test" : "");
        Web.Serve("logs.test", request =>
        {
            _batches.Add(Encoding.UTF8.GetString(request.Body!));
            return _answer;
        });
        _ = RemoteLogManager.Instance;
        // Lets the first batches go out and drops them, so that tests count only their own.
        App.Advance(1.5);
        _batches.Clear();
    }

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Lines_arrive_once_without_secrets()
    {
        Log.Warn("""One {"token":"sesame"}""");
        Log.Info("two");
        App.Advance(3);
        Assert.Equal(3, _batches.Count); // one a second, even without new lines
        var batch = Assert.Single(_batches, static batch => batch.Contains("message"));
        Assert.Contains("Diorama:WarningOne", batch);
        Assert.Contains("Diorama:Logtwo", batch);
        Assert.DoesNotContain("sesame", batch);
    }

    [Theory]
    [InlineData(10, true)]
    [InlineData(40, false)]
    public void A_server_that_refuses_is_given_half_a_minute(int seconds, bool isActive)
    {
        var late = new TaskCompletionSource<WebReply>();
        // Requests sent during the loop share this one task, so they stay open together and are
        // refused at the same moment.
        _answer = late.Task;
        for (var i = 0; i < 21; i++)
        {
            Log.Info($"line {i}");
            App.Advance(1.05);
        }
        late.SetResult(new WebReply(200, "no JSON"u8.ToArray()));
        App.Advance(seconds);
        Assert.Contains("远程日志：已经超过最大失败存储容量", _game.TakeErrors());
        _answer = Reply("""{"code":"0","msg":""}""");
        // With 10 seconds of refusal the manager recovers and is still active after this minute;
        // after 40 seconds even good answers don't bring it back.
        App.Advance(60);
        Assert.Equal(isActive, RemoteLogManager.Instance.IsActive);
    }

    private static Task<WebReply> Reply(string text) => Task.FromResult(new WebReply(200, Encoding.UTF8.GetBytes(text)));
}
