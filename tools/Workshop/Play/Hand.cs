using System.Numerics;
using Diorama;
using Ternalis;

namespace Workshop.Play;

/// <summary>
/// A way to play. It knows only what a player can notice, takes as long as a player with a mouse, and sometimes hits what lies beside.
/// It uses no helpers: what it wins can be won without them.
/// </summary>
internal abstract class Hand
{
    /// <summary>Seconds for which the eyes rest on a place, with the way there.</summary>
    private const float GlanceTime = 0.3f;

    /// <summary>Seconds to press, and more for each doubling of the way there, measured in widths of what is to be hit.</summary>
    private const float PressTime = 0.15f, ReachTime = 0.15f;

    /// <summary>After looking over the whole board so often, anything will do.</summary>
    private const int Patience = 4;

    /// <summary>Some people are half as fast again as others.</summary>
    private readonly float _pace = MathF.Exp(0.2f * Deviation());
    private readonly Attention _attention = new();
    private List<string> _row = [];
    private Vector2 _place;

    /// <summary>Seconds from finding an object to moving there.</summary>
    protected abstract float DecisionTime { get; }

    /// <summary>How often it looks at the row before a tap, from 0 to 1. Else it goes by what it saw there last.</summary>
    protected abstract float RowChecks { get; }

    /// <summary>How far beside its aim it usually taps, as a share of what shows of an object.</summary>
    protected abstract float Scatter { get; }

    /// <summary>One is kept for a toy that will fall into the row.</summary>
    protected int FreePlaces => Places - _row.Count - (Slots.fallItem is { IsAlive: true } next && Slots.Foresee(next) != Arrival.Clears ? 1 : 0);

    protected IReadOnlyList<Sight> Known => _attention.Known;

    private static SlotItemModel Slots => Models.Get<SlotItemModel>();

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

    /// <summary>Looks at what is known. Nothing is to look for more.</summary>
    /// <param name="searches">How often the whole board has been looked over for this move.</param>
    /// <returns>What to tap, one after the other.</returns>
    protected abstract IEnumerable<Sight> Decide(int searches);

    /// <summary>Those that show best, as many as it takes for three.</summary>
    protected IEnumerable<Sight> Complete(string kind) => Known.Where(sight => sight.Kind == kind).OrderByDescending(sight => sight.Share).Take(Math.Max(1, 3 - InRow(kind)));

    /// <summary>What the eyes go to and the mind keeps.</summary>
    protected virtual bool IsLookedFor(Sight sight) => IsWanted(sight.Kind) || InRow(sight.Kind) > 0 || IsGift(sight);

    protected int InRow(string kind) => _row.Count(other => other == kind);

    protected static bool IsWanted(string kind) => GameControl.I.CleanModelDic.GetValueOrDefault(kind) > 0;

    /// <summary>Cubes and finds go at once, and are worth a tap.</summary>
    protected static bool IsGift(Sight sight) => !sight.Item.IsOrdinary;

    private static float Chance() => Rng.Game.Next(0f, 1f);

    /// <summary>Mostly between -1 and 1, never beyond 3.</summary>
    private static float Deviation() => 2 * (Chance() + Chance() + Chance() - 1.5f);

    /// <summary>Seconds to move there and tap. What shows little of itself takes longer.</summary>
    private float Reach(Sight sight)
    {
        var way = Vector2.Distance(_place, sight.Point) / sight.Width;
        _place = sight.Point;
        return PressTime + ReachTime * MathF.Log2(1 + way);
    }

    private Sight Aim(Sight sight) => sight with { Point = sight.Point + Scatter * sight.Width * new Vector2(Deviation(), Deviation()) };
}
