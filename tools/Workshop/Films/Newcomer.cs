using System.Globalization;
using Diorama;
using Diorama.Tools;
using Diorama.Ui;
using Ternalis;
using Workshop.Play;
using Workshop.Play.Wild;

namespace Workshop.Films;

/// <summary>Plays levels with the careful hand, and taps the button that continues in every window.</summary>
/// <param name="step">Seconds between pictures.</param>
internal sealed class Newcomer(string folder, double step)
{
    private const double Frame = 0.1;

    // Time to read a window.
    private const double ReadingTime = 2.5;

    private static readonly string[] WaysOn = ["StartGame", "BtnStart", "StartBtn", "BtnContinue", "BtnNext", "collectBtn", "BtnCollect", "BtnOK", "BtnClose", "CloseBtn"];

    private double _next;
    private int _count;

    public void Play(double end)
    {
        var hand = new CarefulHand();
        var eyes = new Eyes();
        Wait(3);
        while (Clock.Now < end)
        {
            if (!Screen.CanPlay)
            {
                Wait(ReadingTime);
                if (!Screen.CanPlay && WayOn() is { } button)
                {
                    Console.WriteLine($"{Clock.Now:0} {Screen.NameOf(button)}");
                    Tap(button.ToScreen(button.Rect.Center));
                }
                continue;
            }
            var move = hand.Choose(eyes.See());
            var thought = Clock.Now + move.Seconds;
            foreach (var tap in move.Taps)
            {
                Pilot.MoveTo(tap.Point);
                Pilot.Tap(tap.Point);
                // The first frame handles the press, the second shows the result.
                Wait(2 * Frame);
                // If the tap hits another object, the player notices and looks again.
                if (tap.Item.State == ItemState.Normal)
                    break;
            }
            Wait(Math.Max(LevelGame.RestTime, thought - Clock.Now));
        }
    }

    private static Button? WayOn()
    {
        var buttons = Screen.Buttons();
        return WaysOn.Select(name => buttons.Find(button => button.Name == name)).FirstOrDefault(button => button is not null) ?? buttons.FirstOrDefault();
    }

    private void Tap(System.Numerics.Vector2 place)
    {
        Pilot.MoveTo(place);
        Wait(0.2);
        Pilot.Tap(place);
        Wait(0.3);
    }

    private void Wait(double seconds)
    {
        // Rounds to the nearest frame.
        for (var end = Clock.AlwaysNow + seconds - Frame / 2; Clock.AlwaysNow < end;)
        {
            App.Advance(Frame, Frame);
            if (Clock.AlwaysNow < _next)
                continue;
            _next = Clock.AlwaysNow + step;
            Photo.Take(Path.Combine(folder, string.Create(CultureInfo.InvariantCulture, $"{_count++:000}-{Clock.AlwaysNow:000}.png")), hasSides: true);
        }
    }
}
