using Brevonet;
using Diorama;
using Diorama.Tools;
using Ternalis;

namespace Workshop.Play.Wild;

/// <summary>Rules that must hold at any time, whatever the player does.</summary>
internal sealed class Rules
{
    // Longer than windows, loading, videos, the win animation and two turns of the lucky wheel.
    private const double LongestWait = 16;

    // Longer than a window takes to open or close.
    private const double Moment = 3;

    // Seconds between two complete checks.
    private const double Pause = 0.25;

    private readonly Watch _watch = new();
    private readonly BoardBooks _books;
    private readonly LevelClock _clock;
    private readonly Purse _purse;
    private readonly Claims _claims;
    private double _next;

    public Rules() => (_books, _clock, _purse, _claims) = (new BoardBooks(_watch), new LevelClock(_watch), new Purse(_watch), new Claims(_watch));

    public void Prepare() // call it before every frame
    {
        _purse.Open();
        _claims.Open();
    }

    /// <returns>The rewards taken in this frame.</returns>
    public IReadOnlyList<string> Check() // call it after every frame
    {
        _clock.Check();
        _purse.Check();
        string[] claimed = [.. _claims.Check()];
        if (Clock.AlwaysNow >= _next)
            CheckAll();
        return claimed;
    }

    private void CheckAll()
    {
        _next = Clock.AlwaysNow + Pause;
        _watch.Expect("Nobody owes coins.", Player.Coins >= 0, 0, () => $"{Player.Coins}");
        _watch.Expect("Nobody owes helpers.", Player.OwnedProps.All(prop => prop.Count >= 0), 0);
        _watch.Expect("Lives stay within their limits.", Player.HpValue >= 0 && Player.HpValue <= Player.MAX_HP(), 0, () => $"{Player.HpValue}");
        _watch.Expect("There is always play, or something that takes taps.", Screen.CanPlay || Screen.Buttons().Count > 0, LongestWait, Describe);
        _watch.Expect("Time runs at its usual speed, or not at all.", Clock.Scale is 0 or 1, Moment, () => $"{Clock.Scale}");
        _watch.Expect("No mask lies there alone.", ViewQueneManager.Instance.IsShowing || Windows.GetUI<ViewQueueManageMaskUI>() is null, Moment, Describe);
        _watch.Expect("Windows leave nothing behind.", LeftBehind() is null, LongestWait, () => $"{LeftBehind()}\n{Describe()}");
        _books.Check();
    }

    private static string Describe() => $"{GameControl.I.GameState}, {GameControl.I.GetGameState()}, open: {string.Join(", ", Windows.UIList.Keys)}\n{Pilot.Dump()}";

    // A window's container that was left behind after closing.
    private static string? LeftBehind()
    {
        foreach (var layer in Enum.GetValues<EUINode>())
            foreach (var place in UIModule.GetUINode(layer).Children)
                if (place.Name.EndsWith("UI", StringComparison.Ordinal) && Windows.GetUI(place.Name) is null && FUIManager.Instance.Find(place.Name) is null)
                    return place.Name;
        return null;
    }
}
