using System.Text;
using Brevonet;
using CommonGameModule.Login;
using Diorama;
using Diorama.Net;
using Testing;
using VyrSDK;

namespace Ternalis.Desktop.Tests;

/// <summary>How the line to the game's server is.</summary>
internal enum Line
{
    Good,
    Silent,

    /// <summary>Answers take three seconds.</summary>
    Slow,

    /// <summary>The server hears and acts, but its answers get lost.</summary>
    Deaf,

    Broken,
    Garbage,
    Refusing,
    NoNetwork,
}

/// <summary>The whole program, a line to its server that can fail, and accounts to choose from.</summary>
internal sealed class LoginGame : TestGame
{
    private const string Host = "localhost";

    private int _computer;

    /// <param name="start">Where the wall clock starts; null: now.</param>
    /// <param name="money">His pocket money, in hundredths; null: what everybody begins with.</param>
    public LoginGame(DateTimeOffset? start = null, int? money = null)
    {
        if (money is not null)
        {
            Directory.CreateDirectory(this["Services"]);
            File.WriteAllText(this["Services/orders.json"], $$"""{"Money":{{money}}}""");
        }
        Begin(start);
    }

    public Line Line { get; set; }

    /// <summary>The paths that were asked for.</summary>
    public List<string> Asked { get; } = [];

    /// <summary>The models that were sent.</summary>
    public List<string> Uploaded { get; } = [];

    /// <summary>The account that the player chooses on the device's own screen. 0: that screen isn't there, and he stays a tourist.</summary>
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

    /// <summary>Presses the button in the settings and waits for the end.</summary>
    /// <returns>Whether somebody is logged in then.</returns>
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

    /// <summary>What the server refuses is logged as an error, which these tests expect, and no other.</summary>
    public void TakeRefusals() => Assert.All(TakeErrors(), static error => Assert.Matches("NetAction|]1006$", error));

    /// <summary>Ends the process at any moment, and starts it again.</summary>
    public void Kill(Action? between = null)
    {
        TakeRefusals();
        Restart(between: between);
    }

    /// <summary>Ends the process here and goes on at another computer, which finds the same server.</summary>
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

    /// <summary>Frames until something is so.</summary>
    public void Wait(Func<bool> done) => Assert.True(App.AdvanceUntil(done, 60), $"{string.Join('\n', Asked)}\n{Diorama.Tools.Pilot.Dump()}");

    /// <summary>Asks the server something, and gives it time to answer.</summary>
    public void Ask(Action request)
    {
        request();
        App.Advance(0.5);
    }

    /// <summary>The account is used on another computer, which sends each level that is won.</summary>
    /// <param name="write">How the game there writes the record. Null: as here.</param>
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
        if (Line == Line.Deaf)
            await new TaskCompletionSource().Task;
        return new WebReply(call.Status, call.Body);
    }
}
