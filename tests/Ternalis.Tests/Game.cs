/*
 * Runs the whole game inside a test and brings it to a known state. The constructor begins the
 * game, Boot prepares the platform's answers and starts MineGameMain, and IsReady tells when the
 * game has been entered. InLevel goes on to a chosen level through GoToLevel, and AtHome leaves
 * that level again. The static members read the running game's models and control, so they need a
 * started game.
 */
using Brevonet;
using Testing;
using VyrSDK;

namespace Ternalis.Tests;

/// <summary>The game without the desktop's services.</summary>
internal sealed class Game : TestGame
{
    private static readonly DateTime Monday = new(2026, 1, 5, 12, 0, 0);

    private readonly Action? _boot;

    /// <param name="start">The player's local time; null: noon on a Monday.</param>
    /// <param name="boot">Runs before the game starts.</param>
    public Game(DateTimeOffset? start = null, Action? boot = null)
    {
        // Must be stored before Begin, since Boot invokes it.
        _boot = boot;
        // Only the clock time of start is used; its offset is dropped and the machine's zone taken
        // instead. 10:00 is thus 10:00 for the player wherever the tests run.
        Begin(new DateTimeOffset(start?.DateTime ?? Monday));
    }

    public static GameModel Player => Models.Get<GameModel>();

    public static int Helpers => Player.allPropList.Sum(prop => Player.GetPropCount(prop.id));

    public static int AlbumCards => Cards.SystemList.Sum(group => group.cardList.Sum(card => card.num));

    public static GameControl Control => GameControl.I;

    public static bool IsAtHome => Control.GetGameState() == nameof(GamePrepareState);

    public static bool IsInLevel => Control.GetGameState() == nameof(GamePlayState);

    protected override bool IsReady => MineGameMain.EnterGame;

    public static Game InLevel(int level, Action? boot = null, DateTimeOffset? start = null)
    {
        var game = new Game(start, boot);
        game.GoToLevel(level);
        return game;
    }

    public static Game AtHome(int level = 2, Action? boot = null, DateTimeOffset? start = null)
    {
        var game = InLevel(level, boot, start);
        GoHome();
        return game;
    }

    public static void GoHome()
    {
        Control.GoBackHomeUI(false);
        Until(() => IsAtHome);
    }

    public static T? Window<T>() where T : BaseUI => GameFrameEntry.GetModule<UIModule>().GetUI<T>();

    /// <summary>From now on, videos end immediately and count as watched.</summary>
    public static void WatchVideos()
    {
        AndroidClass.Answer("isVideoReadyStatic", () => true);
        AndroidClass.Answer("showVideoStatic", (int flag) => SDKMessage.Send("afterVideo", """{"result":"0"}"""));
    }

    /// <summary>The change in the number of each prop. For lives, it is the minutes without limit.</summary>
    public static SortedDictionary<int, int> GainOf(Action action)
    {
        var before = Belongings();
        action();
        var after = Belongings();
        // Joining the keys of both counts covers props that are new or gone, with a missing one as
        // 0. Unchanged props are left out: 50 before and 30 after gives -20, 30 and 30 gives no
        // entry.
        return new(after.Keys.Union(before.Keys)
            .ToDictionary(prop => prop, prop => after.GetValueOrDefault(prop) - before.GetValueOrDefault(prop))
            .Where(pair => pair.Value != 0).ToDictionary());
    }

    protected override void Boot()
    {
        AndroidClass.Answer("isShowVideoStatic", () => true);
        _boot?.Invoke();
        MineGameMain.Boot();
    }

    private static Dictionary<int, int> Belongings()
    {
        var all = Player.OwnedProps.ToDictionary(prop => prop.PropId, prop => prop.Count);
        all[(int)PropType.Coin] = Player.Coins;
        // An end in the past would give negative minutes, so it counts as 0.
        all[(int)PropType.HP] = Math.Max(0, (int)Math.Round((Player.InfiniteHpEnd - TimeUtil.DeviceNow).TotalMinutes));
        return all;
    }

    /// <summary>
    /// Expects a game that opens in a level, and waits for that first. For another level it goes
    /// home, sets the player up and starts anew; the settings must be made before StartGame.
    /// </summary>
    private void GoToLevel(int level)
    {
        Until(() => IsInLevel);
        if (Player.CurLevel == level)
            return;
        GoHome();
        Player.CurLevel = level;
        // Explanations would stop the level.
        Player.NoticeTipBool = Player.BackTipBool = Player.FanTipBool = Player.ThunderTipBool = true;
        // The daily gift and new toys would open windows at home.
        Player.SignDay_Lock = TimeUtil.TheTrueDay();
        // A negative number means that no new toy is left to announce.
        while (Player.GetNextModelLevel() >= 0)
            Player.SetNextModelLevel();
        Control.StartGame();
        Until(() => IsInLevel);
    }
}
