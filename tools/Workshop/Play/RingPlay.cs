/*
 * Plays a series of ring levels for each hand and prints the averages. Each game runs in its own
 * headless session with its own seed, so games don't share state. Play throws at the first free
 * toy, pauses, and repeats until the game ends or patience runs out. The two hands differ only in
 * how far they scatter and how long they pause.
 */
using System.Globalization;
using System.Numerics;
using Diorama;
using Ternalis;

namespace Workshop.Play;

/// <summary>Plays ring levels with two hands. The steady one checks the target mark before it releases, the hasty one doesn't.</summary>
internal static class RingPlay
{
    private const double Frame = 1 / 60.0;
    /// <summary>
    /// In seconds of the game's clock. A game that is still running after this time counts as not
    /// won.
    /// </summary>
    private const double Patience = 120;

    /// <summary>
    /// Scatter scales the random miss on both ground axes. Seconds is the base of the pause, which
    /// is multiplied by 0.7 to 1.6: about 0.35 to 0.8 for the hasty hand, and 0.77 to 1.76 for the
    /// steady one.
    /// </summary>
    private static readonly (string Name, float Scatter, float Seconds)[] Hands = [("hasty", 1.1f, 0.5f), ("steady", 0.5f, 1.1f)];

    public static void Run(int level, int seed, int games)
    {
        foreach (var (name, scatter, seconds) in Hands)
        {
            // ToList plays the games here, once and one after the other. Without it, each later
            // use of the outcomes would play them again.
            var outcomes = Enumerable.Range(seed, games).Select(number => Play(level, (ulong)number, scatter, seconds)).ToList();
            var won = outcomes.FindAll(outcome => outcome.HasWon);
            Console.WriteLine(string.Create(CultureInfo.InvariantCulture,
                $"{name,-8} won {won.Count}/{games}  rings left {Mean(won, outcome => outcome.Rings):0.0}  seconds left {Mean(won, outcome => outcome.Seconds):0}  toys left when lost {Mean(outcomes.Except(won), outcome => outcome.Toys):0.0}"));
        }

        static double Mean(IEnumerable<Result> outcomes, Func<Result, int> value) => outcomes.Select(value).DefaultIfEmpty().Average();
    }

    private static Result Play(int level, ulong seed, float scatter, float seconds)
    {
        using var session = App.Start(new AppOptions { Name = "rings", Host = HostKind.Headless, Seed = seed }, MineGameMain.Boot);
        Log.ShowInfo = false;
        if (!RingGame.GoTo(level))
            throw new TimeoutException($"Ring level {level} does not begin.");
        App.Advance(1, Frame);
        for (var start = Clock.Now; GameControl.I.GameState == GameState.Gaming && Clock.Now < start + Patience;)
        {
            // With no free toy or no rings left nothing is thrown, but time goes on below, so that
            // rings in flight can still decide the game.
            if (RingGame.Rules.Places.FirstOrDefault(static place => !place.IsRinged && !place.IsAwaited) is { } toy && RingGame.Rules.RingsLeft > 0)
                RingGame.Throw(toy.Spot + scatter * new Vector3(Hand.Deviation(), 0, Hand.Deviation()));
            App.Advance(seconds * Rng.Game.Next(0.7f, 1.6f), Frame);
        }
        // Read while the session is still open, since it is disposed on return.
        return new Result(
            GameControl.I.GameState == GameState.GameWin, RingGame.Rules.RingsLeft, GameControl.I.GameProgressTime, RingGame.Rules.Places.Count(static place => !place.IsRinged));
    }

    private sealed record Result(bool HasWon, int Rings, int Seconds, int Toys);
}
