using System.Text;
using Brevonet;
using CommonGameModule.Login;
using Diorama;
using Diorama.Net;
using Testing;
using VyrSDK;

namespace Ternalis.Desktop.Tests;

/// <summary>The state of the connection to the game's server.</summary>
internal enum Line
{
    Good,

    /// <summary>Requests don't reach the server, and are never answered.</summary>
    Silent,

    /// <summary>Answers take three seconds.</summary>
    Slow,

    /// <summary>The server handles requests, but its answers are lost.</summary>
    AnswersLost,

    Broken,
    Garbage,
    Refusing,
    NoNetwork,
}

/// <summary>The whole program with several accounts and a server connection that can fail.</summary>
internal sealed class LoginGame : TestGame
{
    private const string Host = "localhost";

    private int _computer;

    /// <param name="start">Initial wall clock time; null: noon in Greenwich on a Monday.</param>
    /// <param name="money">Pocket money in hundredths; null: the normal initial amount.</param>
    public LoginGame(DateTimeOffset? start = null, int? money = null)
    {
        if (money is not null)
        {
            Directory.CreateDirectory(this["Services"]);
            File.WriteAllText(this[DesktopGame.Ledger], $$"""{"Money":{{money}}}""");
        }
        Begin(start);
    }

    public Line Line { get; set; }

    public List<string> Asked { get; } = []; // paths

    public List<string> Uploaded { get; } = []; // names of models

    /// <summary>The account that the player chooses on the login screen. 0: there is no such screen, and he stays a guest.</summary>
    public int Account { get; set; }

    public static MathLoginProcedure Login => LoginControl.I.loginProcedure;

    private static GameModel Player => Models.Get<GameModel>();

    public static (int Level, int Coins, int Magnets) Progress => (Player.CurLevel, Player.Coins, Player.GetPropCount(PropType.MAGNET));

    protected override bool IsReady => MineGameMain.EnterGame;

    public static void Play(int levels = 1)
    {
        Player.CurLevel += levels;
        Player.CoinChange(true, 10 * levels);
        Player.AddProp((int)PropType.MAGNET, levels);
        App.Step();
        App.Step();
    }

    /// <summary>Presses the login button in the settings and waits until the login ends.</summary>
    /// <returns>Whether the player is logged in.</returns>
    public static bool LogIn()
    {
        GoHome();
        LoginControl.I.CheckServerConnection(null);
        return Finish();
    }

    public bool SwitchTo(int account)
    {
        GoHome();
        Account = account;
        LoginControl.I.CutoverLogin();
        return Finish();
    }

    /// <summary>Clears the errors logged for refused requests. All other errors fail the test.</summary>
    public void TakeRefusals() => Assert.All(TakeErrors(), static error => Assert.Matches("NetAction|]1006$", error));

    public void Kill(Action? between = null)
    {
        TakeRefusals();
        Restart(between: between);
    }

    /// <summary>Kills the process and continues on another computer with the same server.</summary>
    public void MoveTo(int computer, TimeSpan later = default)
    {
        TakeRefusals();
        Restart(later, () =>
        {
            if (computer == _computer)
                return;
            var (here, services) = (this[""].TrimEnd('/'), this["Services"]);
            Directory.CreateDirectory($"{here}{computer}/Services");
            foreach (var file in Directory.GetFiles(services, "server.json*"))
                File.Move(file, $"{here}{computer}/Services/{Path.GetFileName(file)}", overwrite: true);
            Directory.Move(here, $"{here}{_computer}");
            Directory.Move($"{here}{computer}", here);
            _computer = computer;
        });
    }

    public void Wait(Func<bool> done) => Assert.True(App.AdvanceUntil(done, 60), $"{string.Join('\n', Asked)}\n{Diorama.Tools.Pilot.Dump()}");

    /// <summary>Sends a request and waits for the answer.</summary>
    public void Ask(Action request)
    {
        request();
        App.Advance(0.5);
    }

    /// <summary>Simulates play on another computer, which uploads each win.</summary>
    /// <param name="write">How the other version writes the record. Null: like this one.</param>
    public void PlayElsewhere(int levels, Func<string, string>? write = null)
    {
        var token = "";
        token = Call<ResponseLoginInfo>("/auth/login", new RequestLogin { userId = $"{Account}", channel = "1" }).data!.token!;
        var record = Json.Instance.ToObject<GameData>(Call<PlayerDataReply>("/data/private/get", new RequestList { keys = [nameof(GameModel)] }).data!.data[nameof(GameModel)])!;
        for (; levels > 0; levels--)
        {
            record.CurLevel++;
            Call<DataVersionReply>("/data/private/update", new RequestSendGameData { Datas = { [nameof(GameModel)] = write?.Invoke(Json.Instance.ToJson(record)) ?? Json.Instance.ToJson(record) } });
        }

        T Call<T>(string path, IRequesData body) where T : IResponseData, new()
        {
            var call = Web.Send(new WebRequest($"http://inside.test{path}", "POST", Encoding.UTF8.GetBytes(Json.Instance.ToJson(body))) { Headers = { ["token"] = token } });
            Wait(() => call.IsDone);
            return IResponseData.Read<T>(call.Text);
        }
    }

    public static void GoHome()
    {
        GameControl.I.GoBackHomeUI(false);
        App.AdvanceUntil(() => GameControl.I.GetGameState() == nameof(GamePrepareState));
    }

    public static bool Finish()
    {
        App.AdvanceUntil(() => !Login.IsBusy, 120, 0.05);
        return ILoginProcedure.accountType > AccountType.None;
    }

    protected override void Boot()
    {
        DesktopServices.Start();
        AndroidClass.Answer("showLogin", () => Account > 0);
        AndroidClass.Answer("loginComStatic", (int _) => SDKMessage.Send("loginCallback", $$"""{"code":1,"userInfo":"{userId={{Account}}, type=1}"}"""));
        AndroidClass.Answer("getNetworkingStateStatic", () => Line == Line.NoNetwork ? 0 : 1);
        Web.Serve(Host, Answer);
        MineGameMain.Boot();
    }

    private async Task<WebReply> Answer(WebRequest request)
    {
        Asked.Add(new Uri(request.Url).AbsolutePath);
        if (Asked[^1].EndsWith("/private/update"))
            Uploaded.AddRange(RowReader.Read<RequestSendGameData>(Encoding.UTF8.GetString(request.Body!).AsMemory()).Datas.Keys);
        switch (Line)
        {
            case Line.Slow:
                await Diorama.Motion.Wait.Seconds(3, TimeKind.Real);
                break;
            case Line.Silent:
                await new TaskCompletionSource().Task;
                break;
            case Line.Broken:
                return new WebReply(500, []);
            case Line.Garbage:
                return new WebReply(200, "<html>"u8.ToArray());
            case Line.Refusing:
                return new WebReply(200, Encoding.UTF8.GetBytes("""{"code":1006,"msg":"no"}"""));
        }

        var forwarded = new WebRequest(request.Url.Replace(Host, "inside.test"), request.Method, request.Body);
        foreach (var (name, value) in request.Headers)
            forwarded.Headers[name] = value;
        using var call = Web.Send(forwarded);
        await call.Done;
        if (Line == Line.AnswersLost)
            await new TaskCompletionSource().Task;
        return new WebReply(call.Status, call.Body);
    }
}
