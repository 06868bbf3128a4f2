using System.Numerics;
using Brevonet;
using Diorama;
using Diorama.Tools;
using Ternalis.UI.MainMenu;
using Ternalis.UI.MineGameMain;

namespace Ternalis.Tests.Match;

/// <summary>
/// Does everything a player can do, in any order and at any moment, and looks after each step whether the level is still whole and can be won.
/// </summary>
internal sealed class WildPlayer(int seed)
{
    private const int LastLevel = 40;

    /// <summary>Longer than anything that happens to an object by itself.</summary>
    private const float LongestFlight = 4;

    private readonly Rng _random = new((ulong)seed);
    private readonly Dictionary<Item, double> _busySince = [];
    private readonly Queue<string> _done = [];

    /// <summary>The last things it did, for whoever looks for a fault.</summary>
    public string Story => string.Join(", ", _done);

    public void Play(double seconds)
    {
        for (var end = Clock.Now + seconds; Clock.Now < end;)
        {
            Act();
            Check();
        }
    }

    private static void Send(string message, params object[] args) => MsgDispatcher.SendMessage(message, args);

    private void Act()
    {
        (string Name, Action Do) act = _random.Next(0, 100) switch
        {
            < 25 => ("tap", Tap),
            < 50 => ("three", TapThree),
            < 60 => ("tap fast", TapFast),
            < 66 => ("slide", Slide),
            < 70 => ("hint", () => Send(GameEvent.Try_Use_Notice, Coin())),
            < 74 => ("undo", () => Send(Coin() ? GameEvent.Try_Use_Back_Free : GameEvent.Try_Use_Back, 1)),
            < 76 => ("fan", () => Send(GameEvent.Try_Use_Fan, Coin())),
            < 79 => ("thunder", () => Send(GameEvent.Try_Use_Thunder, Coin())),
            < 81 => ("cube", () => Send(GameEvent.ExecuteCubeProp, _random.Next(3001, 3008))),
            < 84 => ("pause", Pause),
            < 86 => ("focus", ChangeFocus),
            < 88 => ("resize", () => Pilot.Resize(_random.Next(400, 1200), _random.Next(900, 2400))),
            < 89 => ("restart", Restart),
            < 90 => ("home", GoHomeAndBack),
            _ => ("wait", () => App.Advance(_random.Next(0f, 4f), 0.05)),
        };
        _done.Enqueue($"{Clock.Now:0.00} {act.Name}");
        if (_done.Count > 12)
            _done.Dequeue();
        act.Do();
        App.Advance(_random.Next(0f, 0.4f));
        EndLevel();
    }

    private bool Coin() => _random.Next(0, 2) == 0;

    private void Tap()
    {
        Pilot.Tap(Somewhere());
        App.Advance(_random.Next(0.03f, 0.3f));
    }

    /// <summary>Else it would never win.</summary>
    private void TapThree()
    {
        var kinds = Board.Items.Where(item => item.IsOrdinary).GroupBy(item => item.Kind).ToList();
        var wanted = kinds.Where(kind => Game.Control.CleanModelDic.GetValueOrDefault(kind.Key) > 0).ToList();
        foreach (var item in wanted.Count == 0 ? [] : _random.Pick(wanted).Take(3))
        {
            Pilot.Tap(Board.Seen(item));
            App.Advance(_random.Next(0.03f, 0.3f));
        }
    }

    private void TapFast()
    {
        for (var taps = _random.Next(3, 9); taps > 0; taps--)
        {
            Pilot.Tap(Somewhere());
            App.Step();
            App.Step();
        }
    }

    private void Slide()
    {
        Pilot.Press(Somewhere());
        App.Advance(_random.Next(0f, 0.3f));
        Pilot.MoveTo(Somewhere());
        App.Advance(_random.Next(0f, 0.3f));
        Pilot.Release();
        App.Step();
    }

    private void Pause()
    {
        string[] names = ["one", "two"];
        foreach (var name in names.Where(_ => Coin()))
            Game.Control.Pause(name);
        App.Advance(_random.Next(0f, 2f));
        foreach (var name in names)
            Game.Control.Resume(name);
    }

    private void ChangeFocus()
    {
        Pilot.Press(Somewhere());
        App.Step();
        Pilot.Focus(false);
        App.Advance(_random.Next(0f, 1f));
        Pilot.Focus(true);
        App.Step();
        Pilot.Release();
        App.Step();
    }

    private void GoHomeAndBack()
    {
        Game.Control.GoBackHomeUI(Coin());
        App.Advance(_random.Next(0f, 0.3f));
        Start();
    }

    /// <summary>What the pool lacks comes some frames later.</summary>
    private static void Restart()
    {
        Game.Control.RestartGame(checkHp: false);
        App.Advance(0.2);
    }

    private static void GiveUp()
    {
        Game.Control.OnGameFail();
        App.Advance(0.2);
    }

    private void Start()
    {
        Game.Player.CurLevel = _random.Next(2, LastLevel);
        Game.Player.FullMaxHP();
        Game.Control.StartGame();
        Game.Until(() => Game.Control.GetGameState() == nameof(GamePlayState));
        App.Advance(0.3);
    }

    /// <summary>A place on the board, mostly one where something lies.</summary>
    private Vector2 Somewhere() => Board.Items is { Count: > 0 } items && _random.Next(0, 10) > 0
        ? Board.Seen(_random.Pick(items))
        : new Vector2(_random.Next(0f, View.Width), _random.Next(0f, View.Height));

    /// <summary>Answers the windows that end a level.</summary>
    private void EndLevel()
    {
        var windows = GameFrameEntry.GetModule<UIModule>();
        windows.Close<FreeMagnetUI>();
        if (Game.Control.GameState is GameState.GameWin or GameState.None)
        {
            _done.Enqueue("won");
            App.Advance(1);
            if (Game.Control.GameState == GameState.GameWin)
                Game.Control.GoBackHomeUI_UnActive();
            Start();
        }
        else if (Board.Slots.fail)
        {
            _done.Enqueue("full");
            ViewQueneManager.Instance.Close<BackHoldUI>();
            if (Coin())
                Send(GameEvent.Revive);
            else
                GiveUp();
        }
    }

    private void Check()
    {
        var items = Board.Items.Concat(Board.InRow).ToList();
        foreach (var kind in items.Where(item => item.IsOrdinary).GroupBy(item => item.Kind))
        {
            Assert.True(kind.Count() % 3 == 0, $"{kind.Count()} of {kind.Key}");
            Assert.True(Game.Control.CleanModelDic.GetValueOrDefault(kind.Key) * 3 <= kind.Count(), $"{kind.Key} can't be cleared.");
        }
        foreach (var (kind, groups) in Game.Control.CleanModelDic)
            Assert.True(groups <= 0 || items.Any(item => item.Kind == kind), $"{kind} is missing.");

        foreach (var item in _busySince.Keys.Where(item => !item.IsAlive || !IsBusy(item)).ToArray())
            _busySince.Remove(item);
        foreach (var item in items.Where(IsBusy))
            Assert.True(Clock.Now - Since(item) < LongestFlight, $"{item.Kind} is stuck.");
        Assert.True(Game.Player.Coins >= 0);
        Assert.True(Board.Slots.FreePlaces >= 0);
    }

    /// <summary>On its way between board and row, or off the board.</summary>
    private static bool IsBusy(Item item)
    {
        if (Board.Row.Contains(item))
            return false;
        var (place, area) = (item.Node.Position, BoardArea.Within(Game.Player.GameWall));
        return item.State != ItemState.Normal || place.X < area.Left || place.X > area.Right || place.Z < area.Near || place.Z > area.Far || place.Y < 0;
    }

    private double Since(Item item)
    {
        _busySince.TryAdd(item, Clock.Now);
        return _busySince[item];
    }
}
