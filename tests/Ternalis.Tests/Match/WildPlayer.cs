using System.Numerics;
using Brevonet;
using Diorama;
using Diorama.Tools;
using Diorama.Ui;

namespace Ternalis.Tests.Match;

/// <summary>
/// Does everything a player can do, in any order and at any moment: taps on the board and on all buttons, leaves the program and comes back,
/// changes the window. After each step it looks whether the level is still whole and can be won, and whether the game still goes on.
/// </summary>
internal sealed class WildPlayer(int seed)
{
    private const int LastLevel = 40;

    /// <summary>Longer than anything that happens to an object by itself, and than the longest wait between two looks.</summary>
    private const float LongestFlight = 9;

    /// <summary>Even one who taps blindly has picked something by then.</summary>
    private const float LongestPause = 300;

    private const int Remembered = 25;

    private static readonly PropType[] Props = [PropType.NOTICE, PropType.BACK, PropType.Fan, PropType.ICE, PropType.Thunder, PropType.CLOCK];

    private readonly Rng _random = new((ulong)seed);
    private readonly Dictionary<Item, double> _busySince = [];
    private readonly Queue<string> _done = [];
    private double _lastPick;

    /// <summary>The last things it did, for whoever looks for a fault.</summary>
    public string Story => string.Join(", ", _done);

    private static bool IsAtBoard => Game.Control.GetGameState() == nameof(GamePlayState);

    public void Play(double seconds)
    {
        MsgDispatcher.AddEventListener(GameEvent.AddLittleFill, _ => _lastPick = Clock.Now);
        _lastPick = Clock.Now;
        for (var end = Clock.Now + seconds; Clock.Now < end;)
        {
            Act();
            Check();
        }
    }

    private void Act()
    {
        // Time heals lives, and gifts bring props.
        Game.Player.HpValue = Game.Player.MAX_HP();
        foreach (var prop in Props.Where(prop => Game.Player.GetPropCount(prop) == 0))
            Game.Player.AddProp((int)prop, 10);
        var turn = _random.Next(0, 100);
        if (!IsAtBoard || turn < 15)
            TapButton();
        else
            Do(turn switch
            {
                < 30 => Tap,
                < 60 => TapThree,
                < 70 => TapFast,
                < 76 => Slide,
                < 78 => RunCube,
                < 80 => ChangeFocus,
                < 82 => Resize,
                _ => Wait,
            });
        App.Advance(_random.Next(0f, 0.4f));
    }

    private void Do(Action act)
    {
        Remember(act.Method.Name);
        act();
    }

    private void Remember(string name)
    {
        _done.Enqueue($"{Clock.Now:0.00} {name}");
        if (_done.Count > Remembered)
            _done.Dequeue();
    }

    private void Tap()
    {
        Pilot.Tap(Somewhere());
        App.Advance(_random.Next(0.03f, 0.3f));
    }

    /// <summary>Else it would never win.</summary>
    private void TapThree()
    {
        var wanted = Board.Items.Where(item => Game.Control.CleanModelDic.GetValueOrDefault(item.Kind) > 0).GroupBy(item => item.Kind).ToList();
        foreach (var item in wanted.Count == 0 ? [] : _random.Pick(wanted).Take(3))
        {
            // A window may have come in between, and the tap have led home.
            if (!item.IsAlive)
                return;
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

    private void RunCube() => MsgDispatcher.SendMessage(GameEvent.ExecuteCubeProp, _random.Next(3001, 3008));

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

    private void Resize() => Pilot.Resize(_random.Next(400, 1200), _random.Next(900, 2400));

    private void Wait() => App.Advance(_random.Next(0f, 4f), 0.05);

    private void TapButton()
    {
        if (!IsAtBoard)
        {
            Game.Player.CurLevel = _random.Next(2, LastLevel);
        }
        var buttons = Enum.GetValues<UiLayer>().SelectMany(layer => UiRoot.Of(layer).All<Button>())
            .Where(button => button.Interactable && Pilot.WhyNotTappable(button) is null).ToList();
        if (buttons.Count == 0)
            return;
        var chosen = _random.Pick(buttons);
        Remember(chosen.Name);
        Pilot.Tap(chosen);
        App.Advance(_random.Next(0.03f, 1f));
    }

    /// <summary>A place on the board, mostly one where something lies.</summary>
    private Vector2 Somewhere() => Board.Items is { Count: > 0 } items && _random.Next(0, 10) > 0
        ? Board.Seen(_random.Pick(items))
        : new Vector2(_random.Next(0f, View.Width), _random.Next(View.Height * 0.3f, View.Height * 0.8f));

    private void Check()
    {
        Assert.True(Clock.Now - _lastPick < LongestPause, $"Nothing can be picked.\n{Pilot.Dump()}");
        Assert.True(Game.Player.Coins >= 0);
        Assert.True(Game.Player.HpValue >= 0);
        if (IsAtBoard && ThribleAssetLoad.Instance is { IsComplete: true })
            CheckBoard();
    }

    private void CheckBoard()
    {
        var items = Board.Items.Concat(Board.InRow).ToList();
        foreach (var kind in items.Where(item => item.IsOrdinary).GroupBy(item => item.Kind))
        {
            Assert.True(kind.Count() % 3 == 0, $"{kind.Count()} of {kind.Key}");
            Assert.True(Game.Control.CleanModelDic.GetValueOrDefault(kind.Key) * 3 <= kind.Count(), $"{kind.Key} can't be cleared.");
        }
        foreach (var (kind, groups) in Game.Control.CleanModelDic)
            Assert.True(groups <= 0 || items.Any(item => item.Kind == kind), $"{kind} is missing.");
        Assert.True(Board.Slots.FreePlaces >= 0);

        foreach (var item in _busySince.Keys.Where(item => !item.IsAlive || !IsBusy(item)).ToArray())
            _busySince.Remove(item);
        foreach (var item in items.Where(IsBusy))
            Assert.True(Clock.Now - Since(item) < LongestFlight, $"{item.Kind} is stuck: {item.State} at {item.Node.Position}, {item.Body.Kind}, speed {item.Body.Velocity}.");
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
