/*
 * Steers a ring level with a simulated finger. GoTo must succeed first, because the other methods
 * use the level's RingManager. Throw aims by dragging from a fixed start and then releases, and
 * Leave repeats this until few enough toys are free. Time passes only through the App calls, so
 * each step of the finger is followed by a frame.
 */
using System.Numerics;
using CommonGameModule.Debugger;
using Diorama;
using Diorama.Tools;
using Ternalis;

namespace Workshop.Play;

internal static class RingGame
{
    private const double Frame = 1 / 60.0;

    // Where the finger goes down, as a share of the view.
    private static readonly Vector2 Start = new(0.5f, 0.2f);

    public static RingRules Rules => RingManager.Instance!.Rules;

    /// <summary>
    /// Returns false if the home screen isn't reached, or if the level isn't being played within
    /// the 30 given to the wait.
    /// </summary>
    public static bool GoTo(int ringLevel, bool isFirst = false)
    {
        if (!LevelGame.GoHome(20))
            return false;
        TestCommands.OpenRingLevel(ringLevel);
        Rings.RingLead = isFirst;
        GameControl.I.StartGame(GloabalDesc.RingSceneName);
        return App.AdvanceUntil(static () => GameControl.I.GetGameState() == nameof(GamePlayState) && RingManager.Instance is not null, 30, Frame);
    }

    // The finger's movement, in pixels, that throws a ring to this place.
    public static Vector2 PullTo(Vector3 place, RingManager thrower) =>
        RingPull.For(RingFlight.To(place, thrower.startPos, thrower.Speed, new Vector3(0, -20, 0)).Velocity) * View.PixelsPerUnit;

    public static void Aim(Vector3 place, double seconds = 0.3)
    {
        var thrower = RingManager.Instance!;
        var pull = PullTo(place, thrower);
        var start = Start * new Vector2(View.Width, View.Height);
        Pilot.Press(start);
        App.Advance(Frame, Frame);
        for (var passed = 0.0; passed < seconds; passed += Frame)
        {
            // The pull grows evenly: with 0.05 seconds it is at a third after the first step and
            // at two thirds after the second. Min keeps a step added by rounding from pulling too
            // far.
            Pilot.MoveTo(start + pull * (float)Math.Min(1, (passed + Frame) / seconds));
            App.Advance(Frame, Frame);
        }
    }

    public static void Throw(Vector3 place, double seconds = 0.3)
    {
        Aim(place, seconds);
        Pilot.Release();
        App.Advance(Frame, Frame);
    }

    public static void Leave(int toys) // puts rings on all other toys
    {
        // The list is made anew after each throw. Toys that await a ring are left out, or they
        // would get a second one.
        while (Rules.Places.Where(static place => !place.IsRinged && !place.IsAwaited).ToList() is var left && left.Count > toys)
        {
            Throw(left[^1].Spot, 0.05);
            App.Advance(0.3);
        }
        App.Advance(3);
    }
}
