using System.Numerics;

namespace Ternalis;

/// <summary>
/// The rules of one attempt at a ring level: toys, rings, and the help that nobody notices. They know neither the scene nor a window.
/// </summary>
public sealed class RingRules(IReadOnlyList<RingPlace> places, int rings)
{
    /// <summary>How far from a toy a throw may be aimed and still hit it.</summary>
    public const float UsualReach = 1.4f;

    private const float ReachForMiss = 0.5f;
    private const float LongestReach = 2.9f;

    /// <summary>Radius of the hole in a ring. A toy whose middle lies within it is ringed.</summary>
    public const float Hole = 1.95f;

    public IReadOnlyList<RingPlace> Places => places;

    public int RingsLeft { get; private set; } = rings;

    public int HitsInARow { get; private set; }

    /// <summary>Grows with every miss, so that nobody misses a third time by much.</summary>
    public float Reach { get; private set; } = UsualReach;

    public bool IsBoardEmpty => places.All(static place => place.IsRinged);

    /// <summary>The toy that a ring takes which is thrown there; null: it will hit none.</summary>
    public RingPlace? Aim(Vector3 landing) => Nearest(landing, Reach);

    /// <summary>The toy that a ring has come to rest around by itself.</summary>
    public RingPlace? Around(Vector3 ring) => Nearest(ring, Hole);

    /// <param name="isFree">It is a first try, and costs no ring.</param>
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
