using System.Numerics;
using Diorama;
using Ternalis;

namespace Workshop.Play;

/// <summary>A playing style. It knows only what a player can see, and uses no helpers, so the levels it wins can be won without them.</summary>
internal abstract class Hand
{
    // Seconds per glance, including the movement of the eyes.
    private const float GlanceTime = 0.3f;

    // Seconds for a click, and additional seconds for each doubling of the distance in target widths (Fitts's law).
    private const float PressTime = 0.15f, ReachTime = 0.15f;

    // After this many looks at the whole board, any object will do.
    private const int Patience = 4;

    // Some players are 50% slower than others.
    private readonly float _pace = MathF.Exp(0.2f * Deviation());
    private readonly Attention _attention = new();
    private List<string> _row = [];
    private Vector2 _place;

    protected abstract float DecisionTime { get; } // seconds between finding an object and moving there

    protected abstract float RowChecks { get; } // the chance to look at the row before a tap; otherwise the last known state is used

    protected abstract float Scatter { get; } // typical distance from the aim, as a share of the object's visible size

    // Leaves a place for the next falling toy.
    protected int FreePlaces => Places - _row.Count - (Slots.fallItem is { IsAlive: true } next && Slots.Foresee(next) != Arrival.Clears ? 1 : 0);

    protected IReadOnlyList<Sight> Known => _attention.Known;

    private static int Places => Slots.slotList.Count;

    public Move Choose(List<Sight> seen)
    {
        if (Chance() < RowChecks)
            _row = [.. Slots.Row.Items.Select(item => item.myName)];
        _attention.Follow(seen);
        var seconds = 0f;
        for (var searches = 0; searches < Patience;)
        {
            var chosen = Decide(searches).ToList();
            if (chosen.Count > 0)
                return new Move(_pace * (seconds + DecisionTime + chosen.Sum(Reach)), chosen.ConvertAll(Aim));
            if (!_attention.Glance(seen, IsLookedFor))
                searches++;
            seconds += GlanceTime;
        }
        return new Move(_pace * seconds, []);
    }

    // Random, usually between -1 and 1, never beyond 3.
    public static float Deviation() => 2 * (Chance() + Chance() + Chance() - 1.5f);

    /// <summary>Chooses the objects to tap, in order.</summary>
    /// <param name="searches">How often the whole board has been searched for this move.</param>
    protected abstract IEnumerable<Sight> Decide(int searches);

    protected IEnumerable<Sight> Complete(string kind) => Known.Where(sight => sight.Kind == kind).OrderByDescending(sight => sight.Share).Take(Math.Max(1, LevelRules.GroupSize - InRow(kind)));

    protected virtual bool IsLookedFor(Sight sight) => IsWanted(sight.Kind) || InRow(sight.Kind) > 0 || IsGift(sight);

    protected int InRow(string kind) => _row.Count(other => other == kind);

    protected static bool IsWanted(string kind) => GameControl.I.CleanModelDic.GetValueOrDefault(kind) > 0;

    // Cubes and finds take no place in the row, so they are always worth a tap.
    protected static bool IsGift(Sight sight) => !sight.Item.IsOrdinary;

    private static float Chance() => Rng.Game.Next(0f, 1f);

    // Seconds to move there and tap. Small targets take longer.
    private float Reach(Sight sight)
    {
        var way = Vector2.Distance(_place, sight.Point) / sight.Width;
        _place = sight.Point;
        return PressTime + ReachTime * MathF.Log2(1 + way);
    }

    private Sight Aim(Sight sight) => sight with { Point = sight.Point + Scatter * sight.Width * new Vector2(Deviation(), Deviation()) };
}
