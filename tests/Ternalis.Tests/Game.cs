using Brevonet;
using Diorama;
using Diorama.Tools;
using Testing;
using VyrSDK;

namespace Ternalis.Tests;

/// <summary>The whole game without a window, with its own content and player's files in a folder of their own. It can be killed and started again.</summary>
internal sealed class Game : IDisposable
{
    private readonly TestFolder _folder = new();
    private readonly DateTimeOffset? _start;
    private readonly Action? _boot;
    private HeadlessSession _session;

    /// <param name="start">Where the wall clock starts; null: now.</param>
    /// <param name="boot">Runs before the game starts.</param>
    public Game(DateTimeOffset? start = null, Action? boot = null)
    {
        _start = start;
        _boot = boot;
        _session = Begin(start);
    }

    public static GameModel Player => Models.Get<GameModel>();

    public static GameControl Control => GameControl.I;

    /// <summary>The folder of the player's files.</summary>
    public string UserFolder => _folder["user"];

    /// <summary>A game that stands at the board of a level.</summary>
    public static Game InLevel(int level)
    {
        var game = new Game();
        game.GoToLevel(level);
        return game;
    }

    /// <summary>A game that stands at home.</summary>
    public static Game AtHome(int level = 2)
    {
        var game = InLevel(level);
        Control.GoBackHomeUI(false);
        WaitFor(nameof(GamePrepareState));
        return game;
    }

    public static T? Window<T>() where T : BaseUI => GameFrameEntry.GetModule<UIModule>().GetUI<T>();

    /// <summary>Frames until something is so.</summary>
    public static void Until(Func<bool> done, double limit = 30) => Assert.True(App.AdvanceUntil(done, limit), Pilot.Dump());

    public IReadOnlyList<string> TakeErrors() => _session.TakeErrors();

    /// <summary>Ends the process as a kill would, and starts the next one on the same files.</summary>
    /// <param name="later">The time between the two.</param>
    public void Restart(TimeSpan later = default)
    {
        var now = Clock.Wall;
        _session.Dispose();
        _session = Begin(_start is null && later == default ? null : now + later);
    }

    public void Dispose()
    {
        try
        {
            _session.Dispose();
        }
        finally
        {
            _folder.Dispose();
        }
    }

    private static void WaitFor(string state) => Until(() => Control.GetGameState() == state);

    private void GoToLevel(int level)
    {
        WaitFor(nameof(GamePlayState));
        if (Player.CurLevel == level)
            return;
        Control.GoBackHomeUI(false);
        WaitFor(nameof(GamePrepareState));
        Player.CurLevel = level;
        // What has been explained doesn't stop the level.
        Player.NoticeTipBool = Player.BackTipBool = Player.FanTipBool = Player.ThunderTipBool = true;
        Control.StartGame();
        WaitFor(nameof(GamePlayState));
    }

    private HeadlessSession Begin(DateTimeOffset? start)
    {
        var session = Headless.Start(new AppOptions
        {
            Name = "Ternalis",
            Host = HostKind.Headless,
            ContentFolder = Repository.Content,
            DataFolder = UserFolder,
            Seed = 1,
            WallStart = start,
        }, () =>
        {
            AndroidClass.Answer("isShowVideoStatic", () => true);
            _boot?.Invoke();
            MineGameMain.Boot();
        });
        Until(() => MineGameMain.EnterGame);
        return session;
    }
}
