using Brevonet;
using Diorama;
using Diorama.Tools;
using Testing;
using VyrSDK;

namespace Ternalis.Tests;

/// <summary>The game alone, and what tests ask of it and do with it.</summary>
internal sealed class Game : TestGame
{
    private readonly Action? _boot;

    /// <param name="start">What the player's clock shows, in any zone; null: now.</param>
    /// <param name="boot">Runs before the game starts.</param>
    public Game(DateTimeOffset? start = null, Action? boot = null)
    {
        _boot = boot;
        Begin(start is { } time ? new DateTimeOffset(time.DateTime) : null);
    }

    public static GameModel Player => Models.Get<GameModel>();

    /// <summary>All that the player has of helpers.</summary>
    public static int Helpers => Player.allPropList.Sum(prop => Player.GetPropCount(prop.id));

    public static GameControl Control => GameControl.I;

    protected override bool IsReady => MineGameMain.EnterGame;

    /// <summary>A game that stands at the board of a level.</summary>
    /// <param name="boot">Runs before the game starts.</param>
    /// <param name="start">Where the wall clock starts; null: now.</param>
    public static Game InLevel(int level, Action? boot = null, DateTimeOffset? start = null)
    {
        var game = new Game(start, boot);
        game.GoToLevel(level);
        return game;
    }

    /// <summary>A game that stands at home.</summary>
    /// <inheritdoc cref="InLevel"/>
    public static Game AtHome(int level = 2, Action? boot = null, DateTimeOffset? start = null)
    {
        var game = InLevel(level, boot, start);
        Control.GoBackHomeUI(false);
        WaitFor(nameof(GamePrepareState));
        return game;
    }

    public static T? Window<T>() where T : BaseUI => GameFrameEntry.GetModule<UIModule>().GetUI<T>();

    /// <summary>From now on there are videos, which are watched to their end at once.</summary>
    public static void WatchVideos()
    {
        AndroidClass.Answer("isVideoReadyStatic", () => true);
        AndroidClass.Answer("showVideoStatic", (int flag) => SDKMessage.Send("afterVideo", """{"result":"0"}"""));
    }

    /// <summary>Frames until something is so.</summary>
    public static void Until(Func<bool> done, double limit = 30) => Assert.True(App.AdvanceUntil(done, limit), Pilot.Dump());

    protected override void Boot()
    {
        AndroidClass.Answer("isShowVideoStatic", () => true);
        _boot?.Invoke();
        MineGameMain.Boot();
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
        // Neither do the gift of the day and new toys stop the player at home.
        Player.SignDay_Lock = TimeUtil.TheTrueDay();
        while (Player.GetNextModelLevel() >= 0)
            Player.SetNextModelLevel();
        Control.StartGame();
        WaitFor(nameof(GamePlayState));
    }
}
