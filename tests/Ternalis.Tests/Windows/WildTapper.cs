using Diorama;
using Diorama.Inputs;
using Diorama.Tools;
using Diorama.Ui;
using Ternalis.Tests.Match;
using Ternalis.UI.MineGameMain;

namespace Ternalis.Tests.Windows;

/// <summary>
/// Taps whatever button can be tapped, plays a little in between, runs out of time and coins, and goes away and comes back. At any time there must be
/// something left to do: play, or a window that takes taps.
/// </summary>
internal sealed class WildTapper(int seed)
{
    /// <summary>Longer than windows, loads and winning take.</summary>
    private const double Patience = 6;

    private readonly Rng _random = new((ulong)seed);
    private readonly Queue<string> _done = [];

    /// <summary>The last things it did, for whoever looks for a fault.</summary>
    public string Story => string.Join(", ", _done);

    private static bool CanPlay => Game.Control.GameState == GameState.Gaming && Board.Slots.Cantouch;

    /// <summary>Those of the play screen don't help when the level can't be played.</summary>
    private static IReadOnlyList<Button> Buttons =>
    [
        .. Enum.GetValues<UiLayer>()
            .Where(layer => layer != UiLayer.UIMain || CanPlay || Game.Window<GamePlayUI>() is null)
            .SelectMany(layer => UiRoot.Of(layer).All<Button>())
            .Where(button => button.Interactable && Pilot.WhyNotTappable(button) is null),
    ];

    public void Play(double seconds)
    {
        for (var end = Clock.Now + seconds; Clock.Now < end;)
        {
            Assert.True(App.AdvanceUntil(() => CanPlay || Buttons.Count > 0, Patience), $"Nothing can be tapped in {Game.Control.GameState}.");
            Act();
            Assert.True(Game.Player.Coins >= 0);
        }
    }

    private void Act()
    {
        (string Name, Action Do) act = _random.Next(0, 100) switch
        {
            < 50 => ("tap", Tap),
            < 80 => ("pick", Pick),
            < 82 => ("away", GoAway),
            < 84 => ("escape", () => Pilot.Hit(Key.Escape)),
            < 87 => ("wait long", () => App.Advance(_random.Next(0f, 60f), 0.05)),
            < 90 => ("coins", () => Game.Player.Coins = _random.Next(0, 250)),
            _ => ("wait", () => App.Advance(_random.Next(0f, 1.5f))),
        };
        Note(act.Name);
        act.Do();
    }

    private void Tap()
    {
        if (Buttons is not { Count: > 0 } buttons)
            return;
        var button = _random.Pick(buttons);
        Note(button.Name);
        Pilot.Tap(button);
        App.Advance(_random.Next(0.05f, 1.5f));
    }

    private void Pick()
    {
        if (!CanPlay || Board.Items.Where(item => item.State == ItemState.Normal).GroupBy(item => item.Kind).ToList() is not { Count: > 0 } kinds)
            return;
        foreach (var item in _random.Pick(kinds).Take(_random.Next(1, 4)))
            if (CanPlay)
                Board.Slots.MoveItemToSlot(item);
        App.Advance(_random.Next(0f, 0.6f));
    }

    private void GoAway()
    {
        Pilot.Focus(false);
        App.Advance(_random.Next(0f, 1f));
        Pilot.Focus(true);
        App.Advance(_random.Next(0f, 0.5f));
    }

    private void Note(string act)
    {
        _done.Enqueue($"{Clock.Now:0.0} {act}");
        if (_done.Count > 20)
            _done.Dequeue();
    }
}
