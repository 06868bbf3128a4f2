using Diorama;
using Diorama.Tools;
using Diorama.Ui;
using Ternalis;
using Workshop.Play;
using Workshop.Play.Wild;

namespace Workshop.Films;

/// <summary>Plays levels with the careful hand, and taps the button that continues in every window.</summary>
internal sealed class Newcomer(double frame, Action look) // a frame's length is in seconds
{
    // Time to read a window.
    private const double ReadingTime = 2.5;

    private static readonly string[] WaysOn = ["StartGame", "BtnStart", "StartBtn", "BtnContinue", "BtnNext", "collectBtn", "BtnCollect", "BtnOK", "BtnClose", "CloseBtn"];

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
                Wait(2 * frame);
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
        for (var end = Clock.AlwaysNow + seconds - frame / 2; Clock.AlwaysNow < end;)
        {
            App.Advance(frame, frame);
            look();
        }
    }
}
