using System.Numerics;

namespace Ternalis;

/// <summary>The rules of one attempt at a ring level: toys, rings, and hidden aiming help. They don't know the scene or any window.</summary>
public sealed class RingRules(IReadOnlyList<RingPlace> places, int rings)
{
    /// <summary>Maximum distance from a toy at which a throw still hits it.</summary>
    public const float UsualReach = 1.4f;

    private const float ReachForMiss = 0.5f;
    private const float LongestReach = 2.9f;

    /// <summary>Radius of the hole in a ring. A toy counts as hit if its centre is inside.</summary>
    public const float Hole = 1.95f;

    public IReadOnlyList<RingPlace> Places => places;

    public int RingsLeft { get; private set; } = rings;

    public int HitsInARow { get; private set; }

    /// <summary>Increases after each miss, so that the next throws hit more easily.</summary>
    public float Reach { get; private set; } = UsualReach;

    public bool IsBoardEmpty => places.All(static place => place.IsRinged);

    /// <summary>The toy that a throw to this place will hit; null: none.</summary>
    public RingPlace? Aim(Vector3 landing) => Nearest(landing, Reach);

    /// <summary>The toy inside a ring that has come to rest here.</summary>
    public RingPlace? Around(Vector3 ring) => Nearest(ring, Hole);

    /// <param name="isFree">True for practice throws, which don't cost a ring.</param>
    public void Throw(RingPlace? target, bool isFree)
    {
        if (!isFree)
            RingsLeft--;
        if (target is not null)
            target.IsAwaited = true;
    }

    public void Hit(RingPlace place)
    {
        (place.IsAwaited, place.IsRinged) = (false, true);
        HitsInARow++;
        Reach = UsualReach;
    }

    public void Miss()
    {
        HitsInARow = 0;
        Reach = MathF.Min(Reach + ReachForMiss, LongestReach);
    }

    private RingPlace? Nearest(Vector3 point, float reach)
    {
        RingPlace? nearest = null;
        foreach (var place in places)
        {
            var distance = Vector2.Distance(new Vector2(place.Spot.X, place.Spot.Z), new Vector2(point.X, point.Z));
            if (distance > reach || place.IsRinged || place.IsAwaited)
                continue;
            (nearest, reach) = (place, distance);
        }
        return nearest;
    }
}
