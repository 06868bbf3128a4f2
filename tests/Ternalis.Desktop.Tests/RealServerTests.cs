/*
 * Lets the game talk to HTTP listeners on this computer, to check the login, the upload of
 * progress and the choice of a host for each server. Serve answers requests in the background
 * while the test steps the game, because replies over a real connection take real time and not
 * only game time. The remaining tests write domains.json between two starts, since the hosts are
 * read from it when the game comes up. FreePort supplies the port that listener and settings
 * share.
 */
using System.Net;
using System.Net.Sockets;
using System.Text;
using Brevonet;
using Diorama;
using VyrSDK;

namespace Ternalis.Desktop.Tests;

public sealed class RealServerTests
{
    // The settings name a server on this computer, so everything is sent there over a real connection.
    [Fact]
    public void With_an_address_in_the_settings_the_game_talks_to_a_real_server()
    {
        var port = FreePort();
        using var server = new HttpListener { Prefixes = { $"http://127.0.0.1:{port}/" } };
        server.Start();
        var uploaded = "";
        // Not awaited: it runs beside the test until the listener stops.
        var serving = Serve(server, body => uploaded = body);

        using (var game = new DesktopGame($$"""{"IsDebug":true,"Server":"127.0.0.1:{{port}}"}"""))
        {
            AndroidClass.Answer("showLogin", () => false);
            LoginControl.I.CheckServerConnection(null);
            // Real time has to pass for the replies, so the wait is limited by the clock, and each
            // check also steps the game by a millisecond.
            Assert.True(SpinWait.SpinUntil(() => Step(() => LoginGame.Login.IsSucssLogin), TimeSpan.FromSeconds(20)));
            // The user id is larger than 32 bits can hold, so a conversion to int on the way would
            // show here.
            Assert.Equal(("5000000000", 1), (GlobalData.LoginUserID, GlobalData.IsSynLocalData));
        }
        Assert.Contains("CurLevel", uploaded);
        server.Stop();
        // Stopping the listener ends the loop in Serve. Waiting for it also brings up an error
        // that Serve did not expect.
        Assert.True(serving.Wait(TimeSpan.FromSeconds(5), TestContext.Current.CancellationToken));
    }

    // The ranking server has its own host, which must not receive the login token of the other servers.
    [Fact]
    public void Each_server_may_have_a_host_of_its_own()
    {
        var port = FreePort();
        using var server = new HttpListener { Prefixes = { $"http://127.0.0.1:{port}/" } };
        server.Start();
        using var game = new DesktopGame("""{"IsDebug":true,"Parameters":{"NetDType":"2"}}""");
        App.Advance(4);
        // The first start has written the file with the known servers, which the next step
        // replaces.
        Assert.Contains("\"guild\"", File.ReadAllText(game["Services/domains.json"]));
        // Written while the game is down. Only "ranks" gets an address of its own; the other
        // servers keep the default.
        game.Restart(between: () => File.WriteAllText(game["Services/domains.json"], $$"""{"Datas":[{"GN":"Ternalis","BN":"ranks","RD":"http://127.0.0.1:{{port}}","TD":"ranks.test"}]}"""));
        AndroidClass.Answer("showLogin", () => false);
        LoginControl.I.CheckServerConnection(null);
        Assert.True(App.AdvanceUntil(() => LoginGame.Login.IsSucssLogin));
        Assert.Equal(1, GlobalData.IsSynLocalData);

        // Waits for the request before it is sent. The login above was finished without this
        // listener.
        var arriving = server.GetContextAsync();
        HttpManager.Instance.Send(8101, null);
        Assert.True(SpinWait.SpinUntil(() => Step(() => arriving.IsCompleted), TimeSpan.FromSeconds(20)));
        // The request reaches the listener without a token, although the player is logged in by
        // now.
        Assert.Equal(("/mini-toplist/knock", null), (arriving.Result.Request.Url!.AbsolutePath, arriving.Result.Request.Headers["token"]));
        arriving.Result.Response.Close();

        var tools = SDKToolManager.Instance;
        // The entry for "ranks" is used. "guild" has none, so its override is empty and the plain
        // lookup gives localhost.
        Assert.Equal(("ranks.test", "", "localhost"), (tools.GetGameBizDomainStatic_Override("Ternalis", DType.TD, "ranks"), tools.GetGameBizDomainStatic_Override("Ternalis", DType.TD, "guild"), tools.GetGameBizDomainStatic("Ternalis", "guild")));
    }

    [Fact]
    public void The_game_starts_with_mistyped_hosts()
    {
        // A space in the host name and, below, an address without a host: neither may keep the
        // game from starting.
        using var game = new DesktopGame("""{"Server":"my server"}""");
        game.Restart(between: () => File.WriteAllText(game["Services/domains.json"], """{"Datas":[{"GN":"Ternalis","BN":"ranks","RD":"http://"}]}"""));
        Assert.Equal(0, SDKToolManager.Instance.GetNetworkingStateStatic());
    }

    private static bool Step(Func<bool> done)
    {
        App.Step(0.001);
        return done();
    }

    private static async Task Serve(HttpListener server, Action<string> upload)
    {
        try
        {
            while (true)
            {
                var context = await server.GetContextAsync();
                using var reader = new StreamReader(context.Request.InputStream);
                var body = await reader.ReadToEndAsync();
                var path = context.Request.Url!.AbsolutePath;
                if (path == "/data/private/update")
                    upload(body);
                // The update counts only with the token that the login gave out. It is answered
                // with version 1 for each key that was sent; without the token the reply falls
                // through to an empty list of versions.
                var data = path switch
                {
                    "/sys/nowTime" => $$"""{"nowTime":{{DateTimeOffset.UtcNow.ToUnixTimeMilliseconds()}}}""",
                    "/auth/login" => """{"uid":5000000000,"isNewPlayer":true,"isNewDevice":true,"token":"secret"}""",
                    "/data/private/update" when context.Request.Headers["token"] == "secret" => Json.Instance.ToJson(new DataVersionReply.Data
                    {
                        version = RowReader.Read<RequestSendGameData>(body.AsMemory()).Datas.ToDictionary(pair => pair.Key, _ => 1),
                    }),
                    _ => """{"version":{}}""",
                };
                context.Response.Close(Encoding.UTF8.GetBytes($$"""{"code":0,"msg":"","data":{{data}}}"""), willBlock: true);
            }
        }
        catch (Exception error) when (error is HttpListenerException or ObjectDisposedException)
        {
            // The server was stopped at the end of the test.
        }
    }

    private static int FreePort()
    {
        // Port 0 makes the system choose a free one. The listener is disposed on return, so that
        // the HTTP listener can take the port.
        using var listener = new TcpListener(IPAddress.Loopback, 0);
        listener.Start();
        return ((IPEndPoint)listener.LocalEndpoint).Port;
    }
}
